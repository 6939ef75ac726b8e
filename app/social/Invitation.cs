namespace Lanterns.App;

/// <summary>The player's own number, in words that bring somebody else aboard.</summary>
internal static class Invitation
{
    private const int Words = 534, SharePage = 1303311;

    /// <summary>Everywhere at once: in the clipboard, and on the page where one writes short messages.</summary>
    public static void Share()
    {
        string words = string.Format(ST.sys(Words), KZ_GlobalData.Instance.playerData.UID);
        Game.Current.Clipboard.Copy(words);
        Game.Current.OpenPage(ST.s(SharePage) + "?text=" + Uri.EscapeDataString(words));
    }
}
