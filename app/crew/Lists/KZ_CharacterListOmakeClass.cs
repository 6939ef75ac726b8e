namespace Lanterns.App;

/// <summary>The album: everybody whom the game knows, by their numbers. Those who were never on board stay in the dark.</summary>
public sealed class KZ_CharacterListOmakeClass : KZ_CharacterListBaseClass<KZ_CharacterListOmakeClass>, IWindow
{
    public static string Layout => "CharListOmake";

    public override void Show()
    {
        base.Show();
        IsSorted = CharSelectConfirm.Node.Active = false;
        PopUp(null, KZ_CharacterTable.Instance.characterTable.Values.Where(static design => design.AlbumFlag)
            .Select(static design => new KZ_CharData { ID = design.ID, level = 1, skillLevel = 1 }));
    }

    protected override void Fill(KZ_CharacterBoxButtonClass face, CharacterEntry entry) => face.SetInfo(entry.Character.ID, Node);

    protected override void Selected(CharacterEntry entry) => KZ_CharStatusClass.Show(entry.Character);
}
