using Lanterns.Platform;

namespace Lanterns.Content.Painting;

/// <summary>A place for a certain height: screens are 1440 to 1920 high, battlefields end at the panel below them.</summary>
/// <param name="Name">folder and file name as the game asks for it</param>
internal sealed record PlaceRecipe(string Name, string Title, Func<float, Place> Make, float Height = PlaceRecipe.ScreenHeight)
{
    public const float ScreenHeight = 1920;

    /// <summary>Also shipped with the program.</summary>
    public bool Ships { get; init; }

    /// <summary>Also baked as one flat picture, for code that only needs that.</summary>
    public bool Flat { get; init; }

    public Recipe Recipe => new(Name, "", Bake) { Ships = Ships };

    private void Bake(BundleWriter bundle)
    {
        Place place = Make(Height);
        var layers = new List<PlaceLayer>();
        foreach (Layer layer in place.Layers)
        {
            using SKPicture whole = layer.Record(place.Height);
            var pieces = new List<PlacePiece>();
            foreach (Box part in place.Pieces)
            {
                using SKImage full = Layer.Cut(whole, part);
                SKRectI used = Picture.Used(full);
                if (!used.IsEmpty)
                {
                    using SKImage picture = full.Subset(used);
                    bundle.Picture($"{layer.Name}-{pieces.Count}", picture);
                    pieces.Add(new(part.X + used.Left, part.Y + used.Top, used.Width, used.Height));
                }
            }
            layers.Add(new(layer.Name, pieces, Layer.FullWidth, layer.Drift, layer.Depth, layer.Bob, layer.InFront, layer.Stay));
        }
        bundle.Add(PlaceSheet.FileName, new PlaceSheet(place.Height, layers,
            place.Points.Count == 0 ? null : [.. place.Points.Select(at => new System.Numerics.Vector2(at.X, at.Y))]).Write());
        if (Flat)
        {
            using SKImage flat = Picture.Draw(Layer.ScreenWidth, place.Height, place.Draw);
            bundle.Picture(flat);
        }
    }
}
