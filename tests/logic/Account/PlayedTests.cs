using System.Text.Json;
using Lanterns.Tests.Server;

namespace Lanterns.Tests.Logic;

public class PlayedTests
{
    /// <summary>These members may differ: they name the version that wrote the file.</summary>
    private static readonly string[] Versions = ["/saveVersion", "/clientVersion"];

    [Fact]
    public void A_device_goes_on_from_the_files_of_an_earlier_game()
    {
        using var device = new Device();
        string settings = Path.Combine(Kept.Folder, "..", "..", "content", "settings.json");
        device.Folders.Shipped.Write("settings.json", File.ReadAllText(settings));
        foreach (string file in new[] { KZ_GlobalData.FILENAME, KZ_GlobalData.BASE_DATA_FILENAME })
        {
            device.Folders.Saved.Write(file, File.ReadAllText(Kept.Folder + file));
        }

        KZ_GlobalData data = device.Start();
        JsonElement was = Read();
        Assert.True(data.loaded);
        Assert.Equal((100001, "Ann"), (data.playerData.UID, data.playerData.playerName));
        data.Save();
        Assert.DoesNotContain(Kept.Losses(was, Read()), static loss => !Versions.Any(loss.StartsWith));

        JsonElement Read() =>
            JsonElement.Parse(KZ_Protect.Decrypt(device.Folders.Saved.ReadText(KZ_GlobalData.FILENAME)!, data.debug3, data.debug4));
    }
}
