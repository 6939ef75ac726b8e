namespace Lanterns.App;

/// <summary>A row with a character whom the player may choose.</summary>
public sealed class KZ_GachaExchangeButtonClass : Component
{
    private const int Royal = 6;

    [Child("Name")] private readonly Text name = null!;
    [Child("CharButton/ButtonGraphic/Icon")] private readonly JX_SlotIconClass icon = null!;
    [Child("CharButton/ButtonGraphic/Element")] private readonly Sprite element = null!;
    [Child("Rare{0}")] private readonly Sprite[] stars = null!;

    public int CharID { get; private set; }

    public void SetInfo(int charID)
    {
        CharID = charID;
        KZ_CharacterDefine design = KZ_CharacterTable.Instance.GetCharDefine(charID);
        name.Words = ST.s(ST.CHAR_NAME + charID);
        icon.SetIcon(charID);
        element.Picture = CharacterFace.FrameOf(design);
        for (int i = 0; i < stars.Length; i++)
        {
            stars[i].Node.Active = i < design.rare;
            stars[i].Picture = Game.Layouts.PictureOf(design.rare == Royal ? "Filter_icon_star04" : "Filter_icon_star03");
        }
    }
}
