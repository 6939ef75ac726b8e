namespace Lanterns.App;

/// <content>Scripts for any character. They contain "GainChar" in place of the character's name or line.</content>
public sealed partial class JX_DramaClass
{
    private const string GainChar = "GainChar";

    public int CharID { get; private set; }

    public int SkinID { get; private set; }

    public int CharGrade { get; private set; }

    /// <summary>The line is the one after a victory, not the one for joining the crew.</summary>
    public bool isBattleWin { get; private set; }

    public void ShowDrama(Action? callback, int charID, int skinID, bool battleWin) => ShowDrama(callback, charID, skinID, 0, battleWin);

    public void ShowDrama(Action? callback, int charID, int skinID, int grade, bool battleWin)
    {
        (CharID, SkinID, CharGrade, isBattleWin) = (charID, skinID, grade, battleWin);
        ShowDrama(callback);
    }

    private string NameOf(string name) =>
        Is(name, "player") || Is(name, "playerName") ? Data.playerData.playerName
        : CharID != 0 && Is(name, GainChar) ? Or(ST.s(ST.CHAR_NAME + CharID), CharID)
        : name;

    private string LineOf(string words) =>
        SkinID != 0 && Is(words, GainChar) ? Or(isBattleWin ? CDST.w(SkinID) : CDST.g(SkinID), SkinID)
        : StringCommand.Unescape(words).Replace("{0}", Data.playerData.playerName);

    private static bool Is(string words, string word) => words.Equals(word, StringComparison.OrdinalIgnoreCase);

    private static string Or(string words, int id) => words.Length > 0 ? words : $"ID : {id}";
}
