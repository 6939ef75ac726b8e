namespace Lanterns.App;

/// <summary>Another player's ship, in the colours of their leader's element. The closer it is, the more recently they played.</summary>
public sealed class ShipWindow : Component
{
    private const int Minute = 60, Hour = 3600, Day = 24 * Hour;

    [Child("Ship")] private readonly Sprite ship = null!;
    [Child("Glow")] private readonly Sprite glow = null!;

    private static readonly (int Until, float Wide, Vector2 At, float Shine, Color Air)[] Distances =
    [
        (Minute, 366, new(-10, 14), 300, Color.White), (Hour, 236, new(2, 10), 200, Color.White),
        (Day, 160, new(18, 24), 0, Color.White), (3 * Day, 108, new(48, 34), 0, Color.Parse("E6DCF4")),
        (int.MaxValue, 60, new(86, 30), 0, Color.Parse("B9AEDC")),
    ];

    /// <summary>So that the ships don't bob in step.</summary>
    private float wave;
    private float height;

    /// <summary>The picture of a ship, by its leader's element.</summary>
    public static string NameOf(KZ_CharData leader) => KZ_CharacterTable.Instance.GetCharDefine(leader.ID).element1 switch
    {
        KZ_Element.ELE_FIRE => "post-ship-fire",
        KZ_Element.ELE_WOOD => "post-ship-wood",
        KZ_Element.ELE_LIGHT => "post-ship-light",
        KZ_Element.ELE_DARK => "post-ship-dark",
        _ => "post-ship-water",
    };

    /// <param name="seconds">since the player was last online</param>
    public void Sail(KZ_CharData leader, int seconds)
    {
        (_, float wide, Vector2 at, float shine, Color air) = Distances.First(distance => seconds < distance.Until);
        ship.Picture = Game.Layouts.PictureOf(NameOf(leader));
        (ship.Size, ship.Color, glow.Size) = (new(wide, wide * 0.75f), air, new(shine));
        glow.Node.Active = shine > 0;
        (ship.Node.X, height, wave) = (at.X, at.Y, leader.ID * 1.7f);
        glow.Node.Position = new(at, glow.Node.Position.Z);
        OnFrame();
    }

    public Tween Arrive()
    {
        ship.Node.Scale = new(0.15f);
        return Game.Tweens.Scale(ship.Node, Vector3.One, 0.7f);
    }

    protected override void OnFrame() => ship.Node.Y = height + 3 * MathF.Sin((float)(Game.Clock.Time * Math.Tau / 4 % Math.Tau) + wave);
}
