using System.Numerics;
using System.Text.RegularExpressions;
using Lanterns.App;
using Lanterns.Desktop.Drawing;
using Lanterns.Desktop.Tours;
using Lanterns.Platform;
using Lanterns.Tests.App;

namespace Lanterns.Ordeal;

/// <summary>
/// A curious and impatient player: starts at every screen and in every kind of fight, presses what was pressed least, and often taps
/// twice. Reports each fault once, with a picture: what a finger doesn't reach, and what only the second tap has bought or lost.
/// </summary>
/// <param name="size">of the window, such as 540x960</param>
/// <param name="folder">for the pictures</param>
internal sealed partial class Sweep(string size, string folder)
{
    private const int Patience = 100;

    private readonly Random chance = new(1);
    private readonly Dictionary<string, int> pressed = [];
    private readonly HashSet<string> known = [];

    /// <summary>One for all games: the driver never frees everything that belonged to a graphics device.</summary>
    private readonly Darkroom darkroom = new(new());

    private static IEnumerable<string> Starts => HomeTarget.All.Where(DirectStart.Reaches).Select(static screen => $"--screen {screen.Name}")
        .Concat(File.ReadLines(Path.Combine(AppContext.BaseDirectory, "tours", "sweep.txt")).Where(static line => line[0] != '#'));

    /// <param name="presses">for each start</param>
    /// <param name="starts">lines as in "tours/sweep.txt"; all if there are none</param>
    public static int Run(int presses, string size, string[] starts)
    {
        using VirtualScreen? screen = VirtualScreen.StartIfNeeded();
        var sweep = new Sweep(size, Directory.CreateDirectory(Path.Combine("out", "sweep", size)).FullName);
        using (sweep.darkroom)
        {
            foreach (string start in starts.Length > 0 ? starts : Starts)
            {
                sweep.Play(start, presses);
            }
        }
        Console.WriteLine($"{sweep.known.Count} faults in {size}");
        return sweep.known.Count == 0 ? 0 : 1;
    }

    private void Play(string start, int presses)
    {
        string[] steps = start.Split(" ; ");
        using var monkey = new Monkey(1, $"{steps[0]} --size {size}");
        try
        {
            monkey.Follow(string.Join('\n', [.. steps.Skip(1), "wait 3"]));
            int idle = 0;
            for (int i = 0; i < presses && idle < Patience && monkey.Faults.Count == 0; i++)
            {
                if (monkey.Game.IsOver)
                {
                    monkey.Follow("restart");
                }
                Look(monkey, start);
                idle = Press(monkey, start) ? 0 : idle + 1;
                monkey.Wait(chance.Next(3) == 0 ? 1.5 : 0.6);
            }
            if (idle == Patience)
            {
                Tell(monkey, start, monkey.Game.World.Scene, "has no way out");
            }
        }
        catch (TourFault fault)
        {
            monkey.Faults.Add(fault.Message);
        }
        monkey.Faults.ForEach(fault => Tell(monkey, start, "the game", fault));
    }

    /// <summary>What is still moving gets a second look.</summary>
    private void Look(Monkey monkey, string start)
    {
        if (New().Length == 0)
        {
            return;
        }
        monkey.Wait(2);
        foreach ((string area, string fault) in New())
        {
            Tell(monkey, start, area, fault);
        }

        (string, string)[] New() => !monkey.Game.Input.IsOpen ? []
            : [.. Reach.Faults(monkey.Game).Select(static found => (Plain(found.Area), found.Fault)).Where(found => !known.Contains(found.Item1))];
    }

    /// <returns>false if there was nothing to press</returns>
    private bool Press(Monkey monkey, string start)
    {
        TouchArea? area = monkey.Game.Input.IsOpen
            ? Reach.Controls(monkey.Game).Where(Reach.IsFree).MinBy(one => pressed.GetValueOrDefault(Plain(one)) + (Leaves().IsMatch(one.Node.Path) ? 4 : 0) + chance.NextDouble())
            : null;
        if (area == null || chance.Next(15) == 0)
        {
            monkey.Escape(1);
            return area != null;
        }
        string name = Plain(area);
        pressed[name] = pressed.GetValueOrDefault(name) + 1;
        monkey.Note(name);
        Vector2 place = Picker.MiddleOf(area)!.Value;
        monkey.Tap(place);
        if (area is TextField)
        {
            monkey.Type("Ann");
        }
        else if (chance.Next(2) == 0)
        {
            // With the frames of the taps, 0.17 or 0.4 seconds.
            monkey.Wait(chance.Next(2) == 0 ? 0.1 : 0.33);
            int before = monkey.Requests.Count();
            if (monkey.Tap(place) is { } second && second != area)
            {
                string other = Plain(second);
                monkey.Wait(0.5);
                string[] asked = [.. monkey.Requests.Skip(before).Select(static line => line.Split(' ')[2]).Where(static verb => !verb.StartsWith("get_"))];
                if (asked.Length > 0)
                {
                    Tell(monkey, start, name, $"leads a double tap on to {other}, which asks for {string.Join(", ", asked)}");
                }
            }
        }
        return true;
    }

    private void Tell(Monkey monkey, string start, string what, string fault)
    {
        if (!known.Add(what))
        {
            return;
        }
        string picture = Path.Combine(folder, $"{known.Count:000}.png");
        using (var renderer = new Renderer(darkroom.GraphicsDevice, monkey.Game.Log))
        {
            monkey.Game.Stage.Darkroom = renderer;
            File.WriteAllBytes(picture, monkey.Game.Stage.Photograph()!);
            monkey.Game.Stage.Darkroom = null;
        }
        darkroom.Tidy();
        Console.WriteLine($"{what} {fault}\n    {picture}, {start}, after {string.Join(" > ", monkey.LastDeeds.TakeLast(5))}");
    }

    /// <summary>Without numbers, as all rows of a list are the same.</summary>
    private static string Plain(TouchArea area) => Number().Replace(area.Node.Path[(area.Node.Path.IndexOf(')') + 1)..], "#");

    /// <summary>These are pressed last.</summary>
    [GeneratedRegex("Back|Close|Cancel|ButtonBar|TopBar|Leave")]
    private static partial Regex Leaves();

    [GeneratedRegex("[0-9]+")]
    private static partial Regex Number();
}
