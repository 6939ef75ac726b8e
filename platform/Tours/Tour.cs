namespace Lanterns.Platform;

/// <summary>
/// Plays the game by the steps of a text file, as fast as possible. <see cref="Steps"/> has all possible steps; others
/// can be added.
/// </summary>
public sealed partial class Tour
{
    /// <summary>How long "until" waits, in seconds of the game.</summary>
    private const double LongestWait = 30;

    /// <summary>How long "again" continues, in seconds of the game.</summary>
    private const double LongestFight = 300;

    /// <summary>How long a step waits for the object that it is to touch.</summary>
    private const double ShortWait = 2;

    private readonly Func<Clock, Game> start;

    /// <param name="start">starts a game with this clock, always with the same files</param>
    public Tour(Func<Clock, Game> start)
    {
        this.start = start;
        Game = Begin(new());
        Steps = new()
        {
            ["scene"] = words => Until(() => Game.World.Scene == words[0] && !Game.Stage.IsChanging, () => $"scene {Game.World.Scene} is open"),
            ["until"] = words => Until(() => Shows(words), () => See(words)),
            ["expect"] = words => Expect(Shows(words), See(words)),
            ["gone"] = words => Until(() => TourPath.Find(Game.World, words[0]) == null, () => "it is still shown", ShortWait),
            ["tap"] = words => Hold(words[0], 0),
            ["again"] = words => Repeat(words[0], [.. words.Skip(1)]),
            ["hold"] = words => Hold(words[0], Number(words[1])),
            ["drag"] = words =>
            {
                Carry(words[0], new(Number(words[1]), Number(words[2])));
                Drop();
            },
            ["carry"] = words => Carry(words[0], new(Number(words[1]), Number(words[2]))),
            ["move"] = words => Move(new(Number(words[0]), Number(words[1]))),
            ["drop"] = _ => Drop(),
            ["type"] = words => Type(words[0]),
            ["key"] = words => Press(words[0]),
            ["wait"] = words => Wait(Number(words[0])),
            ["print"] = words => Output.WriteLine(words.Count == 0 ? Touchable() : See(words)),
            ["shot"] = words => Shoot?.Invoke(Game, words[0]),
            ["restart"] = _ => Restart(asPerson: true),
            ["kill"] = _ => Restart(asPerson: false),
            ["size"] = words => Resize(words[0].Split('x')),
            ["clock"] = words => Game.Clock.SetNow(Date(words[0])),
        };
    }

    public Game Game { get; private set; }

    /// <summary>What the first word of a line does. It gets the other words.</summary>
    public Dictionary<string, Action<IReadOnlyList<string>>> Steps { get; }

    /// <summary>
    /// Takes a picture of the game with this name. If not set, "shot" does nothing: tests have no window.
    /// </summary>
    public Action<Game, string>? Shoot { get; init; }

    /// <summary>How many answers the server delays until the game's clock has moved on.</summary>
    public Func<int> Held { get; init; } = static () => 0;

    public TextWriter Output { get; init; } = TextWriter.Null;

    /// <exception cref="TourFault">A step has failed. The message has its line, and what was there instead.</exception>
    public void Run(string text)
    {
        foreach (TourLine line in TourLine.Read(text))
        {
            try
            {
                if (!Steps.TryGetValue(line.Name, out Action<IReadOnlyList<string>>? step))
                {
                    throw new TourFault($"there is no such step; there are {string.Join(", ", Steps.Keys)}");
                }
                step([.. line.Words.Skip(1)]);
            }
            catch (Exception error) when (error is TourFault or ArgumentOutOfRangeException or FormatException)
            {
                string reason = error is ArgumentOutOfRangeException ? "a word is missing" : error.Message;
                throw new TourFault($"line {line.Number}: {line.Text}: {reason}");
            }
        }
    }

    /// <summary>
    /// Plays steps as somebody types them. In between the game stands still, so there is time to look at pictures and
    /// think. A step that fails is reported, and the next one can be typed.
    /// </summary>
    public void Follow(TextReader player)
    {
        while (player.ReadLine() is { } line)
        {
            try
            {
                Run(line);
            }
            catch (TourFault fault)
            {
                Output.WriteLine(fault.Message);
            }
        }
    }

    /// <summary>Plays one frame, after waiting for all answers from servers.</summary>
    public void Frame()
    {
        Game.Web.WaitForAnswers(Held);
        Game.Step(1f / Game.FramesPerSecond);
    }

    public void Wait(double seconds)
    {
        double end = Game.Clock.RealTime + seconds;
        do
        {
            Frame();
        }
        while (Game.Clock.RealTime < end);
    }

    /// <param name="see">what is there instead, for the message</param>
    public void Until(Func<bool> condition, Func<string> see, double seconds = LongestWait)
    {
        double end = Game.Clock.RealTime + seconds;
        while (!condition())
        {
            if (Game.Clock.RealTime >= end)
            {
                throw new TourFault(see());
            }
            Frame();
        }
    }

    private static void Expect(bool holds, string seen)
    {
        if (!holds)
        {
            throw new TourFault(seen);
        }
    }

    private static float Number(string word) => float.Parse(word, System.Globalization.CultureInfo.InvariantCulture);

    private static DateTime Date(string word) => DateTime.Parse(word, System.Globalization.CultureInfo.InvariantCulture);

    private void Resize(string[] size)
    {
        Game.Screen.Resize((int)Number(size[0]), (int)Number(size[1]));
        Frame();
    }

    private void Restart(bool asPerson)
    {
        if (asPerson)
        {
            Game.Quit();
        }
        var clock = new Clock(Game.Clock.UtcNow);
        Game.Dispose();
        Game = Begin(clock);
    }

    /// <summary>The first frame is part of the start: players never see the game without it.</summary>
    private Game Begin(Clock clock)
    {
        Game game = start(clock);
        game.Web.WaitForAnswers(Held);
        game.Step(0);
        return game;
    }
}
