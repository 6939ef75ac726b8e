namespace Lanterns.Content.Figures;

public static class CreaturesSheet
{
    private const int SmallRows = 3;
    private const float Margin = 14, Gap = 10, CellHeight = 250, BossHeight = 420;
    public const int Width = 2000, Height = (int)(2 * Margin + SmallRows * (CellHeight + Gap) + BossHeight);

    public static void Paint(SKCanvas canvas)
    {
        canvas.Clear(Captions.Paper);
        Species[] small = [.. Bestiary.All.Where(species => !species.IsBoss)];
        float y = Margin;
        foreach (Species[] row in small.Chunk((small.Length + SmallRows - 1) / SmallRows))
        {
            Row(canvas, row, y, CellHeight);
            y += CellHeight + Gap;
        }
        Row(canvas, [.. Bestiary.All.Where(species => species.IsBoss)], y, BossHeight);
    }

    private static void Row(SKCanvas canvas, Species[] row, float y, float height)
    {
        float width = (Width - 2 * Margin + Gap) / row.Length;
        for (int i = 0; i < row.Length; i++)
        {
            Cell(canvas, row[i], Margin + i * width, y, width - Gap, height);
        }
    }

    private static void Cell(SKCanvas canvas, Species species, float x, float y, float width, float height)
    {
        var ink = new Ink(canvas);
        Tones element = species.Element.Tones();
        SKPath box = Shape.Box(x, y, x + width, y + height, 20);
        ink.Inside(box, () => ink.At(x, y, () =>
        {
            Background(ink, species, width, height);
            float ground = height - (species.IsBoss ? 58 : 44);
            SKRect room = Extent.Of(small => species.Create(small).Puppet.Paint(small, new()));
            float scale = Math.Min((width - 14) / room.Width, (ground - 16) / -room.Top);
            var pen = new Ink(canvas, Species.Pen);
            pen.At(width / 2 - room.MidX * scale, ground, 0, scale, scale, () => species.Create(pen).Puppet.Paint(pen, new()));
            ink.Write(species.Title, width / 2, height - 15, species.IsBoss ? 26 : 19, SKColors.White, element.Line);
        }));
        ink.Stroke(box, species.IsBoss ? 8 : 5, species.IsBoss ? Materials.Gold.Base : element.Base);
    }

    private static void Background(Ink ink, Species species, float width, float height)
    {
        Tones element = species.Element.Tones();
        SKColor White(SKColor colour, float share) => colour.Mix(SKColors.White, share);
        var middle = new Vector2(width * .48f, height * .42f);
        using SKShader light = species.IsBoss
            ? Gradient.Radial(middle, height * .9f, White(element.Light, .45f), White(element.Base, .25f), element.Deep)
            : Gradient.Radial(
                middle, height * .9f, White(element.Light, .75f), White(element.Light, .45f), White(element.Base, .45f));
        using SKPaint paint = Ink.Paint(element.Base);
        paint.Shader = light;
        ink.Canvas.DrawPaint(paint);
        for (int ray = 0; species.IsBoss && ray < 16; ray++)
        {
            Vector2 from = Angle.Towards(ray * 22.5f) * 900, to = Angle.Towards(ray * 22.5f + 10) * 900;
            ink.Flat(Shape.Polygon([middle, middle + from, middle + to]), SKColors.White.Fade(.15f));
        }
    }
}
