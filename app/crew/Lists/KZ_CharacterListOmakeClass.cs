namespace Lanterns.App;

/// <summary>
/// The album: all characters of the game by number. Those whom the player never had stay unknown. A button switches to the
/// characters with episodes.
/// </summary>
public sealed class KZ_CharacterListOmakeClass : KZ_CharacterListBaseClass<KZ_CharacterListOmakeClass>, IWindow
{
    [Child("DramaButton")] private readonly Node dramaButton = null!;
    [Child("DramaButton/ButtonGraphic/TextA")] private readonly Node TextA = null!;
    [Child("DramaButton/ButtonGraphic/TextB")] private readonly Node TextB = null!;
    [Child] private readonly Episode episode = null!;

    private bool isDrama;

    public static string Layout => "CharListOmake";

    public override void Show() => Show(false);

    /// <param name="story">whether to start with the episodes</param>
    public void Show(bool story)
    {
        base.Show();
        IsSorted = CharSelectConfirm.Node.Active = false;
        dramaButton.Active = Data.charDramaEnabled;
        isDrama = story;
        BuildCharList();
    }

    public void DramaButton()
    {
        isDrama = !isDrama;
        BuildCharList();
    }

    protected override void Fill(KZ_CharacterBoxButtonClass face, CharacterEntry entry)
    {
        if (isDrama)
        {
            face.SetInfoWithDrama(entry.Design, Node);
        }
        else
        {
            face.SetInfo(entry.Character.ID, Node);
        }
    }

    protected override void Selected(CharacterEntry entry)
    {
        if (isDrama)
        {
            episode.Play(entry.Design, ended: UpdateCharListPos);
        }
        else
        {
            KZ_CharStatusClass.Show(entry.Character);
        }
    }

    private void BuildCharList()
    {
        (TextA.Active, TextB.Active) = (!isDrama, isDrama);
        TitleLayer!.Get<Sprite>()!.Picture = Game.Layouts.PictureOf(isDrama ? "CharOmake/Episodes" : "CharOmake/illustrations_title");
        PopUp(null, KZ_CharacterTable.Instance.characterTable.Values
            .Where(design => design.AlbumFlag && (!isDrama || JX_CharDramaTable.Instance.Find(design.ID).drama.Count > 0))
            .Select(static design => new KZ_CharData { ID = design.ID, level = 1, skillLevel = 1 }));
    }
}
