namespace Lanterns.App;

/// <summary>A cell of a party's grid: its frame, and the figures about whoever stands there.</summary>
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

    /// <summary>An empty cell was touched.</summary>
    public Button Empty => SlotButton;

    /// <summary>Whoever stands here, for the finger.</summary>
    public Button Handle => CharDraggableButton;

    /// <summary>The upper edge, where the leader's tag hangs.</summary>
    public Node Top => top;

    /// <summary>Where the player has brought whoever stands here, seen from the grid.</summary>
    public Vector3 Carried => Node.Position + CharDraggableButton.Node.Position;

    /// <param name="member">null for an empty cell and for the one that is kept for the assist</param>
    /// <param name="isFree">nobody stands here, not even the assist</param>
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

    /// <param name="canAdd">a touch adds somebody here</param>
    /// <param name="index">1: empty; 2: empty in a full party; 3: taken; 4: chosen, or where somebody would land</param>
    public void LoadSlotBG(int index, bool canAdd)
    {
        SlotButton.Node.Active = canAdd;
        frame.Picture = Game.Layouts.PictureOf(index switch { < 3 => "tray", 3 => "row", _ => "row-gold" });
        frame.Color = index == 2 ? Dull : Color.White;
        (IconAdd.Active, glow.Active) = (index == 1, index == 4);
    }

    /// <summary>Whoever flies over the others leaves a shadow at home.</summary>
    protected override void OnLateFrame() => shadow.Active = !icon.HasLanded;
}
