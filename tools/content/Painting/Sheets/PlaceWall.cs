using Lanterns.Content.Places;
using static Lanterns.Content.Kit.Palette;

namespace Lanterns.Content.Painting;

/// <summary>Places side by side, each as one screen shows it.</summary>
/// <param name="Width">of the window that shows them</param>
internal sealed record PlaceWall(string Title, int Columns, PlaceRecipe[] Places, float Width, float Height)
{
    private const float Gap = 24;
    private const float Top = 180;

    private static readonly PlaceRecipe[] All = [.. PlaceBook.All, .. FeatureArt.All.SelectMany(static room => room.Places)];
    private static readonly PlaceRecipe[] Screens = [.. All.Where(IsTall)];
    private static readonly PlaceRecipe[] Grounds = [.. All.Except(Screens)];

    public static readonly PlaceWall Tall = new("Places", 5, Screens, Layer.ScreenWidth, PlaceRecipe.ScreenHeight);
    public static readonly PlaceWall Fields = new("Battlefields", 4, Grounds, Layer.ScreenWidth, Grounds[0].Height);

    /// <summary>As seen in full screen, and in the tallest windows.</summary>
    public static readonly PlaceWall Wide = new("Full screen", 2, Screens, 2560, 1440);
    public static readonly PlaceWall WideFields = new("Full screen", 2, Grounds, 2560, 720);
    public static readonly PlaceWall Highest = new("Highest windows", 6, Screens, Layer.ScreenWidth, 2400);

    private static bool IsTall(PlaceRecipe place) => place.Height == PlaceRecipe.ScreenHeight;

    private float CellWidth => (SheetParts.Width - SheetParts.Side * 2 - Gap * (Columns - 1)) / Columns;
    private float High => Height * CellWidth / Width;
    private int Rows => (Places.Length + Columns - 1) / Columns;

    public (float Width, float Height) Size => (SheetParts.Width, Top + Rows * (High + 60) + 20);

    private Box Cell(int i) => new(SheetParts.Side + i % Columns * (CellWidth + Gap), Top + i / Columns * (High + 60), CellWidth, High);

    public void Draw(Painter p)
    {
        p.SheetGround(Size.Height, Title);
        foreach (var (i, recipe) in Places.Index())
        {
            var box = Cell(i);
            p.Fill(box.Inset(-5).Rounded(21), Gold);
            using (p.Inside(box.Rounded(16)))
            using (p.At(box.X, box.Y, CellWidth / Width))
            {
                recipe.Make(recipe.Height).Draw(p, Width, Height, CellWidth / Width);
            }
            p.Label(recipe.Title, box.MidX, box.Bottom + 28);
        }
        if (Places.Length < Rows * Columns && Width == Layer.ScreenWidth)
        {
            Apart(p, Cell(Places.Length), Places[0]);
        }
    }

    /// <summary>Uses a free cell to show a place taken apart into its layers, the furthest at the back.</summary>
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
                using SKPicture whole = layer.Record(place.Height);
                using SKImage picture = Layer.Cut(whole, new(0, 0, Layer.ScreenWidth, place.Height));
                p.Canvas.DrawImage(picture, 0, 0, new SKSamplingOptions(SKFilterMode.Linear));
            }
            p.Stroke(sheet.Rounded(10), PaleBlue, 2.5f);
        }
        p.Label("the same in its layers", box.MidX, box.Bottom + 28);
    }
}
