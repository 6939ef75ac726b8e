using System.IO.Compression;
using Lanterns.Platform;

namespace Lanterns.Tests.Platform;

public class AssetTests
{
    [Fact]
    public void What_was_downloaded_goes_first_and_a_new_download_is_read_anew()
    {
        using var test = new TestGame();
        Put(test.Game.Folders.BuiltIn, "Other/Note", "main.txt", "built in");
        Assert.Equal("built in", test.Game.Assets.Text("Other/Note"));
        Put(test.Game.Folders.Saved, "Other/Note", "main.txt", "downloaded");
        Assert.Equal("downloaded", test.Game.Assets.Text("Other/Note"));
        Assert.Equal("built in", test.Game.Assets.BuiltIn.Text("Other/Note"));
        Put(test.Game.Folders.Saved, "Other/Note", "main.txt", "newer");
        File.SetLastWriteTimeUtc(test.Game.Folders.Saved.PathOf("Other/Note.kzb")!, DateTime.UtcNow.AddMinutes(1));
        Assert.Equal("newer", test.Game.Assets.Text("Other/Note"));
        Assert.Null(test.Game.Assets.Text("Other/../../secret"));
    }

    [Theory]
    [InlineData("Broken", "no bundle")]
    [InlineData("Odd", "no PNG")]
    public void A_broken_file_costs_itself_and_a_line_that_names_it(string path, string reason)
    {
        using var test = new TestGame();
        test.Write("Broken.kzb", "no bundle at all");
        Put(test.Game.Folders.BuiltIn, "Odd", "main.png", reason);

        Assert.Null(test.Game.Assets.Texture(path));
        Assert.Null(test.Game.Assets.Texture(path));
        Assert.Single(test.Game.Log.Lines, line => line.Contains($"{path}.kzb"));
    }

    private static void Put(Folder folder, string path, string name, string text)
    {
        using var bytes = new MemoryStream();
        using (var zip = new ZipArchive(bytes, ZipArchiveMode.Create, leaveOpen: true))
        {
            zip.CreateEntry(Bundle.FormatMark);
            using var writer = new StreamWriter(zip.CreateEntry(name).Open());
            writer.Write(text);
        }
        folder.Write(path + Bundle.Extension, bytes.ToArray());
    }
}
