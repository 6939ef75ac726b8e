/*
 * Looks up texts by number; g, w and h add a fixed offset and go through n, so g(7) reads 100007.
 */
namespace Lanterns.Logic;

/// <summary>The texts of the characters' own episodes.</summary>
public static class CDST
{
    /// <summary>
    /// A missing number gives "" and, unlike ST.s, no warning.
    /// </summary>
    public static string n(int id) => JX_CharDramaStringTable.Instance.stringMap.GetValueOrDefault(id, "");

    public static string g(int id) => n(id + 100000);

    public static string w(int id) => n(id + 200000);

    public static string h(int id) => n(id + 500000);

    public static string u8Pad(string text, int width) => ST.u8Pad(text, width);
}
