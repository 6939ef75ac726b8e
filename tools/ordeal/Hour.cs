using Lanterns.Desktop;
using Lanterns.Platform;

namespace Lanterns.Ordeal;

/// <summary>
/// Plays for an hour of game time: logs in, opens and closes every screen, goes back to the title, and starts over. After the
/// last round the game must not hold more memory or objects than after the first few.
/// </summary>
internal static class Hour
{
    private const int FirstLook = 10;

    public static int Run(int minutes)
    {
        string folder = Directory.CreateTempSubdirectory("lanterns-hour").FullName;
        string tours = Path.Combine(AppContext.BaseDirectory, "tours");
        string round = File.ReadAllText(Path.Combine(tours, "round.tour"));
        using var start = new Start(Options.Read(["--tour", "round", "--data", folder, "--language", "en"]));
        var tour = new Tour(clock => start.Game(new(1080, 1920), clock))
        {
            // Drawing also lays out text, so it belongs to the test.
            Shoot = static (game, _) => game.Stage.Draw(),
            Held = () => start.Server!.Held,
            Output = Console.Out,
        };
        tour.Steps["title"] = _ => tour.Game.World.LoadScene("KZ_TitleScene");
        start.Server!.Wait();
        tour.Run(File.ReadAllText(Path.Combine(tours, "first-start.tour")));
        // Start at noon, so that no new day begins within the hour. This day begins with its stamp.
        tour.Run("""
            clock 2024-05-10T12:00:00
            title
            until StartButton
            tap StartButton
            until LoginBonusLayer/OKButton
            tap LoginBonusLayer/OKButton
            until LoginBonusExLayer/OKButton
            tap LoginBonusExLayer/OKButton
            until CharFull
            title
            """);

        Census early = Play(FirstLook), late = Play(minutes);
        tour.Game.Dispose();
        Directory.Delete(folder, recursive: true);
        return Census.Compare(early, late) ? 0 : 1;

        Census Play(int until)
        {
            int rounds = 0;
            while (tour.Game.Clock.RealTime < until * 60)
            {
                tour.Run(round);
                rounds++;
            }
            tour.Run("until StartButton\nwait 2");
            tour.Game.Stage.Draw();
            Census census = Census.Take(tour.Game);
            Console.WriteLine($"minute {tour.Game.Clock.RealTime / 60:0}, {rounds} rounds: {census}");
            return census;
        }
    }
}
