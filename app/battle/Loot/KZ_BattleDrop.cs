namespace Lanterns.App;

/// <summary>A large piece of loot: it jumps out of the enemy, lies on the ground, and flies to whoever takes it.</summary>
public sealed class KZ_BattleDrop : Component
{
    /// <summary>Seconds until it lies on the ground.</summary>
    public const float dropTime = 0.5f;

    private const float FloatTime = 3;

    [Child("Shadow", Optional = true)] private readonly Node? shadowObject = null;
    [Child("Icon")] private readonly Sprite icon = null!;
    [Child("Icon/Picture")] private readonly JX_SlotIconClass picture = null!;
    [Child("Glow")] private readonly Sprite glow = null!;

    private float startedFloating;

    public bool isActive => Node.Active;

    /// <summary>How far it bobs up and down on the ground.</summary>
    public float FloatDist { get; set; }

    public void Show(Loot loot)
    {
        icon.Picture = SpriteOf(loot.Type) is { } sprite ? Game.Layouts.PictureOf(sprite) : null;
        switch (loot.Type)
        {
            case KZ_DropType.ITEM:
                picture.SetItemIcon(KZ_ItemDataDefine.Instance.Find(loot.Value)?.icon ?? 0);
                break;
            case KZ_DropType.EX_TICKET:
                picture.SetTicketIcon(loot.Value);
                break;
        }
        icon.Node.Scale = new(loot.Type is >= KZ_DropType.ITEM or KZ_DropType.BS_STONE or KZ_DropType.BR_STONE ? 1.6f : 1);
        glow.Enabled = loot.Type >= KZ_DropType.ITEM;
        startedFloating = Game.RandomForShow.Between(0, FloatTime);
    }

    /// <summary>Lets it jump out of the enemy.</summary>
    /// <param name="top">the highest point of the jump</param>
    public void StartDrop(Vector3 top, Vector3 to, float seconds) =>
        Game.Tweens.MoveThrough(Node, top, to, seconds).With(Ease.SineInOut);

    /// <summary>Lets it fly to whoever takes it.</summary>
    public void StartGet(Vector3 to, float delay, float seconds)
    {
        Game.Tweens.Stop(Node);
        glow.Enabled = true;
        // Copied now, as the position changes during the flight.
        Vector3 from = Node.Position;
        Game.Tweens.Add(Node, seconds, done => Node.Position = Vector3.Lerp(from, to, done)).With(Ease.SineInOut).After(delay);
    }

    public void GetComplete() => Node.Active = false;

    protected override void OnFrame()
    {
        shadowObject?.Y = -Node.Y;
        startedFloating += Delta;
        icon.Node.Y = FloatDist * MathF.Sin(startedFloating * 2 * MathF.PI / FloatTime);
    }

    /// <summary>Null for items and tickets, which have pictures of their own.</summary>
    internal static string? SpriteOf(KZ_DropType type) => type switch
    {
        KZ_DropType.MONEY => "money",
        KZ_DropType.SOUL => "soul-bright",
        KZ_DropType.S_STONE or KZ_DropType.BS_STONE => "energy",
        KZ_DropType.R_STONE or KZ_DropType.BR_STONE => "heart",
        KZ_DropType.EXP => "star",
        KZ_DropType.POINT => "comet",
        KZ_DropType.EGG_1 => "lantern-1",
        KZ_DropType.EGG_2 => "lantern-2",
        KZ_DropType.EGG_3 => "lantern-3",
        KZ_DropType.EGG_4 => "lantern-4",
        KZ_DropType.EGG_5 => "lantern-5",
        KZ_DropType.TREASURE => "chest",
        _ => null,
    };
}
