using Lanterns.Platform;

namespace Lanterns.Tests.App;

public class RoomArtTests
{
    /// <summary>A single sprite of another screen would make every start wait for all of that screen's art.</summary>
    [Fact]
    public void Home_opens_without_the_art_of_any_room()
    {
        using Port port = Port.At(HomeTarget.Home);
        var read = new List<string>();
        port.Game.Assets.TextureRead = texture => read.Add(texture.Name);
        string[] collections = [.. port.Game.Assets.Text(PartIndex.Path)!.Split('\n', StringSplitOptions.RemoveEmptyEntries)
            .Select(static line => line.Split(' ')[1]).Distinct()];

        Assert.Contains("Kit/FightSpriteCollection", collections);
        Assert.All(collections, collection => port.Game.Assets.Sprites(collection));
        Assert.Equal(collections, read);
    }
}
