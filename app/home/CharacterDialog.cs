namespace Lanterns.App;

/// <summary>A character tells the player that a quest has opened a new feature, or proposes something.</summary>
public sealed class CharacterDialog : Window<CharacterDialog>, IWindow
{
    /// <summary>Where the button "yes" stands when there is also a "no".</summary>
    private const float AsideX = 170;

    [Child] private readonly UIFadeInOut fade = null!;
    [Child] private readonly JX_DownLoadPatchClass download = null!;
    [Child("Face")] private readonly CharacterFace face = null!;
    [Child("Name")] private readonly Text name = null!;
    [Child("Text")] private readonly Text text = null!;
    [Child("OKButton")] private readonly Node ok = null!;
    [Child("CancelButton")] private readonly Node cancel = null!;

    private Action? agreed;

    public static string Layout => "RoomDialog";

    protected override bool KeepsBackKey => true;

    private static List<string> Opened => KZ_GlobalData.Instance.OpenedRooms;

    /// <summary>Announces each new feature in turn, and meanwhile downloads what it needs.</summary>
    public static IEnumerator TellOpened()
    {
        while (Opened.Count > 0)
        {
            string opened = Opened[0];
            Feature? feature = Game.Own<Features>().FindBySwitch(opened);
            if (feature?.Opening is { Text: > 0 } opening && CreateUI() is { } dialog)
            {
                dialog.Show(opening.Character, opening.Text);
                yield return dialog.Fetch([.. feature.Tables]);
                yield return IsGone;
            }
            // Only now has the player heard of it.
            Opened.Remove(opened);
        }
    }

    /// <summary>A character suggests something, and the player accepts or declines.</summary>
    public static IEnumerator Propose(int character, int words, Action agreed)
    {
        if (CreateUI() is { } dialog)
        {
            dialog.Show(character, words);
            dialog.agreed = agreed;
            dialog.ok.Active = dialog.cancel.Active = true;
            dialog.ok.X = AsideX;
            // The back key says no.
            dialog.ok.Get<KZ_BackButtonClass>()!.Enabled = false;
        }
        yield return IsGone;
    }

    public void OKButtonClick()
    {
        DestroyUI();
        agreed?.Invoke();
    }

    public void CancelButtonClick() => DestroyUI();

    private void Show(int character, int words)
    {
        face.Show(character);
        (name.Id, text.Id) = (ST.CHAR_NAME + character, words);
        // The button comes when the download is done, so that nobody leaves before.
        (Node.Active, ok.Active) = (true, false);
        fade.ScaleEffect(0.2f, 1.15f, 5, true);
    }

    /// <summary>In the first hour of the game, the tables of later features aren't on the device yet.</summary>
    private IEnumerator Fetch(IGameTable[] tables)
    {
        const string Folder = "GameData";
        yield return download.DownLoad([.. KZ_PatchListClass.Instance.PatchTable.Of(Folder).Keys
            .Where(file => Array.Exists(tables, table => table.Reads(file))).Select(static file => $"{Folder}/{file}")]);
        if (download.GetGameDataList() is { Count: > 0 } files)
        {
            yield return GameTables.Reload(files);
        }
        ok.Active = true;
    }
}
