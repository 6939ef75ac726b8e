using Lanterns.FightTool;
using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>
/// Levels up the crew and lets it evolve. Characters who will soon be strong enough for the party come first: after an evolution
/// or a lucky draw they start at level 1.
/// </summary>
internal sealed class Kitchen(Player player) : Activity(player)
{
    private const int MostFood = 10;

    /// <summary>Players who prefer rare characters look ahead to this level, others to the level of their crew.</summary>
    private const int OneDay = 70;

    /// <summary>The value of a skill's level, compared with a share of the character's strength.</summary>
    private const float SkillLevel = 0.2f;

    /// <summary>The character who evolved last.</summary>
    private int evolved;

    public override int Order => 60;

    public override bool HasSign => Player.Crew.Spare().Any() || Data.charData.Exists(Crew.IsRelative);

    public override bool Visit()
    {
        bool isAny = false;
        while (Invite() || GrowOne())
        {
            isAny = true;
        }
        return isAny;
    }

    /// <summary>
    /// Gives food that raises attributes to the character who gains most from it and will stay in the party for long.
    /// </summary>
    private bool Invite()
    {
        List<KZ_CharData> crew = Player.Crew.Choose();
        int rarest = crew.Max(static one => Crew.Design(one).rare);
        return Data.charData.Where(Crew.IsRelative).ToList().Exists(guest => crew
            .Where(one => Crew.Design(one).rare >= rarest - 1 && !Data.CheckExploreCharUID(one.UID))
            .Select(one => (One: one, Gain: Gain(one, guest))).Where(static pair => pair.Gain > 0).OrderByDescending(static pair => pair.Gain)
            .Take(1).Any(pair => Feed(pair.One, [guest])));
    }

    /// <summary>The gain as a share of the character's own attributes.</summary>
    private static float Gain(KZ_CharData one, KZ_CharData guest)
    {
        KZ_LevelStat own = KZ_LevelTable.Instance.GetLevelTable(one.ID).stat[one.level];
        int[] most = Feast.Most(KZ_SyncRateTable.Instance.Find(one.ID)), has = Feast.Gained(one);
        var supper = new Feast(one, [guest]);
        float[] gains = [.. supper.Boosts.Select((boost, i) => (float)Math.Min(boost, most[i] - has[i]))];
        bool learns = supper.Lessons > 0 && one.skillLevel < Crew.Design(one).maxSkillLevel;
        bool heals = Crew.Design(one).type1 == KZ_UnitType.HEALER;
        return (learns ? SkillLevel : 0) + (gains[4] / own.HP) + (gains[6] / own.DEF) + (heals ? gains[7] / own.HEL : gains[5] / own.ATK);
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
        foreach (KZ_EvolveDefine way in Crew.Evolutions(one))
        {
            int[] places = new int[KZ_EvolveDefine.MaxStuff];
            way.Fill(places, one.UID);
            if (way.stuff.Zip(places).All(static pair => pair.First == 0 || pair.Second != 0))
            {
                if (Session.Ask<KZ_ClientCharEvo>(request => request.Execute(one.UID, way.path, places)) == null)
                {
                    return false;
                }
                evolved = one.UID;
                Session.Did(KZ_AchievementType.EVOLVE);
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
        // Some characters only have a few levels: a full meal would be wasted on them.
        int most = design.maxLevel <= 10 ? 1 : MostFood;
        return Feed(one, Player.Crew.Spare().OrderByDescending(other => Crew.Design(other).element1 == design.element1).Take(most));
    }

    /// <summary>Using up another character with the same skill raises the skill's level.</summary>
    private bool FeedKin(KZ_CharData one) => one.skillLevel < Crew.Design(one).maxSkillLevel && !Data.CheckExploreCharUID(one.UID)
        && Feed(one, Player.Crew.Spare().Where(other => Crew.Design(other).skillUpGroup == Crew.Design(one).skillUpGroup)
            .Take(Crew.Design(one).maxSkillLevel - one.skillLevel));

    private bool Feed(KZ_CharData one, IEnumerable<KZ_CharData> others)
    {
        int[] food = [.. others.Select(static other => other.UID).Where(other => other != one.UID)];
        if (food.Length == 0 || KZ_CharacterUpgrade.Expense(one.UID, food) > Data.playerData.playerMoney
            || Session.Ask<KZ_ClientCharComposite>(request => request.Execute(one.UID, food)) == null)
        {
            return false;
        }
        Session.Did(KZ_AchievementType.UPGRADE, food.Length);
        return true;
    }
}
