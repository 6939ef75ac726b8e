namespace Lanterns.App;

/// <summary>Shares the player's number, so that others can find them.</summary>
internal static class Invitation
{
    private const int Description = 529, Caption = 530, Words = 534, Picture = 537, Link = 548, SharePage = 1303311;

    private static int UID => KZ_GlobalData.Instance.playerData.UID;

    /// <summary>Copies the text, and opens the page for short messages.</summary>
    public static void Share()
    {
        string words = string.Format(ST.sys(Words), UID);
        Game.Current.Clipboard.Copy(words);
        Game.Current.OpenPage(ST.s(SharePage) + "?text=" + Uri.EscapeDataString(words));
    }

    /// <summary>Posts it on the player's page in the phone's social network.</summary>
    public static void Post(ISocialNetwork network)
    {
        KZ_Log.Log("Posting Feed");
        bool isEnglish = KZ_ProjectSetting.Instance.localization == KZ_Localization.English;
        network.ShareFeed(
            new(ST.sys(Link), isEnglish ? "《 Lanterns Aloft 》" : "《浮燈航路》", ST.sys(Caption) + UID, ST.sys(Description) + UID, ST.sys(Picture)),
            static answer => KZ_Log.Log(answer.Report("ShareCallback")));
    }

    /// <summary>Invites friends in the phone's social network who have the game, too.</summary>
    public static void AskFriends(ISocialNetwork network) => network.Request("/me/friends?fields=id,installed", answer =>
    {
        if (!answer.IsError)
        {
            IEnumerable<Json> players = Json.Parse(answer.Text)["data"].Items.Where(static friend => friend["installed"].Exists);
            network.AskFriends("Play KZ!", [.. players.Select(static friend => friend["id"].Word)], "Play KZ with ME!");
        }
    });
}
