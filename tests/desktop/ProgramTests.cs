using System.Diagnostics;
using System.IO.Compression;
using Lanterns.Desktop;
using SkiaSharp;

namespace Lanterns.Tests.Desktop;

/// <summary>Starts the real program, with its renderer and fonts.</summary>
public sealed class ProgramTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("lanterns").FullName;

    /// <summary>The time at which tours begin: what a player sees depends on the day.</summary>
    private const string Noon = "2024-05-10T12:00:00";

    /// <summary>The project's root folder.</summary>
    internal static string Root { get; } = Start.RootFolder();

    [Fact]
    public void A_tour_takes_pictures_without_a_screen()
    {
        (int code, string output) = Play("until Workbench\nshot first", "--layout", "Workbench", "--size", "540x960");

        Assert.True(code == 0, output);
        using SKBitmap picture = SKBitmap.Decode(Path.Combine(folder, "first.png"));
        Assert.Equal((540, 960), (picture.Width, picture.Height));
        Assert.True(picture.Pixels.Distinct().Count() > 100, "The picture is all but empty.");
    }

    [Fact]
    public void A_tour_that_fails_ends_the_program_with_its_line()
    {
        (int code, string output) = Play("until Workbench\n\nexpect Workbench Nonsense", "--layout", "Workbench");

        Assert.Equal(1, code);
        Assert.Contains("line 3: expect Workbench Nonsense", output);
    }

    /// <summary>
    /// The first tour is a new player's whole first evening. The pictures stay in "out/tours" for a look at them.
    /// </summary>
    [Theory]
    [InlineData("first-start+quest", "--seed", "3")]
    [InlineData("bad-day")]
    [InlineData("voyage", "--screen", "Airship", "--account", "hangar")]
    [InlineData("battle", "--battle", "10111", "--seed", "3")]
    [InlineData("deck", "--battle", "10221", "--account", "deck", "--seed", "3")]
    [InlineData("defeat", "--battle", "10236", "--account", "outmatched", "--seed", "3")]
    [InlineData("shipfight", "--shipfight", "7", "--account", "voyager")]
    [InlineData("feast", "--account", "hunter", "--seed", "3")]
    [InlineData("hunt", "--battle", "10111", "--account", "seeker", "--seed", "3")]
    public void A_player_gets_through(string tour, params string[] options)
    {
        // Achievements depend on the weekday. On Thursdays, the first quest completes two, whose window would be in the way.
        const string Wednesday = "clock 2026-12-23T12:00:00\n";
        (int code, string output) = Play(
            Wednesday + string.Concat(tour.Split('+').Select(static one =>
                File.ReadAllText(Path.Combine(Root, "tests", "tours", one + ".tour")))),
            ["--clock", Noon, "--size", "540x960", "--language", "en", "--out", Path.Combine(Root, "out", "tours", tour), .. options]);

        Assert.True(code == 0, output);
    }

    [Fact]
    public void A_broken_picture_costs_that_picture_and_one_line()
    {
        // A valid header with the size, but no pixels. Downloaded files take precedence over the program's own.
        byte[] broken = [0x89, .. "PNG\r\n\u001a\n\0\0\0\rIHDR"u8, 0, 0, 0, 64, 0, 0, 0, 64, 8, 6, 0, 0, 0];
        Directory.CreateDirectory(Path.Combine(folder, "data", "Kit"));
        using (ZipArchive bundle = ZipFile.Open(Path.Combine(folder, "data", "Kit", "KitSpriteCollection.kzb"), ZipArchiveMode.Create))
        {
            bundle.CreateEntry("5.x.x");
            Write(bundle, "sprites.json", """{"scale":1,"sprites":{"panel":{"x":0,"y":0,"w":64,"h":64}}}"""u8);
            Write(bundle, "sprites.png", broken);
        }

        (int code, string output) = Play("until Workbench\nshot first\nshot second", "--layout", "Workbench");

        Assert.True(code == 0, output);
        Assert.Single(output.Split('\n'), line => line.StartsWith("Error: Picture Kit/KitSpriteCollection"));
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

    private static void Write(ZipArchive bundle, string name, ReadOnlySpan<byte> bytes)
    {
        using Stream stream = bundle.CreateEntry(name).Open();
        stream.Write(bytes);
    }

    private (int Code, string Output) Play(string tour, params string[] options)
    {
        string file = Path.Combine(folder, "tour.txt");
        File.WriteAllText(file, tour);
        string program = Path.Combine(AppContext.BaseDirectory, "Lanterns.Desktop.dll");
        using Process process = Process.Start(new ProcessStartInfo(
            "dotnet", [program, "--tour", file, "--out", folder, "--data", Path.Combine(folder, "data"), .. options])
        {
            RedirectStandardError = true,
            RedirectStandardOutput = true,
            // As on machines behind a proxy, which can't reach the game's own server.
            Environment = { ["http_proxy"] = "http://127.0.0.1:9" },
        })!;
        Task<string> complaints = process.StandardError.ReadToEndAsync();
        string output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return (process.ExitCode, output + complaints.Result);
    }
}
