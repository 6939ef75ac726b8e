using Lanterns.App;
using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>Gives the party the best weapons, and upgrades these.</summary>
internal sealed class Armoury : SittingActivity
{
    private const int Hands = 2;

    public Armoury(Player player)
        : base(player) => Session.Load(JX_WeaponTable.Instance, JX_WeaponLevelTable.Instance);

    public override int Order => 46;

    protected override bool IsWorthALook => Data.charWeaponEnabled;

    protected override bool LookIn()
    {
        Session.Ask<JX_ClientGetAllWeapon>(static request => request.Execute());
        Dictionary<JX_WeaponData, KZ_CharData> carriers = Choose(Player.Crew.Choose());
        Arm(carriers);
        return Improve([.. carriers.Keys]);
    }

    /// <summary>How much a weapon improves a character, as a share of their own attributes.</summary>
    private static float Worth(JX_WeaponData weapon, KZ_CharData one)
    {
        KZ_LevelStat adds = weapon.GetFinishStat(one), own = KZ_LevelTable.Instance.GetLevelTable(one.ID).stat[one.level];
        float does = Crew.Design(one).type1 == KZ_UnitType.HEALER ? (float)adds.HEL / own.HEL : (float)adds.ATK / own.ATK;
        float bears = (((float)adds.HP / own.HP) + ((float)adds.DEF / own.DEF)) / 2;
        return (does + bears) / 2;
    }

    /// <summary>
    /// Gives each weapon to the character who gains most from it; everybody gets one before anybody gets two. Nobody carries two
    /// of the same kind and grade.
    /// </summary>
    private Dictionary<JX_WeaponData, KZ_CharData> Choose(List<KZ_CharData> crew)
    {
        Dictionary<JX_WeaponData, KZ_CharData> carriers = [];
        for (int hand = 0; hand < Hands; hand++)
        {
            foreach ((JX_WeaponData weapon, KZ_CharData one) in Data.weaponData.SelectMany(weapon => crew.Select(one => (weapon, one)))
                .Where(pair => CarriedWeapon.IsOpen(pair.one, hand)).OrderByDescending(static pair => Worth(pair.weapon, pair.one)))
            {
                JX_WeaponData[] has = [.. carriers.Where(pair => pair.Value == one).Select(static pair => pair.Key)];
                if (has.Length <= hand && !carriers.ContainsKey(weapon) && !has.Any(other => other.ID == weapon.ID))
                {
                    carriers[weapon] = one;
                }
            }
        }
        return carriers;
    }

    private void Arm(Dictionary<JX_WeaponData, KZ_CharData> carriers)
    {
        foreach (JX_WeaponData weapon in Data.weaponData
            .Where(weapon => weapon.equipCharUID != 0 && carriers.GetValueOrDefault(weapon)?.UID != weapon.equipCharUID))
        {
            KZ_CharData holder = Data.FindCharByUID(weapon.equipCharUID)!;
            Give(holder, Array.IndexOf(holder.weaponSlot, weapon.UID), 0);
        }
        foreach ((JX_WeaponData weapon, KZ_CharData one) in carriers.Where(static pair => pair.Key.equipCharUID == 0))
        {
            Give(one, Array.IndexOf(one.weaponSlot, 0), weapon.UID);
        }
    }

    private void Give(KZ_CharData one, int hand, int weapon) =>
        Session.Ask<JX_ClientCharSetWeapon>(request => request.Execute(one.UID, hand, weapon));

    /// <summary>Upgrades weapons that won't be replaced soon, starting with the cheapest levels.</summary>
    private bool Improve(List<JX_WeaponData> carried)
    {
        bool isAny = false;
        int best = carried.Max(static weapon => weapon.weaponDefine?.grade) ?? 0;
        while (carried.Where(weapon => weapon.weaponDefine!.grade >= best - 1).OrderBy(static weapon => weapon.level)
            .ThenByDescending(static weapon => weapon.weaponDefine!.grade).FirstOrDefault(CanImprove) is { } next
            && Session.Ask<JX_ClientWeaponLevelUp>(request => request.Execute(next.UID, next.level + 1)) != null)
        {
            isAny = true;
        }
        return isAny;
    }

    private bool CanImprove(JX_WeaponData weapon)
    {
        JX_WeaponLevelDefine steps = JX_WeaponLevelTable.Instance.Find(weapon.weaponDefine!.grade)!;
        return weapon.level < steps.priceList.Count && weapon.level <= Data.playerData.smeltingLevel
            && CanSpare(steps.priceList[weapon.level])
            && steps.itemList[weapon.level] is var rub && Data.GetExGachaTicketData(rub.id).count >= rub.count;
    }
}
