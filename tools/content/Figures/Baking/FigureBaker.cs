using Lanterns.Platform;

namespace Lanterns.Content.Figures;

/// <summary>Paints every part of a fighter once, and records how the clips move them.</summary>
public sealed class FigureBaker
{
    private const int FrameRate = 20;

    /// <summary>Pixels per unit of the screen.</summary>
    private const float Sharpness = 1.5f;

    /// <summary>Room for the largest part, in the drawing's units: to both sides, above and below the ground.</summary>
    private const int Side = 700, Above = 1000, Below = 260;

    /// <summary>A face may grow beyond its usual box: a shouting mouth, raised brows.</summary>
    private const int FaceMargin = 20;

    /// <summary>Transparent pixels around a part, so that its edge stays smooth when it turns.</summary>
    private const int ClearMargin = 2;

    private readonly Figure figure;
    private readonly Ink ink;
    private readonly IActor actor;
    private readonly float scale;
    private readonly List<(Part Part, Vector2 Pivot, int Pictures)> painted = [];
    private readonly List<Sprite> sprites = [];

    public FigureBaker(Figure figure)
    {
        this.figure = figure;
        using SKSurface scratch = SKSurface.Create(new SKImageInfo(1, 1));
        ink = new Ink(scratch.Canvas, figure.Pen);
        actor = figure.Actor(ink);
        scale = figure.SizeInBattle * Sharpness;
    }

    public (FigureSheet Sheet, SKImage Picture) Bake()
    {
        using var bitmap = new SKBitmap(
            (int)(2 * Side * scale), (int)((Above + Below) * scale), SKColorType.Bgra8888, SKAlphaType.Premul);
        foreach (Part part in actor.Puppet.Parts.Where(part => part.Paint != null))
        {
            Paint(part, bitmap);
        }
        (SKImage picture, SpriteSheet cuts) = SpritePacker.Pack(sprites, 1);
        sprites.ForEach(sprite => sprite.Picture.Dispose());
        FigurePart[] parts = [.. painted.Select(one => new FigurePart(
            one.Part.Name, Round(one.Pivot.X), Round(one.Pivot.Y),
            [.. Enumerable.Range(0, one.Pictures).Select(mood => cuts.Sprites[NameOf(one.Part, mood)])
                .Select(cut => new FigurePicture(cut.X, cut.Y, cut.W, cut.H))]))];
        var tracks = new FigureTracks(actor.Puppet, [.. painted.Select(one => one.Part)], figure.SizeInBattle, FrameRate);
        string side = figure.IsEnemy ? "left" : "right";
        FigureClip[] clips = [.. actor.Clips.Select(tracks.Of)];
        return (new(Sharpness, Height(parts, clips[0]), side, FrameRate, parts, clips), picture);
    }

    /// <summary>Some parts stay empty: not everyone wears everything.</summary>
    private void Paint(Part part, SKBitmap bitmap)
    {
        Paint(part, Mood.Own, bitmap);
        using SKPixmap pixels = bitmap.PeekPixels();
        SKRectI box = PixelBox.Of(pixels, 0);
        if (box.IsEmpty)
        {
            return;
        }
        int moods = part.HasMoods ? (int)Mood.Speaking : 1;
        int margin = ClearMargin + (part.HasMoods ? (int)(FaceMargin * scale) : 0);
        box = SKRectI.Intersect(SKRectI.Inflate(box, margin, margin), bitmap.Info.Rect);
        for (int mood = 0; mood < moods; mood++)
        {
            if (mood > 0)
            {
                Paint(part, (Mood)mood, bitmap);
            }
            using var cut = new SKBitmap();
            bitmap.ExtractSubset(cut, box);
            sprites.Add(new(NameOf(part, mood), SKImage.FromBitmap(cut)));
        }
        var pivot = new Vector2(Side - part.Pivot.X, Above + part.Pivot.Y);
        painted.Add((part, pivot * scale - new Vector2(box.Left, box.Top), moods));
    }

    /// <summary>Drawings look to the left, the game's figures to the right.</summary>
    private void Paint(Part part, Mood mood, SKBitmap bitmap)
    {
        using var canvas = new SKCanvas(bitmap);
        canvas.Clear(SKColors.Transparent);
        canvas.Scale(-scale, scale);
        canvas.Translate(-Side, Above);
        ink.Canvas = canvas;
        if (figure.IsEnemy)
        {
            // The game mirrors enemies, so their light has to come from the upper right here.
            ink.Sun.Hold(canvas.TotalMatrix);
        }
        part.Paint?.Invoke(mood);
        ink.Sun.Release();
    }

    /// <summary>The height of head and body when standing still. Hats, hair and wings don't count.</summary>
    private static float Height(FigurePart[] parts, FigureClip stand)
    {
        string[] solid = ["head", "body", "fringe", "headwear", "torso"];
        float top = 0;
        for (int i = 0; i < parts.Length; i++)
        {
            if (solid.Contains(parts[i].Name))
            {
                top = Math.Min(top, stand.Tracks[i][1][0] - parts[i].PivotY / Sharpness * stand.Tracks[i][5][0]);
            }
        }
        return Round(-top);
    }

    private static string NameOf(Part part, int mood) => $"{part.Name} {mood}";

    private static float Round(float number) => MathF.Round(number, 2);
}
