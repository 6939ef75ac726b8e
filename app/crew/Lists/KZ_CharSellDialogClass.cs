namespace Lanterns.App;

/// <summary>Shows the rare ones among the characters that the player wants to give away, and asks once more.</summary>
public sealed class KZ_CharSellDialogClass : Window<KZ_CharSellDialogClass>, IWindow
{
    private const int Rare = 3;

    /// <summary>The scale when there are less than a row of them, which are also centred.</summary>
    private const float Larger = 1.2f;

    [Child] private readonly UIFadeInOut fade = null!;
    [Child("Characters")] private readonly Node characters = null!;
    [Child("Characters/List")] private readonly ListView list = null!;

    [Child("Text")] private readonly Text text = null!;
    [Child("OKButton/ButtonGraphic/Text")] private readonly Sprite agree = null!;

    private Action? CallBack;

    public static string Layout => "CharSellDialog";

    protected override bool KeepsBackKey => true;

    public static bool IsRare(KZ_CharData character) => DesignOf(character).rare >= Rare;

    /// <summary>Rare, and hard to replace. Wicklings and lamp elders aren't, as they only serve as food.</summary>
    public static bool IsDear(KZ_CharData character) => IsRare(character) && DesignOf(character).spCard == 0;

    /// <param name="select">the UIDs of all characters to give away</param>
    /// <param name="question">if null, it asks whether to sell them</param>
    /// <param name="yes">the label of the button that agrees</param>
    public void Show(Action callBack, int[] select, string? question = null, string? yes = null)
    {
        text.Words = question ?? text.Words;
        agree.Picture = yes == null ? agree.Picture : Game.Layouts.PictureOf(yes);
        CallBack = callBack;
        Node.Active = true;
        fade.ScaleEffect(0.2f, false);
        KZ_CharData[] rare = [.. select.Select(KZ_GlobalData.Instance.FindCharByUID).OfType<KZ_CharData>().Where(IsRare)
            .OrderByDescending(IsDear).ThenByDescending(static one => DesignOf(one).rare)];
        if (rare.Length < list.Columns)
        {
            characters.Scale = new(Larger, Larger, 1);
            characters.X = (list.Columns - rare.Length) * list.Step.X * Larger / 2;
        }
        list.Show(rare, (cell, character) => cell.Get<KZ_CharacterBoxButtonClass>()!.SetInfo(character, Node, null));
    }

    public void OkButton()
    {
        Action? action = CallBack;
        DestroyUI();
        action?.Invoke();
    }

    public void CancelButton() => DestroyUI();

    private static KZ_CharacterDefine DesignOf(KZ_CharData character) => KZ_CharacterTable.Instance.GetCharDefine(character.ID);
}
