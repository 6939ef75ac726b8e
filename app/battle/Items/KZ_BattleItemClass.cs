namespace Lanterns.App;

/// <summary>One thing that the party carries. It rises a little while it is chosen.</summary>
public sealed class KZ_BattleItemClass : Component
{
    public const float UP_Y = 12, MOVE_SPEED = 30;

    [Child("Button/ButtonGraphic/Icon")] private readonly JX_SlotIconClass icon = null!;
    [Child("Button/ButtonGraphic/Count")] private readonly Text count = null!;

    private bool isSelected;
    private float home;

    public void SetInfo(KZ_ItemData item)
    {
        icon.SetItemIcon(KZ_ItemDataDefine.Instance.Find(item.itemID)?.icon ?? 0);
        count.Words = item.itemID > 0 ? $"{item.count}" : "";
        Node.Find<Sprite>("Button/ButtonGraphic")!.Color = Color.White.Fade(item.count > 0 ? 1 : 0.4f);
    }

    public void Select(bool on) => isSelected = on;

    protected override void OnStart() => home = Node.Y;

    protected override void OnFrame()
    {
        float to = home + (isSelected ? UP_Y : 0), step = MOVE_SPEED * Delta;
        Node.Y += Math.Clamp(to - Node.Y, -step, step);
    }
}
