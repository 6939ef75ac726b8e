namespace Lanterns.App;

/// <summary>Something that an enemy left: it jumps out, lies there, and flies to whoever takes it.</summary>
public sealed class KZ_BattleDrop : Component
{
    /// <summary>Seconds until it lies there.</summary>
    public const float dropTime = 0.5f;

    private const float Height = 0.9f, FloatTime = 3, FloatDist = 0.15f;

    [Child("Shadow")] private readonly Node shadowObject = null!;
    [Child("Icon")] private readonly Sprite icon = null!;

    public bool isActive => Node.Active;

    /// <param name="sprite">what it looks like</param>
    /// <param name="spread">how far it may jump</param>
    public void StartDrop(string sprite, Vector3 from, float spread)
    {
        RandomSource random = Game.RandomForShow;
        float side = random.Between(-1, 1) < 0 ? -1 : 1;
        Vector3 to = from + new Vector3(side * random.Between(spread / 4, spread), Height, random.Between(-0.8f, 0.8f));
        icon.Picture = Game.Layouts.PictureOf(sprite);
        Node.Active = true;
        Node.WorldPosition = from;
        Vector3 top = ((from + to) / 2) + new Vector3(0, 3, 0);
        Game.Tweens.MoveThrough(Node, top, to, dropTime).With(Ease.SineInOut);
    }

    /// <summary>Flies off.</summary>
    public void StartGet(Vector3 to, float delay, float seconds)
    {
        Game.Tweens.Stop(Node);
        // Where it starts from counts when it starts.
        Vector3 from = Node.Position;
        Game.Tweens.Add(Node, seconds, done => Node.Position = Vector3.Lerp(from, to, done)).With(Ease.SineInOut).After(delay);
    }

    public void GetComplete()
    {
        Game.Tweens.Stop(Node);
        Node.Active = false;
    }

    protected override void OnFrame()
    {
        shadowObject.Y = -Node.Y;
        icon.Node.Y = FloatDist * MathF.Sin((float)Game.Clock.Time * 2 * MathF.PI / FloatTime);
    }
}
