using Lanterns.Content.Figures;
using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using Painter = Lanterns.Content.Painting.Painter;

namespace Lanterns.Content.Posters;

/// <summary>How something on a poster was moved by hand, relative to its usual place, in the poster's units.</summary>
internal sealed class Placed
{
    public float X { get; set; }
    public float Y { get; set; }
    public float Scale { get; set; } = 1;

    /// <summary>In degrees.</summary>
    public float Angle { get; set; }

    public bool IsMirrored { get; set; }
}

/// <summary>All changes that were made to a poster by hand.</summary>
internal sealed class Arrangement
{
    public const float StoneSize = 400;

    /// <summary>The middle of a person in their full picture.</summary>
    private const float MiddleX = 384, MiddleY = 560;

    public Placed Person { get; } = new();

    public Placed Logo { get; } = new() { Scale = .25f };

    /// <summary>Cubes on top of everything else.</summary>
    public List<Placed> Stones { get; } = [];

    /// <param name="behind">paints something between the place and the person; null leaves out the place, too</param>
    public void Paint(Painter p, Figure figure, Action? behind)
    {
        if (figure is not PersonFigure person)
        {
            behind?.Invoke();
            using SKImage alone = figure.Full();
            Place(p, () => p.Canvas.DrawImage(alone, MiddleX - (alone.Width / 2), 0, new SKSamplingOptions(SKCubicResampler.Mitchell)));
            return;
        }
        new FullPicture(person.Look).PaintInPlace(p.Canvas, behind, behind != null, paint => Place(p, paint));
    }

    public void PaintStones(Painter p, float middleX, float middleY)
    {
        foreach (Placed stone in Stones)
        {
            using (p.At(middleX + stone.X, middleY + stone.Y, stone.Scale, stone.Angle, stone.IsMirrored))
            {
                p.Icon("cube-gold", 0, 0, StoneSize);
            }
        }
    }

    private void Place(Painter p, Action paint)
    {
        using (p.At(MiddleX + Person.X, MiddleY + Person.Y, Person.Scale, Person.Angle, Person.IsMirrored))
        {
            p.Canvas.Translate(-MiddleX, -MiddleY);
            paint();
        }
    }
}
