using System.Security.Cryptography;
using System.Text;

namespace Lanterns.Logic;

/// <summary>Sizes, codes and small helpers that the whole game shares.</summary>
public static class KZ_Define
{
    public const string CLIENT_VERSION = "4.07";
    public const string CLIENT_VERSION_JP = "3.82";
    public const string CLIENT_VERSION_STR = "4.0.7";
    public const string CLIENT_VERSION_STR_JP = "3.8.2";

    public const bool DEBUG_CB_ACCOUNT = false;
    public const bool NEED_CLOSE_BETA_CODE = false;

    public const int MAX_PARTY = 5;
    public const int MAX_PARTY_DEFAULT = 5;
    public const int MAX_PARTY_MEMBER = 5;
    public const int MAX_PARTY_SLOT = 9;
    public const int MAX_SELECT = 5;
    public const int MAX_SELL_CHAR = 30;
    public const int MAX_ASSIST_LIST = 20;
    public const int MAX_BATTLE_ITEM_LIST = 5;
    public const int MAX_LEVEL = 99;
    public const int MAX_HEART_LEVEL = 10;
    public const int MAX_PLAYER_RANK = 999;
    public const int PLAYER_RANK_TABLE_SIZE = MAX_PLAYER_RANK + 1;
    public const int MAX_CHAR_WEAPON_SLOT = 2;
    public const int BATTLE_SPRITE_LAYER = 10;
    public const int DEFAULT_FRIEND_GACHA_POINT = 200;
    public const int UI_HIMTS_CHAR = 1;
    public const int ALL_SYNC_GROUP = 999999;

    /// <summary>Seconds between automatic actions.</summary>
    public const float AI_TIME = 0.5f;
    public const float DEFAULT_READ_TIMEOUT = 10;
    public const float DRAMA_TEXT_SPEED = 0.2f;
    public const float DRAMA_AUTO_TIME = 5;

    public const int TUTORIAL_QUEST_ENTRY = 1000;
    public const int TUTORIAL_EVOLVE = 1001;
    public const int TUTORIAL_UPGRADE = 1002;
    public const int TUTORIAL_GACHA = 1003;
    public const int TUTORIAL_SHOP = 1004;
    public const int TUTORIAL_ENTERTAIN = 1005;
    public const int TUTORIAL_HEART = 1006;
    public const int TUTORIAL_HEART2 = 1007;
    public const int TUTORIAL_QUEST_2 = 10112;
    public const int TUTORIAL_QUEST_3 = 10113;

    /// <summary>Whoever has won it has seen the first island through.</summary>
    public const int FIRST_ISLAND = 10115;

    public const int SORT_DEFAULT = 0;
    public const int SORT_ID = 1;
    public const int SORT_RARE = 2;
    public const int SORT_COST = 3;
    public const int SORT_LV = 4;
    public const int SORT_ELE = 5;
    public const int SORT_HP = 6;
    public const int SORT_ATK = 7;
    public const int SORT_DEF = 8;
    public const int SORT_HEL = 9;
    public const int SORT_TYPE = 10;
    public const int SORT_RACE = 11;
    public const int SORT_GRADE = 12;

    // Agreed between all who make data for the game; the game itself doesn't read them.
    public const int MAX_BATTLE_MEMBER = 6;
    public const int MAX_EDITOR_CHARACTER_DEFINE = 10000;
    public const int MAX_ITEM_LIST = 100;
    public const int MAX_FRIEND_LIST = 100;
    public const int INIT_CHAR_DATA_LIMIT = 30;
    public const int MAX_QUEST_FLAG = 99999;
    public const int DEFAULT_MAX_SYNC_RATE = 70;
    public const int GAME_MODE_NORMAL = 0;
    public const int GAME_MODE_TIME_ATTACK = 1;
    public const int GAME_MODE_TIME_VS = 2;

    /// <summary>Frame sprites by element.</summary>
    public static readonly IReadOnlyList<string> ElementKey =
        ["BoxF_Light", "BoxF_Fire", "BoxF_Water", "BoxF_Wind", "BoxF_Light", "BoxF_Dark"];

    private static readonly IReadOnlyList<string[]> SpecialFrames =
        [.. ElementKey.Select(static frame => new[] { frame + "_Sp", frame + "_Sp2" })];

    /// <summary>Icon sprites by element.</summary>
    public static readonly IReadOnlyList<string> ElementSpriteName =
        ["ele_light", "ele_fire", "ele_water", "ele_wind", "ele_light", "ele_dark"];

    private static readonly IReadOnlyList<string> Elements = ["fire", "water", "wood", "light", "dark"];

    /// <summary>How far a battle move reaches; the battle scene measures it.</summary>
    public static float BATTLE_MOVE_REF_DIST
    {
        get => Game.Own<State>().MoveDistance;
        set => Game.Own<State>().MoveDistance = value;
    }

    public static int GetOppositeSide(int side) => side == 0 ? 1 : 0;

    /// <summary>Slots are numbered column by column.</summary>
    public static int FindRowBySlot(int slot) => slot % 3;

    public static int FindColBySlot(int slot) => slot / 3;

    public static int ParseElement(string str)
    {
        for (int i = 0; i < Elements.Count; i++)
        {
            if (Elements[i].Equals(str, StringComparison.OrdinalIgnoreCase))
            {
                return i + 1;
            }
        }
        KZ_Log.Error("ERROR: ParseElement: invalid string:" + str);
        return 1;
    }

    public static string ParseElement(int element) => ElementKey[element];

    public static string ParseElement(int element, int sp) => sp is 1 or 2 ? SpecialFrames[element][sp - 1] : ElementKey[element];

    public static KZ_SkillTargetType ParseSkillTarget(string str) => str.ToLowerInvariant() switch
    {
        "self" => KZ_SkillTargetType.SELF,
        "team" => KZ_SkillTargetType.TEAM,
        "ally" => KZ_SkillTargetType.ALLY,
        "allenemy" => KZ_SkillTargetType.ALL_ENEMY,
        "teamexcludeself" => KZ_SkillTargetType.TEAM_EXCLUDE_SELF,
        "environment" => KZ_SkillTargetType.ENVIRONMENT,
        _ => KZ_SkillTargetType.ENEMY,
    };

    public static string CalculateMD5(string text) => CalculateMD5(Encoding.UTF8.GetBytes(text));

    public static string CalculateMD5(byte[] bytes) => Convert.ToHexStringLower(MD5.HashData(bytes));

    /// <summary>The folder code of a language.</summary>
    public static string GetLocalizationPath(int localization) =>
        localization switch { 0 => "TC", 1 => "JP", 2 => "SC", 3 => "EN", _ => "" };

    public static string GetLocalizationPath() =>
        KZ_ProjectSetting.instance is { } setting ? GetLocalizationPath((int)setting.localization) : "";

    public static KZ_ExpDisplayStyle NextExpDisplayStyle(KZ_ExpDisplayStyle currentStyle) =>
        currentStyle == KZ_ExpDisplayStyle.REMAIN ? KZ_ExpDisplayStyle.PORTION : currentStyle + 1;

    private sealed class State
    {
        public float MoveDistance { get; set; }
    }
}
