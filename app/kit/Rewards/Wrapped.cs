namespace Lanterns.App;

/// <summary>A thing with a bow on it. Nothing else in the game has one: it says that this is the player's, and not taken yet.</summary>
public sealed class Wrapped : Component
{
    /// <summary>When the bow gives way and when the thing begins to hop, in seconds after the touch, and how long both take.</summary>
    private const float PullsAt = 0.08f, HopsAt = 0.16f, PullSeconds = 0.24f, HopSeconds = 0.2f, OpenSeconds = 0.36f, TieSeconds = 0.2f, FallSeconds = 0.35f;

    private const float Hop = 46, Grown = 0.25f;

    /// <summary>What it has flown into gives a start.</summary>
    private const float Bounce = 1.25f, BounceSeconds = 0.09f;

    [Child("Band")] private readonly Sprite band = null!;
    [Child("Bow")] private readonly Sprite bow = null!;
    [Child("Thing")] private readonly RewardIcon thing = null!;
    [Child("Sparks")] private readonly Particles sparks = null!;

    private Vector3 place, size;

    public RewardIcon Thing => thing;

    /// <summary>As it lies there, untouched.</summary>
    /// <param name="isWrapped">false for what is still to be earned</param>
    public void Show(bool isWrapped = true)
    {
        Game.Tweens.Stop(this);
        Game.Tweens.Stop(thing);
        bow.Node.Active = band.Node.Active = isWrapped;
        thing.Node.Active = true;
        Undo(0);
    }

    /// <summary>The bow comes off and the thing hops out. There it stays.</summary>
    public Tween Open()
    {
        Chime.Play("se_open_box");
        sparks.Play();
        return Game.Tweens.Add(this, OpenSeconds, done => Undo(done * OpenSeconds)).With(Ease.Even);
    }

    /// <summary>It isn't taken after all: the thing drops back, and the bow ties itself again.</summary>
    public void Tie()
    {
        Game.Tweens.Stop(this);
        Game.Tweens.Add(this, TieSeconds, done => Undo((1 - done) * OpenSeconds)).With(Ease.Even);
    }

    /// <summary>One of many that are taken at once: its thing falls to where they are counted.</summary>
    public void FallInto(Node counter)
    {
        Open();
        FlyInto(counter);
    }

    /// <summary>The thing goes where it is kept from now on.</summary>
    public void FlyInto(Node keeper)
    {
        Vector3 from = thing.Node.WorldPosition;
        Game.Tweens.Add(thing, FallSeconds, done =>
        {
            thing.Node.WorldPosition = Vector3.Lerp(from, keeper.WorldPosition, done);
            thing.Node.Scale = size * (1 - 0.6f * done);
        }).With(Ease.SineIn).After(PullsAt).Then(() =>
        {
            thing.Node.Active = false;
            Game.Tweens.Stop(keeper);
            keeper.Scale = Vector3.One;
            Game.Tweens.Scale(keeper, new(Bounce), BounceSeconds).ThereAndBack();
        });
    }

    protected override void OnCreated() => (place, size) = (thing.Node.Position, thing.Node.Scale);

    private void Undo(float seconds)
    {
        float pull = Math.Clamp((seconds - PullsAt) / PullSeconds, 0, 1);
        float hop = Ease.SineOut.Of(Math.Clamp((seconds - HopsAt) / HopSeconds, 0, 1));
        bow.Node.Scale = new(1 + 0.9f * pull, 1 - 0.7f * pull, 1);
        bow.Color = band.Color = Color.White with { A = 1 - pull };
        thing.Node.Position = place with { Y = place.Y + Hop * hop };
        thing.Node.Scale = size * (1 + Grown * hop);
    }
}
