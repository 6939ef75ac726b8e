namespace Lanterns.App;

/// <summary>A cell of the party's grid: its frame, and the level and cost of the character there.</summary>
public sealed class PartyPlace : Component
{
    private static readonly Color Dull = new(0.76f, 0.72f, 0.78f);

    [Child("BG/Frame")] private readonly Sprite frame = null!;
    [Child("BG/Glow")] private readonly Node glow = null!;
    [Child("BG/IconAdd")] private readonly Node IconAdd = null!;
    [Child("BG/Shadow")] private readonly Node shadow = null!;
    [Child("SlotButton")] private readonly Button SlotButton = null!;
    [Child("CharDraggableButton")] private readonly Button CharDraggableButton = null!;
    [Child("CharDraggableButton/AnimationIcon")] private readonly PartyAnimationIcon icon = null!;
    [Child("Head/Top")] private readonly Node top = null!;
    [Child("Head/Element")] private readonly Sprite Element = null!;
    [Child("Foot/TextLevel")] private readonly Text TextLevel = null!;
    [Child("Foot/TextCost")] private readonly Text TextCost = null!;

    public PartyAnimationIcon Icon => icon;

    /// <summary>The button of an empty cell.</summary>
    public Button Empty => SlotButton;

    /// <summary>The button that the player drags to move the character.</summary>
    public Button Handle => CharDraggableButton;

    /// <summary>The parent of the leader's tag.</summary>
    public Node Top => top;

    /// <summary>The position in the grid to which the character has been dragged.</summary>
    public Vector3 Carried => Node.Position + CharDraggableButton.Node.Position;

    /// <param name="member">null for an empty cell, and for the one that is kept for the helper</param>
    /// <param name="isFree">whether the cell is empty, and not kept for the helper</param>
    public void Fill(KZ_CharData? member, bool isFree)
    {
        CharDraggableButton.Node.Active = !isFree;
        Element.Node.Active = TextLevel.Node.Active = TextCost.Node.Active = member != null;
        if (member != null)
        {
            KZ_CharacterDefine design = KZ_CharacterTable.Instance.GetCharDefine(member.ID);
            Element.Picture = Game.Layouts.PictureOf(KZ_Define.ElementSpriteName[(int)design.element1]);
            TextLevel.Write($"Lv {member.level}");
            TextCost.Write($"{design.cost}");
        }
    }

    /// <param name="canAdd">whether a tap adds a character</param>
    /// <param name="index">1: empty; 2: empty in a full party; 3: taken; 4: selected, or the target of a dragged character</param>
    public void LoadSlotBG(int index, bool canAdd)
    {
        SlotButton.Node.Active = canAdd;
        frame.Picture = Game.Layouts.PictureOf(index switch { < 3 => "tray", 3 => "row", _ => "row-gold" });
        frame.Color = index == 2 ? Dull : Color.White;
        (IconAdd.Active, glow.Active) = (index == 1, index == 4);
    }

    /// <summary>While the character is in the air, a shadow marks their cell.</summary>
    protected override void OnLateFrame() => shadow.Active = !icon.HasLanded;
}
