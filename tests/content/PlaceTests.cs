using Lanterns.Content;
using Lanterns.Content.Painting;
using Lanterns.Platform;

namespace Lanterns.Tests.Content;

public sealed class PlaceTests
{
    [Fact]
    public void A_map_lists_its_layers_and_the_stops_of_its_seven_zones()
    {
        using Bundle bundle = Bake("ZoneMap/Zone01_01Prefab");
        PlaceSheet place = PlaceSheet.Read(bundle.Read(PlaceSheet.FileName)!);

        Assert.Equal(7, place.Points!.Count);
        Assert.All(place.Points, point => Assert.InRange(point.X, 100, 980));
        Assert.All(place.Layers, layer => Assert.All(layer.Pieces.Index(), piece =>
        {
            var picture = new Texture(layer.Name, bundle.Read(layer.PictureOf(piece.Index) + ".png")!);
            Assert.Equal((piece.Item.Width, piece.Item.Height), (picture.Width, picture.Height));
        }));
        // No cloud hides where the player has to go.
        Assert.Equal("islands", place.Layers[^1].Name);
    }

    private static Bundle Bake(string path)
    {
        using var bytes = new MemoryStream();
        using (var writer = new BundleWriter(bytes))
        {
            new SceneryBook().Recipes(new("")).Single(recipe => recipe.Path == path).Make(writer);
        }
        return Bundle.Open(new MemoryStream(bytes.ToArray()));
    }
}
