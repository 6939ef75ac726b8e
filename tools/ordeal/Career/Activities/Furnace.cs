using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>Makes weapons in the furnace, as long as they are better than those of the crew.</summary>
internal sealed class Furnace : SittingActivity
{
    private const int Meal = 3;

    /// <summary>With this many materials, the player makes a weapon even if it is no better.</summary>
    private const int Plenty = 18;

    /// <summary>How many points of the materials may be wasted.</summary>
    private const int MostWaste = 1;

    /// <summary>How many things of each kind the next upgrades need.</summary>
    private const int Kept = 15;

    public Furnace(Player player)
        : base(player) => Session.Load(
            JX_WeaponTable.Instance, JX_SmeltingItemTable.Instance, JX_SmeltingLevelTable.Instance, JX_SmeltingPoolTable.Instance,
            KZ_AirShipDefine.Instance);

    public override int Order => 45;

    protected override bool IsWorthALook => Data.smeltingEnabled;

    /// <summary>The materials for the furnace, at most as many of a kind as it takes at once. Some of those that upgrade weapons are kept.</summary>
    private List<int> Materials => [.. Data.exGachaTicket.Where(static thing => Points(thing.itemID) > 0)
        .SelectMany(static thing => Enumerable.Repeat(
            thing.itemID, Math.Clamp(thing.count - (JX_SmeltingPoolTable.Instance.FindItem(thing.itemID) == null ? Kept : 0), 0, Meal)))];

    protected override bool LookIn()
    {
        Session.Ask<JX_ClientGetAllWeapon>(static request => request.Execute());
        int worst = Player.Crew.Choose().Min(one => Data.GetWeaponData(one.weaponSlot[0])?.weaponDefine?.grade ?? 0);
        bool isAny = false;
        while (ChooseMeal(worst) is { } meal && CanSpare(FurnaceHeat.Row!.money * GradeOf(meal)) && MakeRoom()
            && Session.Ask<JX_ClientSmeltWeapon>(request => request.Execute(meal)) is { weapon.weaponDefine: { } made })
        {
            isAny = true;
            Player.Meet(ST.s(ST.WEAPON + made.ID));
            Player.Meet($"a weapon of grade {made.grade}");
        }
        return isAny;
    }

    private static int Points(int thing) => JX_SmeltingItemTable.Instance.itemList.GetValueOrDefault(thing)?.smeltGrade ?? 0;

    private static int GradeOf(int[] meal) => FurnaceHeat.GradeOf(meal.Sum(Points));

    private static IEnumerable<int[]> Meals(List<int> larder) =>
        from first in Enumerable.Range(0, larder.Count)
        from second in Enumerable.Range(first + 1, larder.Count - first - 1)
        from third in Enumerable.Range(second + 1, larder.Count - second - 1)
        let meal = new[] { larder[first], larder[second], larder[third] }
        where meal.Sum(Points) <= GradeOf(meal) + MostWaste
        select meal;

    /// <summary>The cheapest materials for the best possible weapon, or null if nobody needs it.</summary>
    private int[]? ChooseMeal(int worst)
    {
        List<int> larder = Materials;
        int[]? meal = Meals(larder).OrderByDescending(GradeOf).ThenBy(static meal => meal.Sum(Points)).FirstOrDefault();
        return meal != null && (GradeOf(meal) > worst || larder.Count >= Plenty) ? meal : null;
    }

    /// <summary>Sells the worst weapon that nobody carries if the store is full.</summary>
    private bool MakeRoom() => Data.weaponData.Count < Data.playerData.weaponLimit
        || (Data.weaponData.Where(static weapon => weapon.equipCharUID == 0)
                .MinBy(static weapon => (weapon.weaponDefine!.grade, weapon.Luck)) is { } old
            && Session.Ask<JX_ClientSellWeapon>(request => request.Execute(old.UID)) != null);
}
