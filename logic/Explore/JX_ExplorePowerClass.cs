namespace Lanterns.Logic;

/// <summary>How much characters achieve when they explore. The server uses the same formulas.</summary>
public static class JX_ExplorePowerClass
{
    private const int Halfway = 12000;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public static int Power(int level, int rare) => (rare + 10) * (level + 50);

    /// <summary>0 for nobody.</summary>
    public static int Power(KZ_CharData? friend) => friend == null ? 0 : Power(friend.level, RarityOf(friend.ID));

    /// <summary>The leader of a map; null if the player no longer has them.</summary>
    public static KZ_CharData? LeaderOf(JX_ExploreData? map) =>
        map?.leaderChar is { ID: > 0, UID: > 0 } leader ? Data.FindCharByUID(leader.UID) : null;

    /// <summary>The character's talent, if it counts in this role; otherwise null.</summary>
    public static JX_ExploreSkillDefine? Knack(int character, JX_ExploreSkillType place) =>
        KZ_CharacterTable.Instance.GetCharDefine(character).exploreSkill is > 0 and int id
        && JX_ExploreSkillTable.GetExploreSkillDefine(id) is { ID: > 0 } skill && skill.type == place ? skill : null;

    /// <summary>The money that a character finds in four hours, with the map's current leader.</summary>
    /// <param name="money">the money that can be found on the island</param>
    public static int Yield(KZ_CharData friend, int money, JX_ExploreData? map)
    {
        KZ_CharData? leader = LeaderOf(map);
        int rate = (Knack(friend.ID, JX_ExploreSkillType.MEMBER)?.moneyRate ?? 0)
            + (leader == null ? 0 : Knack(leader.ID, JX_ExploreSkillType.LEADER)?.moneyRate ?? 0);
        return Yield(Power(friend), money, rate, Power(leader));
    }

    /// <param name="rate">the bonus of talents, in percent</param>
    public static int Yield(int power, int money, int rate, int leader)
    {
        // Single precision, in this order: the server must get exactly the same result.
        float share = (float)power * money / ((float)power + money);
        return (int)((leader / (float)(leader + Halfway) + 1) * ((rate / 100f + 1) * share));
    }

    /// <summary>How much a leader increases everybody's finds, in percent.</summary>
    public static int LeaderBonus(int power) => (int)(power / (float)(power + Halfway) * 100);

    private static int RarityOf(int character) => KZ_CharacterTable.Instance.GetCharDefine(character).rare;
}
