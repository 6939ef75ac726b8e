namespace Lanterns.App;

/// <summary>A small face that opens the page about that character, at level 1.</summary>
public sealed class KZ_EvolveInfoButtonClass : Component
{
    [Child("ButtonGraphic/Icon")] private readonly JX_SlotIconClass icon = null!;
    [Child("ButtonGraphic/Element")] private readonly Sprite element = null!;

    public int charID { get; private set; }

    /// <param name="id">0 for none</param>
    public void Show(int id)
    {
        icon.SetIcon(id);
        element.Picture = CharacterFace.FrameOf(KZ_CharacterTable.Instance.GetCharDefine(id));
    }

    public void buttonClick()
    {
        if (charID > 0)
        {
            KZ_CharStatusClass.Introduce(charID);
        }
    }
}
