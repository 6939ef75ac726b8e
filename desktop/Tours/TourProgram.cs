namespace Lanterns.Desktop.Tours;

/// <summary>Runs the whole program by the steps of a file, as fast as it can.</summary>
internal static class TourProgram
{
    /// <returns>the program's exit code</returns>
    public static int Run(Options options)
    {
        try
        {
            string text = File.ReadAllText(options.Tour!);
            bool takesPictures = TourLine.Read(text).Any(static line => line.Name == "shot");
            using VirtualScreen? screen = takesPictures ? VirtualScreen.StartIfNeeded() : null;
            using var start = new Start(options);
            using Darkroom? darkroom = takesPictures ? new(start.Log) : null;
            (int width, int height) = options.Size ?? (1080, 1920);
            var tour = new Tour(Begin)
            {
                Output = Console.Out,
                Shoot = (game, name) => Save(game.Stage.Photograph()!, options.Out, name),
            };
            tour.Steps["refuse"] = words => start.Mischief.Refuse(words[0], words[1]);
            tour.Steps["lose"] = words => start.Mischief.Drop(words[0]);
            tour.Run(text);
            tour.Game.Quit();
            tour.Game.Dispose();
            return 0;

            Platform.Game Begin(Clock clock)
            {
                Platform.Game game = start.Game(new(width, height), clock);
                game.Stage.Darkroom = darkroom?.Renderer;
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

    private static void Save(byte[] png, string folder, string name)
    {
        string file = Path.Combine(folder, name + ".png");
        Directory.CreateDirectory(Path.GetDirectoryName(file)!);
        File.WriteAllBytes(file, png);
        Console.WriteLine(file);
    }
}
