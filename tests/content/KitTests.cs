using Lanterns.Content;
using Lanterns.Content.Painting;
using Lanterns.Platform;

namespace Lanterns.Tests.Content;

public sealed class KitTests
{
    private static readonly SpriteSheet Kit = Bake("Kit/KitSpriteCollection");

    [Fact]
    public void CornersOfStretchedPartsFitIntoThem()
    {
        Assert.All(Kit.Sprites, sprite =>
        {
            (int[] border, int[] margin) = (sprite.Value.Border ?? new int[4], sprite.Value.Margin ?? new int[4]);
            Assert.True(border[0] + border[2] < sprite.Value.W && border[1] + border[3] < sprite.Value.H);
            Assert.True(sprite.Value.Border == null || border.Zip(margin).All(side => side.First >= side.Second));
        });
    }

    [Theory]
    [InlineData("panel", 180, 200)]
    [InlineData("button-teal-pressed", 120, 112)]
    [InlineData("round-back", 104, 104)]
    public void ShadowsDontCountAsSize(string name, float width, float height)
    {
        SpriteCut cut = Kit.Sprites[name];
        int[] margin = cut.Margin!;
        Assert.Equal(width, (cut.W - margin[0] - margin[2]) / Kit.Scale);
        Assert.Equal(height, (cut.H - margin[1] - margin[3]) / Kit.Scale);
    }

    private static SpriteSheet Bake(string path)
    {
        using var bytes = new MemoryStream();
        using (var writer = new BundleWriter(bytes))
        {
            new KitBook().Recipes(new("")).Single(recipe => recipe.Path == path).Make(writer);
        }
        using Bundle bundle = Bundle.Open(new MemoryStream(bytes.ToArray()));
        return SpriteSheet.Read(bundle.Read("sprites.json")!);
    }
}
