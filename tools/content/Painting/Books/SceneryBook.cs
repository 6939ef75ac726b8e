using Lanterns.Content.Places;
using Lanterns.Platform;

namespace Lanterns.Content.Painting;

/// <summary>Backgrounds: each in layers, those that are asked for as one picture also flat.</summary>
public sealed class SceneryBook : Cookbook
{
    public override IReadOnlyList<string> Sources =>
        ["tools/content/Painting", "content/art/kit", "content/art/icons", "content/art/places", "content/art/lanterns"];

    public override IEnumerable<Recipe> Recipes(Larder larder) =>
    [
        .. PlaceBook.All.Select(place => new Recipe(place.Name, "", bundle => Bake(place, bundle)) { Ships = place.Ships }),
        .. PictureBook.All.Select(picture => new Recipe(picture.Name, "", picture.Bake) { Ships = picture.Ships }),
    ];

    private static void Bake(PlaceRecipe recipe, BundleWriter bundle)
    {
        Place place = recipe.Make(recipe.Height);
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
        if (recipe.Flat)
        {
            using SKImage flat = Picture.Draw(Layer.ScreenWidth, place.Height, place.Draw);
            bundle.Picture(flat);
        }
    }
}
