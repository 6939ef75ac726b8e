using Lanterns.Content;
using Lanterns.Content.Painting;
using Lanterns.Platform;
using SkiaSharp;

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

    /// <summary>Otherwise the light of its lanterns ends in a straight line.</summary>
    [Theory]
    [InlineData("World_01")]
    [InlineData("World_02")]
    [InlineData("Isle_00_000")]
    [InlineData("Isle_01_002")]
    [InlineData("Isle_01_003")]
    public void An_island_with_all_its_light_fits_into_its_picture(string name)
    {
        using Bundle bundle = Bake("BattleUI/" + name);
        using SKBitmap picture = SKBitmap.Decode(bundle.Read("main.png")!);
        int right = picture.Width - 1, bottom = picture.Height - 1;
        Assert.All(Enumerable.Range(0, picture.Height), y => Assert.Equal((0, 0), (picture.GetPixel(0, y).Alpha, picture.GetPixel(right, y).Alpha)));
        Assert.All(Enumerable.Range(0, picture.Width), x => Assert.Equal((0, 0), (picture.GetPixel(x, 0).Alpha, picture.GetPixel(x, bottom).Alpha)));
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
