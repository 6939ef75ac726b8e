using Lanterns.FightTool;
using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Rooms;

/// <summary>
/// Those who come along eat and evolve, one after the other. Before them eats whoever will belong to them soon: a new form begins
/// small, and so does somebody rare from a lantern.
/// </summary>
internal sealed class Kitchen(Player player) : Room(player)
{
    private const int MostFood = 10;

    /// <summary>What the rarest can do is seen by who looks as far ahead.</summary>
    private const int OneDay = 70;

    /// <summary>Who has evolved last.</summary>
    private int evolved;

    public override int Turn => 60;

    public override bool HasSign => Player.Crew.Spare().Any();

    public override bool Visit()
    {
        bool isAny = false;
        while (GrowOne())
        {
            isAny = true;
        }
        return isAny;
    }

    private bool GrowOne()
    {
        List<KZ_CharData> crew = Player.Crew.Choose();
        Player.Battles.Stand(crew);
        int level = Player.Kind.RaisesRarest ? OneDay : (int)crew.Average(static one => one.level);
        List<KZ_CharData> soon = [.. Player.Crew.Dream(level).Union(Data.charData.Where(one => one.UID == evolved))
            .Except(crew).OrderByDescending(static one => Crew.Design(one).rare)];
        return crew.Concat(soon).Any(one => Evolve(one) || FeedKin(one)) || soon.Exists(Feed) || crew.OrderBy(Crews.Strength).Any(Feed) || Player.Battles.Losers.Any(Feed);
    }

    private static bool IsGrown(KZ_CharData one) => one.level >= Crew.Design(one).maxLevel;

    private bool Evolve(KZ_CharData one)
    {
        if (!IsGrown(one) || KZ_EvolveDefine.Price(Crew.Design(one)) > Data.playerData.playerMoney)
        {
            return false;
        }
        foreach (KZ_EvolveDefine way in Crew.Ways(one))
        {
            int[] places = new int[KZ_EvolveDefine.MaxStuff];
            way.Fill(places, one.UID);
            if (way.stuff.Zip(places).All(static pair => pair.First == 0 || pair.Second != 0))
            {
                if (Berth.Ask<KZ_ClientCharEvo>(request => request.Execute(one.UID, way.path, places)) == null)
                {
                    return false;
                }
                evolved = one.UID;
                Berth.Did(KZ_AchievementType.EVOLVE);
                return true;
            }
        }
        return false;
    }

    private bool Feed(KZ_CharData one)
    {
        KZ_CharacterDefine design = Crew.Design(one);
        if (IsGrown(one) || Data.CheckExploreCharUID(one.UID))
        {
            return false;
        }
        // A starter needs little; a whole table would be wasted on one.
        int most = design.maxLevel <= 10 ? 1 : MostFood;
        return Feed(one, Player.Crew.Spare().OrderByDescending(other => Crew.Design(other).element1 == design.element1).Take(most));
    }

    /// <summary>Whoever meets themselves learns their skill better.</summary>
    private bool FeedKin(KZ_CharData one) => one.skillLevel < Crew.Design(one).maxSkillLevel && !Data.CheckExploreCharUID(one.UID)
        && Feed(one, Player.Crew.Spare().Where(other => Crew.Design(other).skillUpGroup == Crew.Design(one).skillUpGroup)
            .Take(Crew.Design(one).maxSkillLevel - one.skillLevel));

    private bool Feed(KZ_CharData one, IEnumerable<KZ_CharData> others)
    {
        int[] food = [.. others.Select(static other => other.UID).Where(other => other != one.UID)];
        if (food.Length == 0 || KZ_CharacterUpgrade.Expense(one.UID, food) > Data.playerData.playerMoney
            || Berth.Ask<KZ_ClientCharComposite>(request => request.Execute(one.UID, food)) == null)
        {
            return false;
        }
        Berth.Did(KZ_AchievementType.UPGRADE, food.Length);
        return true;
    }
}
