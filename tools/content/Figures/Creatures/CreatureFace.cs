namespace Lanterns.Content.Figures;

/// <summary>Eyes and mouths of creatures. The eyes have the same highlights as people's, but simpler lids.</summary>
public sealed class CreatureFace(Ink ink)
{
    private static readonly SKColor White = SKColor.Parse("#FFFDFA"), Dark = SKColor.Parse("#2A1830");
    private static readonly SKColor Blood = SKColor.Parse("#FF6F6F");
    private static readonly SKColor MouthRed = SKColor.Parse("#7E2A3C"), Tongue = SKColor.Parse("#F0837F");
    private static readonly SKColor Lips = SKColor.Parse("#4A2036");

    private int eyes;

    /// <summary>The mood of the face being painted. Setting it starts a new face, whose far eye must come first.</summary>
    public Mood Mood
    {
        get;
        set
        {
            field = value;
            eyes = 0;
        }
    }

    /// <summary>A friendly eye without any white. Sizes are half the width and half the height.</summary>
    public void Eye(float x, float y, float width, float height, Tones iris) =>
        Eye(x, y, width, height, iris, Shape.Oval(0, 0, width, height));

    /// <summary>A tired eye: the lid hangs over its upper half.</summary>
    public void SleepyEye(float x, float y, float width, float height, Tones iris)
    {
        SKPath lid = Shape.Box(-width * 1.5f, -height * 1.5f, width * 1.5f, -height * .15f, 0);
        Eye(x, y, width, height, iris, Shape.Oval(0, 0, width, height).Without(lid));
        Lid(
            x, y, height,
            new Curve(new(-width * 1.2f, -height * .08f), new(0, -height * .22f), new(width * 1.2f, -height * .06f)));
    }

    /// <summary>An angry eye: the lid falls towards the nose. Side is -1 for the far eye.</summary>
    public void AngryEye(float x, float y, float width, float height, Tones iris, int side, bool white = false)
    {
        float nose = -side * width * 1.5f;
        SKPath lid = Shape.Polygon([
            new(nose, -height * 1.6f), new(-nose, -height * 1.6f), new(-nose, -height * .98f), new(nose * .94f, -height * .1f)]);
        Eye(x, y, width, height, iris, Shape.Oval(0, 0, width, height).Without(lid), white);
        Lid(x, y, height, new Curve(new(nose * .83f, height * .02f), new(0, -height * .55f), new(-nose * .8f, -height * .98f)));
    }

    public void Blush(float x, float y, float radius) => ink.Glow(x, y, radius, Blood, .45f);

    public void Smile(float x, float y, float width, SKColor colour) => ink.At(x, y, 0, width / 10, width / 10, () =>
        ink.Crease("-10,-2 -4,3.5 2,3 10,-3", 5, colour, fromEdge: true));

    /// <summary>An open mouth full of pointed teeth. Sizes are half the width and the height.</summary>
    public void Grin(float x, float y, float width, float height, int teeth)
    {
        var size = new Vector2(width, height);
        SKPath mouth = Shape.Closed([.. Knot.Parse("-1,-.3! -.3,.06 .4,0 1,-.45! .66,.62 -.1,1 -.72,.5")
            .Select(knot => knot with { At = knot.At * size + new Vector2(x, y) })]);
        ink.Flat(mouth, MouthRed);
        ink.Inside(mouth, () =>
        {
            ink.Spot(x, y + height * .92f, width * .55f, height * .45f, Tongue);
            for (int i = 0; i < teeth; i++)
            {
                float at = x + width * .85f * ((i + .5f) / teeth * 2 - 1), half = width * .8f / teeth;
                ink.Flat(
                    Shape.Polygon(
                        [new(at - half, y - height * .6f), new(at + half, y - height * .6f), new(at, y + height * .36f)]),
                    SKColors.White);
            }
        });
        ink.Stroke(mouth, 4, Lips);
    }

    private void Lid(float x, float y, float height, Curve line)
    {
        if (Mood is Mood.Own or Mood.Fierce or Mood.Speaking)
        {
            ink.At(x, y, () => ink.Crease(line, 6 + height * .1f, Dark, fromEdge: true));
        }
    }

    private void Eye(float x, float y, float width, float height, Tones iris, SKPath opening, bool white = false) =>
        ink.At(x, y, () =>
    {
        SKColor lash = iris.Line.Mix(Dark, .6f);
        if (Mood is not (Mood.Own or Mood.Fierce or Mood.Speaking))
        {
            Closed(width, height, iris, lash, far: eyes++ % 2 == 0);
            return;
        }
        float inner = white ? .74f : 1;
        ink.Flat(opening, White);
        ink.Inside(opening, () => Iris(width * inner, height * (inner + .04f), iris, lash));
        ink.Stroke(opening, 3.4f, lash);
    });

    private void Iris(float width, float height, Tones iris, SKColor lash)
    {
        using (SKShader down = SKShader.CreateLinearGradient(
            new(0, -height), new(0, height), [lash, iris.Deep.Mix(lash, .4f), iris.Base, iris.Light], [0, .42f, .78f, 1],
            SKShaderTileMode.Clamp))
        using (SKPaint paint = Ink.Paint(iris.Base))
        {
            paint.Shader = down;
            ink.Canvas.DrawOval(0, 0, width, height, paint);
        }
        float facing = ink.Facing;
        ink.Spot(-width * .08f, -height * .04f, width * .42f, height * .5f, lash);
        ink.Spot(-facing * width * .36f, -height * .34f, width * .36f, height * .28f, SKColors.White);
        ink.Spot(facing * width * .36f, height * .46f, width * .18f, height * .14f, SKColors.White.Fade(.92f));
    }

    /// <summary>
    /// A closed eye: squeezed when hurt, arched when happy, else shut. Its light edge makes it visible on dark fur.
    /// </summary>
    private void Closed(float width, float height, Tones iris, SKColor lash, bool far)
    {
        float nose = far ? width : -width, bow = Mood == Mood.Joy ? -height * .55f : height * .4f;
        Curve[] lines = Mood == Mood.Hurt
            ? [
                new(new(-nose, -height * .5f), new(nose * .7f, 0)),
                new(new(-nose, height * .5f), new(nose * .7f, 0)),
            ]
            : [new(new(-width, 0), new(0, bow), new(width, 0))];
        float thickness = 5 + width * .1f;
        foreach (Curve line in lines)
        {
            ink.Cord(line, thickness + 5, iris.Light);
        }
        foreach (Curve line in lines)
        {
            ink.Cord(line, thickness, lash);
        }
    }
}
