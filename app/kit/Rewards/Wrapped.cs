namespace Lanterns.App;

/// <summary>A reward with a bow on it, which means: it is yours, take it. Nothing else in the game has a bow.</summary>
public sealed class Wrapped : Component
{
    /// <summary>Seconds after the touch at which the bow comes off and the thing hops out, and how long each step takes.</summary>
    private const float PullsAt = 0.08f, HopsAt = 0.16f, PullSeconds = 0.24f, HopSeconds = 0.2f, OpenSeconds = 0.36f, TieSeconds = 0.2f, FallSeconds = 0.35f;

    private const float Hop = 46, Grown = 0.25f;

    /// <summary>The place that it flies into jumps a little.</summary>
    private const float Bounce = 1.25f, BounceSeconds = 0.09f;

    [Child("Band")] private readonly Sprite band = null!;
    [Child("Bow")] private readonly Sprite bow = null!;
    [Child("Thing")] private readonly RewardIcon thing = null!;
    [Child("Sparks")] private readonly Particles sparks = null!;

    private Vector3 place, size;

    public RewardIcon Thing => thing;

    /// <summary>Shows it closed.</summary>
    /// <param name="isWrapped">false for a reward that isn't earned yet, which has no bow</param>
    public void Show(bool isWrapped = true)
    {
        Game.Tweens.Stop(this);
        Game.Tweens.Stop(thing);
        bow.Node.Active = band.Node.Active = isWrapped;
        thing.Node.Active = true;
        Undo(0);
    }

    /// <summary>Takes off the bow and lets the thing hop out.</summary>
    public Tween Open()
    {
        Chime.Play("se_open_box");
        sparks.Play();
        return Game.Tweens.Add(this, OpenSeconds, done => Undo(done * OpenSeconds)).With(Ease.Even);
    }

    /// <summary>Closes it again, when it couldn't be taken.</summary>
    public void Tie()
    {
        Game.Tweens.Stop(this);
        Game.Tweens.Add(this, TieSeconds, done => Undo((1 - done) * OpenSeconds)).With(Ease.Even);
    }

    /// <summary>Opens it and lets its thing fly to a counter, when many are taken at once.</summary>
    public void FallInto(Node counter)
    {
        Open();
        FlyInto(counter);
    }

    /// <summary>Lets the thing fly to where it is kept from now on.</summary>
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
