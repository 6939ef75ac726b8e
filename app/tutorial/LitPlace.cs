namespace Lanterns.App;

/// <summary>
/// Night everywhere but in one place: only what lies in the light can be touched. It goes from place to place as long as somebody
/// says each frame where it shines, and day breaks by itself soon after nobody does: whatever goes wrong, nobody stays in the dark.
/// </summary>
public sealed class LitPlace : Component
{
    /// <summary>From the light's edge to that of its picture; beyond it the night is plain.</summary>
    private const float Edge = 50;

    private const float Far = 9000, Darkness = 0.74f, RimLight = 0.8f;

    private const float DuskSeconds = 0.2f, DawnSeconds = 0.3f, GlideSeconds = 0.35f, FlareSeconds = 0.15f;

    /// <summary>So long the next place may take to appear, and so soon the light leaves the last one.</summary>
    private const float Patience = 1.5f, Nothing = 0.12f;

    /// <summary>How small the light is when it opens; how far it springs beyond its size.</summary>
    private const float Smallest = 0.4f, Spring = 0.9f;

    [Child("Dark")] private readonly Node dark = null!;
    [Child("Dark/Light")] private readonly Sprite light = null!;
    [Child("Dark/Rim")] private readonly Sprite rim = null!;
    [Child("Dark/Side{0}")] private readonly TextureQuad[] sides = null!;
    [Child("Smoke")] private readonly Node smoke = null!;

    private object? subject;
    private Vector4 from, place;
    private bool opens;
    private float depth;
    private double since, lit = double.MinValue, flared = double.MinValue;

    /// <summary>A touch in the dark.</summary>
    public Action? Touched { get; set; }

    /// <param name="what">the light glides to each new one</param>
    /// <param name="target">left, bottom, right, top, in the world</param>
    public void Shine(object what, Vector4 target)
    {
        if (what != subject)
        {
            opens = subject == null || light.Size == default;
            Vector2 middle = new((target.X + target.Z) / 2, (target.Y + target.W) / 2);
            from = opens ? Vector4.Lerp(new(middle, middle.X, middle.Y), target, Smallest) : place;
            (subject, since) = (what, Game.Clock.Time);
        }
        lit = Game.Clock.Time;
        float age = Math.Min(1, (float)((lit - since) / GlideSeconds)), left = age - 1;
        place = Vector4.Lerp(from, target, opens ? 1 + (Spring + 1) * left * left * left + Spring * left * left : Ease.SineInOut.Of(age));
        Lay(place.X - Edge, place.Y - Edge, place.Z + Edge, place.W + Edge);
    }

    /// <summary>Night without a light.</summary>
    public void Darken()
    {
        lit = Game.Clock.Time;
        PutOut();
    }

    /// <summary>It was of use: the flame is gone, and day breaks.</summary>
    public void BlowOut()
    {
        if (lit > double.MinValue && depth > 0 && subject != null)
        {
            Chime.Play("MatchOut");
            smoke.Position = new(place.Z, place.Y, smoke.Z);
            smoke.Active = false;
            smoke.Active = true;
        }
        lit = double.MinValue;
    }

    protected override void OnCreated()
    {
        dark.Active = smoke.Active = false;
        Array.ForEach(sides, side => side.Get<TouchArea>()!.Clicked = Flare);
    }

    protected override void OnLateFrame()
    {
        bool isNight = Game.Clock.Time - lit < Patience;
        if (isNight && Game.Clock.Time - lit > Nothing)
        {
            PutOut();
        }
        if (isNight && depth == 0)
        {
            Chime.Play("Match");
        }
        depth = Math.Clamp(depth + (isNight ? Delta / DuskSeconds : -Delta / DawnSeconds), 0, 1);
        dark.Active = depth > 0;
        if (depth == 0)
        {
            subject = null;
        }
        Color night = Color.White with { A = Darkness * depth };
        light.Color = night;
        foreach (TextureQuad side in sides)
        {
            side.Color = side.Color with { A = night.A };
        }
        rim.Color = rim.Color with { A = (Game.Clock.Time - flared < FlareSeconds ? 1 : RimLight) * depth };
    }

    /// <summary>Nothing is lit: the next light opens where it is wanted.</summary>
    private void PutOut()
    {
        subject = null;
        Lay(0, 0, 0, 0);
    }

    private void Flare()
    {
        flared = Game.Clock.Time;
        Touched?.Invoke();
    }

    /// <summary>On whole pixels, or fine lines of day show between its parts.</summary>
    private void Lay(float left, float bottom, float right, float top)
    {
        Screen screen = Game.Screen;
        Vector2 low = Whole(new(left, bottom)), high = Whole(new(right, top)), size = high - low, middle = (low + high) / 2;
        light.Node.Position = new(middle, light.Node.Z);
        rim.Node.Position = new(middle, rim.Node.Z);
        light.Size = rim.Size = size;
        light.Enabled = rim.Enabled = size.X > 0;
        Cover(0, new(low.X - Far / 2, middle.Y), new(Far, size.Y));
        Cover(1, new(high.X + Far / 2, middle.Y), new(Far, size.Y));
        Cover(2, new(middle.X, high.Y + Far / 2), new(Far * 3, Far));
        Cover(3, new(middle.X, low.Y - Far / 2), new(Far * 3, Far));

        Vector2 Whole(Vector2 units)
        {
            Vector2 pixels = screen.ToPixels(units);
            return screen.ToUnits(new(MathF.Round(pixels.X), MathF.Round(pixels.Y)));
        }
    }

    /// <summary>Touches are kept from the light's soft edge, too.</summary>
    private void Cover(int side, Vector2 at, Vector2 size)
    {
        sides[side].Node.Position = new(at, sides[side].Node.Z);
        sides[side].Size = size;
        sides[side].Get<TouchArea>()!.Size = size + new Vector2(Edge * 2);
    }
}
