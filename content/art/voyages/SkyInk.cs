using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;

namespace Lanterns.Content.Voyages;

/// <summary>Gold ink on night-blue paper, for things on the chart that the player hasn't visited yet.</summary>
internal static class SkyInk
{
    public static readonly SKColor Gold = Rgb(0xF2D69A), Paper = Rgb(0x202A6C);

    /// <summary>
    /// Until the result is disposed, everything is drawn in gold: dark lines stay, and colours nearly disappear.
    /// </summary>
    public static IDisposable Inked(this Painter p, Box room, float strength = 1) => new Ink(p, room, strength);

    private sealed class Ink(Painter p, Box room, float strength) : IDisposable
    {
        private readonly SKAutoCanvasRestore layer = Begin(p, room, strength);

        private static SKAutoCanvasRestore Begin(Painter p, Box room, float strength)
        {
            var restore = new SKAutoCanvasRestore(p.Canvas, doSave: false);
            using var lines = SKColorFilter.CreateColorMatrix(
            [
                0, 0, 0, 0, Gold.Red / 255f,
                0, 0, 0, 0, Gold.Green / 255f,
                0, 0, 0, 0, Gold.Blue / 255f,
                -.48f * strength, -.86f * strength, -.2f * strength, 1.24f * strength, 0,
            ]);
            using var paint = new SKPaint { ColorFilter = lines };
            p.Canvas.SaveLayer(room, paint);
            return restore;
        }

        public void Dispose() => layer.Dispose();
    }

    /// <summary>Draws something as a golden line drawing, with a golden outline, filled with the colour of the chart.</summary>
    public static void InkDrawing(this Painter p, Box room, Action draw)
    {
        Flat(p, room, draw, Gold, 2.6f);
        Flat(p, room, draw, Paper, 0);
        using (p.Inked(room, 1.05f))
        {
            draw();
        }
    }

    /// <summary>Draws a silhouette in one colour with hard edges; glows are left out.</summary>
    private static void Flat(Painter p, Box room, Action draw, SKColor colour, float wider)
    {
        using var hard = SKColorFilter.CreateColorMatrix(
        [
            0, 0, 0, 0, colour.Red / 255f,
            0, 0, 0, 0, colour.Green / 255f,
            0, 0, 0, 0, colour.Blue / 255f,
            0, 0, 0, 3.4f, -1.9f,
        ]);
        using SKImageFilter flat = SKImageFilter.CreateColorFilter(hard);
        using SKImageFilter? wide = wider > 0 ? SKImageFilter.CreateDilate(wider, wider, flat) : null;
        using var paint = new SKPaint { ImageFilter = wide ?? flat };
        using var restore = new SKAutoCanvasRestore(p.Canvas, doSave: false);
        p.Canvas.SaveLayer(room, paint);
        draw();
    }
}
