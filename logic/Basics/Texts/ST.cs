using System.Text;

namespace Lanterns.Logic;

/// <summary>The texts that players read. Each kind has a block of numbers of its own.</summary>
public static class ST
{
    public const int ITEM_NAME = 100000;
    public const int ITEM_DESC = 200000;
    public const int SKILL_NAME = 300000;
    public const int SKILL_DESC = 400000;
    public const int QUEST_NAME = 500000;
    public const int CHAR_NAME = 600000;
    public const int CHAR_DESC = 700000;
    public const int SUPER_SKILL_NAME = 1000000;
    public const int SUPER_SKILL_DESC = 1100000;
    public const int SYSTEM = 1300000;

    /// <summary>The races' names begin with number 1.</summary>
    public const int RACE = 1400000;
    public const int ABILITY_NAME = 1700000;
    public const int ABILITY_DESC = 1800000;
    public const int EXTICKET = 1900000;
    public const int EXTICKET_DESC = 2300000;
    public const int GROUND = 2900000;
    public const int WEAPON = 3100000;
    public const int WEAPON_DESC = 3200000;

    private const int Speech = 10000000;

    /// <summary>An unknown number gives an empty text, and a line in the log.</summary>
    public static string s(int id) => KZ_StringTable.Instance.Read(id);

    /// <summary>For whoever counts until there are no more, or has something else to show.</summary>
    public static bool Has(int id) => KZ_StringTable.Instance.stringMap.GetValueOrDefault(id, "").Length > 0;

    public static string sys(int id) => s(id + SYSTEM);

    /// <summary>The address in this system text; null if it has none, for example because there is no such page.</summary>
    public static string? Page(int id) =>
        KZ_StringTable.Instance.stringMap.GetValueOrDefault(id + SYSTEM) is { } address && WebAddress.IsSafe(address) ? address : null;

    /// <summary>A number of things. English needs an "s" for more than one: its texts have {1} there.</summary>
    public static string Count(int id, int number) =>
        string.Format(System.Globalization.CultureInfo.InvariantCulture, sys(id), number, number == 1 ? "" : "s");

    public static string battleSpeech(int charID, int speechID) => s(speechID + Speech);

    /// <summary>Adds the spaces that fill a column; wide letters take almost the room of two.</summary>
    public static string u8Pad(string text, int width)
    {
        if (text.Length == 0)
        {
            return "";
        }
        int bytes = Encoding.UTF8.GetByteCount(text);
        int rest = bytes % 3;
        int pad = bytes / text.Length >= 2
            ? width - (int)((text.Length - rest) * 20 / 11.5) + (2 * rest)
            : width - text.Length;
        return text + new string(' ', Math.Max(0, pad));
    }
}
