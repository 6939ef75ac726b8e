using Lanterns.Content.Places;
using static Lanterns.Content.Kit.Palette;

namespace Lanterns.Content.Painting;

/// <summary>Places side by side, each as one screen shows it.</summary>
internal sealed record PlaceWall(string Title, int Columns, PlaceRecipe[] Places)
{
    private const float Gap = 24;
    private const float Top = 180;

    public static readonly PlaceWall Tall = new("Places", 5, [.. PlaceBook.All.Where(IsTall)]);
    public static readonly PlaceWall Fields = new("Battlefields", 4, [.. PlaceBook.All.Where(place => !IsTall(place))]);

    private static bool IsTall(PlaceRecipe place) => place.Height == PlaceRecipe.ScreenHeight;

    private float Wide => (SheetParts.Width - SheetParts.Side * 2 - Gap * (Columns - 1)) / Columns;
    private float High => Places[0].Height * Wide / Layer.ScreenWidth;
    private int Rows => (Places.Length + Columns - 1) / Columns;

    public (float Width, float Height) Size => (SheetParts.Width, Top + Rows * (High + 60) + 20);

    private Box Cell(int i) => new(SheetParts.Side + i % Columns * (Wide + Gap), Top + i / Columns * (High + 60), Wide, High);

    public void Draw(Painter p)
    {
        p.SheetGround(Size.Height, Title);
        foreach (var (i, recipe) in Places.Index())
        {
            var box = Cell(i);
            p.Fill(box.Inset(-5).Rounded(21), Gold);
            using (p.Inside(box.Rounded(16)))
            using (p.At(box.X, box.Y, Wide / Layer.ScreenWidth))
            {
                recipe.Make(recipe.Height).Draw(p);
            }
            p.Label(recipe.Title, box.MidX, box.Bottom + 28);
        }
        if (Places.Length < Rows * Columns)
        {
            Apart(p, Cell(Places.Length), Places[0]);
        }
    }

    /// <summary>The free cell shows how a place comes apart: the furthest layer lies at the back.</summary>
    private static void Apart(Painter p, Box box, PlaceRecipe recipe)
    {
        var place = recipe.Make(recipe.Height);
        float step = box.Width * .4f / (place.Layers.Length - 1), scale = box.Width * .6f / Layer.ScreenWidth;
        foreach (var (i, layer) in place.Layers.Index())
        {
            var sheet = new Box(box.X + i * step, box.Y + i * step, Layer.ScreenWidth * scale, place.Height * scale);
            p.Fill(sheet.Rounded(10), DeepNight.Fade(.3f));
            using (p.Inside(sheet.Rounded(10)))
            using (p.At(sheet.X, sheet.Y, scale))
            {
                layer.DrawWrapped(p, place.Height);
            }
            p.Stroke(sheet.Rounded(10), PaleBlue, 2.5f);
        }
        p.Label("the same in its layers", box.MidX, box.Bottom + 28);
    }
}
