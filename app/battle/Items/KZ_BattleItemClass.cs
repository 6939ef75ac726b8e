namespace Lanterns.App;

/// <summary>An item in the party's bag. It rises a little while it is chosen.</summary>
public sealed class KZ_BattleItemClass : Component
{
    public const float UP_Y = 12, MOVE_SPEED = 30;

    /// <summary>The icon's size without and with a name below it, and how much higher it then is.</summary>
    private const float Large = 154, Named = 136, Higher = 20;

    private const string English = "en";

    [Child("Button/Thing")] private readonly Node thing = null!;
    [Child("Button/Thing/Base1")] private readonly Node base1 = null!;
    [Child("Button/Thing/Frame")] private readonly Sprite frame = null!;
    [Child("Button/Thing/Icon")] private readonly JX_SlotIconClass icon = null!;
    [Child("Button/Thing/TextCount")] private readonly Text textCount = null!;
    [Child("Button/Empty")] private readonly Node empty = null!;
    [Child("Button/TextName")] private readonly Text textName = null!;

    private bool isSelected;
    private float home;

    public void SetInfo(KZ_ItemData item)
    {
        KZ_ItemDefine? define = item.itemID > 0 ? KZ_ItemDataDefine.Instance.Find(item.itemID) : null;
        (thing.Active, empty.Active) = (define != null, define == null);
        bool isNamed = Game.Texts.Language != English;
        textName.Words = isNamed && define != null ? ST.s(ST.ITEM_NAME + item.itemID) : "";
        thing.Y = isNamed ? Higher : 0;
        thing.Scale = isNamed ? new(Named / Large, Named / Large, 1) : Vector3.One;
        frame.Picture = Game.Layouts.PictureOf($"item-{ThingCell.GradeOf(item.itemID)}");
        icon.SetItemIcon(define?.icon ?? 0);
        SetCount(item.count);
    }

    public void SetCount(int count)
    {
        textCount.Write($"{count}");
        Color light = Color.White.Fade(count > 0 ? 1 : 0.4f);
        (frame.Color, textName.Color) = (light, light * Color.Parse("#FFF8E6"));
        icon.SetColor(light);
    }

    public void Select(bool on) => base1.Active = isSelected = on;

    protected override void OnStart() => home = Node.Y;

    protected override void OnFrame()
    {
        float to = home + (isSelected ? UP_Y : 0), step = MOVE_SPEED * Delta;
        Node.Y += Math.Clamp(to - Node.Y, -step, step);
    }
}
