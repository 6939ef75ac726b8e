namespace Lanterns.App;

/// <summary>The whole crew. A tap opens the page about a character.</summary>
public sealed class KZ_CharacterListMainClass : KZ_CharacterListBaseClass<KZ_CharacterListMainClass>, IWindow
{
    public static string Layout => "CharListMain";

    public override void Show()
    {
        base.Show();
        Data.ResetCharSortNFiter(KZ_Define.SORT_DEFAULT);
        PopUp(null, Data.charData);
        KZ_TutorialClass.Heart(0);
    }

    protected override void Selected(CharacterEntry entry) => KZ_CharStatusClass.Show(entry.UID, LockCharCallback);
}
