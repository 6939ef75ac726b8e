namespace Lanterns.Logic;

/// <summary>What advances an achievement, and the lists in which they stand.</summary>
public static class KZ_AchievementType
{
    /// <summary>The lists: the usual ones, those of the crew or for a time, and events with the daily missions.</summary>
    public const int GROUP_N = 1, GROUP_T = 2, GROUP_C = 2, GROUP_E = 3;

    public const int NONE = 0;
    public const int LOGIN = 1;
    public const int LEVEL = 2;
    public const int CHAR = 3;
    public const int QUEST = 4;
    public const int FRIEND = 5;
    public const int ASSIST = 6;
    public const int KILL = 7;
    public const int QUEST_TYPE = 8;
    public const int KILL_ID = 9;

    /// <summary>Other achievements of the same list.</summary>
    public const int COMPLETE = 10;

    /// <summary>Each of certain quests once.</summary>
    public const int QUEST_LIST = 11;

    /// <summary>Certain quests, any number of times.</summary>
    public const int QUEST_LIST_R = 12;
    public const int UPGRADE = 13;
    public const int CHAR3RARE = 14;
    public const int CHAR5RARE = 15;
    public const int ASSIST_ASTRANGER = 16;
    public const int GACHA_FRIEND = 17;
    public const int GACHA_RARE = 18;
    public const int EVOLVE = 19;
    public const int DUNGOEN_MONEY = 20;
    public const int OVERKILL = 21;
    public const int FRIEND_ADD = 23;
    public const int TERRAIN = 24;
    public const int CHAR_LEVEL = 25;
    public const int GIFT_EXCHANGE = 26;
    public const int GIFT_EXCHANGE_MONEY = 27;
    public const int GIFT_EXCHANGE_SOUL = 28;
    public const int KEY_OPEN_QUEST = 29;
    public const int KEY_OPEN_QUEST_ID = 30;
    public const int USE_STAMINA = 31;
    public const int SELL_CHAR = 32;
}
