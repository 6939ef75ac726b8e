using System.Globalization;
using Lanterns.Server;

namespace Lanterns.Desktop.Tours;

/// <summary>Runs the whole program by the steps of a file, as fast as it can.</summary>
internal static class TourProgram
{
    /// <returns>the program's exit code</returns>
    public static int Run(Options options)
    {
        try
        {
            string? text = options.Tour == Options.Typed ? null : File.ReadAllText(options.Tour!);
            bool takesPictures = text == null || TourLine.Read(text).Any(static line => line.Name == "shot");
            using VirtualScreen? screen = takesPictures ? VirtualScreen.StartIfNeeded() : null;
            using var start = new Start(options);
            using Darkroom? darkroom = takesPictures ? new(start.Log) : null;
            (int width, int height) = options.Size ?? (1080, 1920);
            var tour = new Tour(Begin)
            {
                Output = Console.Out,
                Held = () => start.Server?.Held ?? 0,
                Shoot = (game, name) =>
                {
                    Save(game.Stage.Photograph()!, options.Out, name);
                    darkroom!.Tidy();
                },
            };
            tour.Steps["server"] = words => Play(start.Server?.Wait() ?? throw new TourFault("another server plays no tricks"), words);
            if (text == null)
            {
                if (options.StartsDirectly)
                {
                    // The first typed step should find the screen that was asked for, not the way there.
                    tour.Until(() => tour.Game.World.Scene is App.Scenes.Home or App.Scenes.Battle, () => "the way there leads nowhere");
                    tour.Wait(2);
                }
                Console.Error.WriteLine("The game waits for your steps, such as: print, tap PATH, shot NAME. docs/tours.md has them all.");
                tour.Follow(Console.In);
            }
            else
            {
                tour.Run(text);
            }
            tour.Game.Quit();
            tour.Game.Dispose();
            return 0;

            Platform.Game Begin(Clock clock)
            {
                Platform.Game game = start.Game(new(width, height), clock);
                game.Stage.Darkroom = darkroom?.Renderer;
                start.Server?.Wait();
                return game;
            }
        }
        catch (TourFault fault)
        {
            Console.Error.WriteLine($"{options.Tour}: {fault.Message}");
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            Console.Error.WriteLine(error.Message);
        }
        return 1;
    }

    /// <summary>Makes the server misbehave, most often at the next request with a certain name.</summary>
    private static void Play(GameServer server, IReadOnlyList<string> words)
    {
        Mischief mischief = server.Mischief;
        if (words[0] is "drop" or "refuse" or "garble" or "delay" && !words[1].Contains('.') && !server.Answers(words[1]))
        {
            // Such a trick would wait forever, and the tour would pass without it.
            throw new TourFault("the server knows neither a request nor a file of this name");
        }
        switch (words[0])
        {
            case "drop":
                mischief.Drop(words[1]);
                break;
            case "refuse":
                mischief.Refuse(words[1], words[2]);
                break;
            case "garble":
                mischief.Garble(words[1]);
                break;
            case "delay":
                mischief.Delay(words[1], double.Parse(words[2], CultureInfo.InvariantCulture));
                break;
            case "ahead":
                mischief.Ahead = TimeSpan.FromSeconds(double.Parse(words[1], CultureInfo.InvariantCulture));
                break;
            case "gone" or "back":
                mischief.IsGone = words[0] == "gone";
                break;
            default:
                throw new TourFault("the server can drop, refuse, garble, delay, be gone, back, or ahead");
        }
    }

    private static void Save(byte[] png, string folder, string name)
    {
        string file = Path.Combine(folder, name + ".png");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, png);
        Console.WriteLine(file);
    }
}
