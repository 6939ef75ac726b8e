namespace Lanterns.App;

/// <summary>A small face. Touched, it tells all about that character, as they are at level 1.</summary>
public sealed class KZ_EvolveInfoButtonClass : Component
{
    [Child("ButtonGraphic/Icon")] private readonly JX_SlotIconClass icon = null!;
    [Child("ButtonGraphic/Element")] private readonly Sprite element = null!;

    public int charID { get; private set; }

    /// <param name="id">0: none</param>
    public void Show(int id)
    {
        KZ_CharacterDefine person = KZ_CharacterTable.Instance.GetCharDefine(id);
        charID = id;
        icon.SetIcon(id);
        element.Picture = Game.Layouts.PictureOf(KZ_Define.ParseElement((int)person.element1, person.spCard));
    }

    public void buttonClick()
    {
        if (charID > 0)
        {
            KZ_CharStatusClass.Introduce(charID);
        }
    }
}
