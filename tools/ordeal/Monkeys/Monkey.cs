using System.Numerics;
using Lanterns.App;
using Lanterns.Desktop;
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.Ordeal;

/// <summary>
/// Plays as badly as possible: touches everything at any moment, hammers the back key, types rubbish, resizes the window and
/// kills the game, while the server makes mistakes. The game must not crash or lose the account, and a patient player must get
/// home afterwards.
/// </summary>
internal sealed class Monkey : IDisposable
{
    private const int Deeds = 400, Patience = 1500;

    private static readonly string[] Rubbish = ["🏮", "\u202Eשלום", "\0\n\t", "e\u0301\u0302\u0303", "<color=#F00>", new('W', 1000), "\ud800"];

    private static readonly (int Width, int Height)[] Sizes = [(1080, 1920), (540, 960), (400, 400), (3000, 500), (100, 2000)];

    private static readonly string[] Verbs =
    [
        "check_server", "new_player", "enter_game", "get_timely_info", "get_content_timestamp", "get_all_friend", "get_all_char",
        "get_login_gift_table", "set_party", "get_char_lock_list", "get_notice", "get_gift_count", "get_all_friend_request_count",
        "get_gift_after_id", "receive_gift", "set_achievements", "receive_achievement_gift", "confirm_friend", "get_mail_after_id",
        "mini_game_score", "get_event_info", "new_binding_code", "KZ_PatchENAndroid.json", "KZ_PatchENAndroidVer.txt", "Title.kzb",
    ];

    private readonly string folder = Directory.CreateTempSubdirectory("lanterns-monkey").FullName;
    private readonly Random chance;
    private readonly Start start;
    private readonly Tour tour;
    private readonly List<string> deeds = [];

    /// <param name="options">those of "play", for a start elsewhere than at the title</param>
    public Monkey(int seed, string options = "")
    {
        chance = new(seed);
        Options read = Options.Read(["--tour", "monkey", "--data", folder, "--language", "en", .. options.Split(' ', StringSplitOptions.RemoveEmptyEntries)]);
        start = new Start(read);
        Crash.Report(start.Log, Faults.Add);
        (int width, int height) = read.Size ?? (1080, 1920);
        tour = new Tour(clock => start.Game(new(width, height), clock)) { Held = () => start.Server!.Held };
        start.Server!.Wait();
    }

    public Game Game => tour.Game;

    /// <summary>The server's log of requests, one per line.</summary>
    public IEnumerable<string> Requests => File.ReadLines(Directory.EnumerateFiles(folder, "requests.log", SearchOption.AllDirectories).First());

    public List<string> Faults { get; } = [];

    public IEnumerable<string> LastDeeds => deeds.TakeLast(12);

    public static int Run(int count, int first)
    {
        int fallen = 0;
        for (int seed = first; seed < first + count; seed++)
        {
            using var monkey = new Monkey(seed);
            monkey.Play();
            if (monkey.Faults.Count > 0)
            {
                fallen++;
                Console.WriteLine($"seed {seed}, after {string.Join(" / ", monkey.LastDeeds)}:");
                Console.WriteLine(string.Join('\n', monkey.Faults.Distinct().Take(3)));
            }
        }
        Console.WriteLine($"{count} times played badly, {fallen} times with a fault");
        return fallen == 0 ? 0 : 1;
    }

    public void Dispose()
    {
        Game.Dispose();
        start.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    private void Play()
    {
        if (chance.Next(3) > 0)
        {
            tour.Run(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "tours", "first-start.tour")));
        }
        for (int i = 0; i < Deeds && Faults.Count == 0; i++)
        {
            Misbehave();
        }
        Calm();
        for (int i = 0; i < Patience && Faults.Count == 0; i++)
        {
            if (KZ_MainInfoClass.instance != null && Game.Input.IsOpen && !KZ_ConnectingMsgClass.IsConnection())
            {
                return;
            }
            Touch();
            // The server refuses the rubbish that was typed as a name.
            if (Game.Input.Field is { } field && field.Words != "Ann")
            {
                field.Words = "";
                Type("Ann");
            }
            tour.Wait(0.5);
        }
        if (Faults.Count == 0)
        {
            Faults.Add($"No way home from {Game.World.Scene}, buttons {(Game.Input.IsOpen ? "on" : "off")}, " +
                $"last lines: {string.Join('\n', Game.Log.Lines.TakeLast(5))}");
        }
    }

    /// <summary>Restores the window's size and the connection to the server.</summary>
    public void Calm()
    {
        Game.Screen.Resize(1080, 1920);
        start.Server!.Mischief.IsGone = false;
    }

    public void Wait(double seconds) => tour.Wait(seconds);

    /// <param name="steps">as in the file of a tour</param>
    public void Follow(string steps) => tour.Run(steps);

    public void Misbehave()
    {
        switch (chance.Next(40))
        {
            case < 24:
                Touch();
                break;
            case < 29:
                Escape(chance.Next(1, 3));
                break;
            case 29 or 30:
                Type(Rubbish[chance.Next(Rubbish.Length)]);
                break;
            case 31:
                (int width, int height) = Sizes[chance.Next(Sizes.Length)];
                Note($"size {width}x{height}");
                Game.Screen.Resize(width, height);
                break;
            case 32:
                Stumble(Verbs[chance.Next(Verbs.Length)]);
                break;
            case 33:
                Note("aside and back");
                Game.Pause(true);
                Game.Pause(false);
                break;
            case 34 when chance.Next(4) == 0:
                PullThePlug();
                break;
            case 36 when chance.Next(2) == 0:
                start.Server!.Mischief.IsGone = !start.Server!.Mischief.IsGone;
                Note(start.Server!.Mischief.IsGone ? "server gone" : "server back");
                break;
            case 35 when chance.Next(4) == 0:
                int days = chance.Next(-3000, 3000);
                Note($"{days} days");
                Game.Clock.SetNow(Game.Clock.Now.AddDays(days));
                break;
            default:
                double seconds = chance.NextDouble() * 3;
                Note($"wait {seconds:0.0}");
                tour.Wait(seconds);
                break;
        }
        tour.Frame();
        Game.Stage.Draw();
        if (Game.IsOver)
        {
            Note("start again");
            tour.Run("restart");
        }
    }

    /// <param name="mayTouch">limits the choice to these areas</param>
    public void Touch(Predicate<TouchArea>? mayTouch = null)
    {
        (TouchArea Area, Vector2 Place)[] all = [.. Game.Stage.TouchAreas
            .Select(static area => (Area: area, Place: Picker.MiddleOf(area)))
            .Where(item => item.Place is { } place && Picker.At(Game, place) == item.Area && mayTouch?.Invoke(item.Area) != false)
            .Select(static item => (item.Area, item.Place!.Value))];
        if (all.Length == 0)
        {
            return;
        }
        (TouchArea area, Vector2 place) = all[chance.Next(all.Length)];
        Note(area.Node.Path[(area.Node.Path.IndexOf(')') + 1)..]);
        Tap(place);
    }

    /// <returns>what has taken the tap</returns>
    public TouchArea? Tap(Vector2 place)
    {
        Game.Input.Post(new(InputKind.Move, place));
        Game.Input.Post(new(InputKind.Down, place));
        tour.Frame();
        TouchArea? area = Game.Finger.Area;
        Game.Input.Post(new(InputKind.Up, place));
        tour.Frame();
        return area;
    }

    public void Escape(int times)
    {
        Note($"Escape {times}");
        for (int i = 0; i < times; i++)
        {
            Game.Input.Post(new(InputKind.KeyDown, Text: "Escape"));
            Game.Input.Post(new(InputKind.KeyUp, Text: "Escape"));
        }
    }

    public void Type(string text)
    {
        Note("type");
        Game.Input.Post(new(InputKind.Text, Text: text));
    }

    private void Stumble(string verb)
    {
        switch (chance.Next(4))
        {
            case 0:
                start.Server!.Mischief.Drop(verb);
                break;
            case 1:
                start.Server!.Mischief.Refuse(verb, "The harbour is closed.", ("backTitle", chance.Next(2)));
                break;
            case 2:
                start.Server!.Mischief.Garble(verb);
                break;
            default:
                start.Server!.Mischief.Delay(verb, chance.Next(1, 80));
                break;
        }
        Note($"server stumbles over {verb}");
    }

    public void PullThePlug()
    {
        Note("kill");
        int player = KZ_GlobalData.Instance.playerData.UID;
        tour.Run("kill");
        int found = KZ_GlobalData.Instance.playerData.UID;
        if (player != 0 && found != player)
        {
            Faults.Add($"Player {player} is lost; {found} is there.");
        }
    }

    public void Note(string deed) => deeds.Add(deed);
}
