using System.Diagnostics;
using SkiaSharp;

namespace Lanterns.Tests.Desktop;

/// <summary>The program as it is started by hand, with its real renderer and letters.</summary>
public sealed class ProgramTests : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("lanterns").FullName;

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

    /// <summary>The pictures stay in "out/tours", to be looked at.</summary>
    [Theory]
    [InlineData("first-start")]
    public void A_player_gets_through(string tour)
    {
        string root = AppContext.BaseDirectory;
        while (!File.Exists(Path.Combine(root, "Lanterns.slnx")))
        {
            root = Path.GetDirectoryName(root)!;
        }
        (int code, string output) = Play(
            File.ReadAllText(Path.Combine(root, "tests", "tours", tour + ".tour")),
            "--size", "540x960", "--language", "en", "--out", Path.Combine(root, "out", "tours", tour));

        Assert.True(code == 0, output);
    }

    public void Dispose() => Directory.Delete(folder, recursive: true);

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
        })!;
        Task<string> complaints = process.StandardError.ReadToEndAsync();
        string output = process.StandardOutput.ReadToEnd();
        process.WaitForExit();
        return (process.ExitCode, output + complaints.Result);
    }
}
