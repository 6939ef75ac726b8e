namespace Lanterns.App;

/// <summary>One of the slots for items that are taken into a fight.</summary>
public sealed class ItemSlot : Component
{
    private const float FlySeconds = 0.25f;

    /// <summary>A flying item is in front of everything else.</summary>
    private const float Above = -30;

    /// <summary>The picture is smaller when there is a name below it.</summary>
    private const float BesideName = 156 / 180f, AboveName = 20;

    [Child("Select")] private readonly Node select = null!;
    [Child("Empty")] private readonly Node empty = null!;
    [Child("Thing")] private readonly ThingCell thing = null!;
    [Child("Name")] private readonly Text name = null!;

    private Vector3 home;

    public bool IsSelected { set => select.Active = value; }

    public Vector3 Place => thing.Node.WorldPosition;

    /// <summary>English names are too long for the slots.</summary>
    private static bool ShowsNames => KZ_ProjectSetting.Instance.localization != KZ_Localization.English;

    /// <summary>Shows an item, and how many of it the fight allows.</summary>
    public void Load(int itemID)
    {
        KZ_ItemDefine? item = itemID > 0 ? KZ_ItemDataDefine.Instance.Find(itemID) : null;
        int count = item == null ? 0 : Math.Min(KZ_GlobalData.Instance.GetItemData(itemID).count, item.maxCarry);
        (thing.Node.Active, empty.Active) = (count > 0, count == 0);
        name.Words = count > 0 && ShowsNames ? ST.s(ST.ITEM_NAME + itemID) : "";
        if (count > 0)
        {
            thing.ShowItem(itemID, count);
        }
    }

    /// <summary>Lets the item fly here from where it was before.</summary>
    public void FlyFrom(Vector3 place)
    {
        Node flier = thing.Node;
        Game.Tweens.Stop(flier);
        flier.WorldPosition = place;
        flier.Z = Above;
        Game.Tweens.Move(flier, home with { Z = Above }, FlySeconds).Then(() => flier.Position = home);
    }

    protected override void OnCreated()
    {
        if (ShowsNames)
        {
            thing.Node.Scale = new(BesideName, BesideName, 1);
            thing.Node.Y += AboveName;
        }
        home = thing.Node.Position;
    }
}
