using System.IO.Compression;
using Lanterns.Desktop;
using Lanterns.Desktop.Sound;
using Lanterns.Platform;

namespace Lanterns.Tests.Desktop;

public class MusicTests
{
    [Fact]
    public void Music_is_opened_beside_the_game_and_a_damaged_piece_says_so()
    {
        using ZipArchive bundle = ZipFile.OpenRead(Path.Combine(Start.RootFolder(), "baked", "bundles", "BGM", "Hangar.kzb"));
        using var bytes = new MemoryStream();
        bundle.GetEntry("Hangar.ogg")!.Open().CopyTo(bytes);
        using (var music = new LongSound(new("Hangar", bytes.ToArray(), 60), loops: true))
        {
            Assert.NotEmpty(Wait(music)!);
            Assert.Equal((32000, 2), (music.Rate, music.Channels));
        }

        using var damaged = new LongSound(new("Hangar", bytes.ToArray()[..3000], 60), loops: true);
        Assert.ThrowsAny<Exception>(() => Wait(damaged));
    }

    private static byte[]? Wait(LongSound music)
    {
        byte[]? piece = null;
        SpinWait.SpinUntil(() => (piece = music.Next()) != null || music.IsOver);
        return piece ?? music.Next();
    }
}
