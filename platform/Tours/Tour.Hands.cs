namespace Lanterns.Platform;

/// <content>What a tour does: always by way of the finger and the keys, as a player would.</content>
public sealed partial class Tour
{
    private void Hold(string path, double seconds)
    {
        Vector2 place = PlaceOf(path);
        Game.Input.Post(new(InputKind.Move, place));
        Game.Input.Post(new(InputKind.Down, place));
        Wait(seconds);
        Game.Input.Post(new(InputKind.Up, place));
        Frame();
    }

    /// <summary>
    /// Keeps tapping those of the objects that can be tapped, until the goal is shown: plays a fight by hand, however
    /// long it takes.
    /// </summary>
    private void Repeat(string goal, IReadOnlyList<string> paths)
    {
        double end = Game.Clock.RealTime + LongestFight;
        while (!Shows([goal]))
        {
            if (Game.Clock.RealTime >= end)
            {
                throw new TourFault(See([goal]));
            }
            foreach (string path in paths)
            {
                if (TourPath.Find(Game.World, path) is { } node && AreaOf(node) is { } area && FreePlaceOf(area) != null)
                {
                    try
                    {
                        Hold(path, 0);
                    }
                    catch (TourFault)
                    {
                        // The fight has ended during the tap.
                    }
                }
            }
            Wait(0.2);
        }
    }

    /// <summary>The finger stays down until <see cref="Drop"/>.</summary>
    /// <param name="way">in units, y upwards</param>
    private void Carry(string path, Vector2 way)
    {
        Vector2 from = PlaceOf(path);
        Game.Input.Post(new(InputKind.Move, from));
        Game.Input.Post(new(InputKind.Down, from));
        Frame();
        Move(way);
    }

    /// <summary>Moves the finger, which is already down.</summary>
    /// <param name="way">in units, y upwards</param>
    private void Move(Vector2 way)
    {
        const int Steps = 12;
        Vector2 from = Game.Input.Pointer, step = way * new Vector2(1, -1) * Game.Screen.Scale / Steps;
        for (int i = 1; i <= Steps; i++)
        {
            Game.Input.Post(new(InputKind.Move, from + step * i));
            Frame();
        }
        // A finger that rests before it is lifted doesn't make a list roll on.
        Wait(0.2);
    }

    private void Drop()
    {
        Game.Input.Post(new(InputKind.Up, Game.Input.Pointer));
        Frame();
    }

    private void Type(string text)
    {
        foreach (System.Text.Rune letter in text.EnumerateRunes())
        {
            Game.Input.Post(new(InputKind.Text, Text: letter.ToString()));
        }
        Frame();
    }

    private void Press(string key)
    {
        Game.Input.Post(new(InputKind.KeyDown, Text: key));
        Frame();
        Game.Input.Post(new(InputKind.KeyUp, Text: key));
        Frame();
    }

    /// <summary>
    /// Where to touch an object. Waits a moment for one that isn't there yet, is still moving or is covered. One that
    /// stays covered is touched all the same, without effect.
    /// </summary>
    private Vector2 PlaceOf(string path)
    {
        double end = Game.Clock.RealTime + ShortWait;
        Vector2? last = null;
        while (true)
        {
            TouchArea? area = TourPath.Find(Game.World, path) is { } node ? AreaOf(node) : null;
            Vector2? place = area == null ? null : Picker.MiddleOf(area);
            bool isFree = area != null && FreePlaceOf(area) != null;
            if (isFree && place == last || Game.Clock.RealTime >= end)
            {
                if (!isFree && place is { } covered)
                {
                    Output.WriteLine(Game.Input.IsOpen
                        ? $"{path} is covered by {Picker.At(Game, covered)?.Node.Path ?? "nothing, but switched off"}"
                        : $"{path} can't be touched: the buttons are switched off");
                }
                return place ?? throw new TourFault(
                    area != null ? $"{area.Node.Path} lies outside the window"
                    : TourPath.Find(Game.World, path) is { } found ? $"{found.Path} is nothing to touch"
                    : TourPath.Explain(Game.World, path));
            }
            last = place;
            Frame();
        }
    }

    /// <summary>Null while a finger can't reach it.</summary>
    private Vector2? FreePlaceOf(TouchArea area) =>
        Game.Input.IsOpen && Picker.MiddleOf(area) is { } middle && Reaches(Picker.At(Game, middle), area) ? middle : null;

    /// <summary>A list is also reached through the rows in it.</summary>
    private static bool Reaches(TouchArea? touched, TouchArea wanted)
    {
        Node? node = touched?.Node;
        while (node != null && node != wanted.Node)
        {
            node = node.Parent;
        }
        return node != null;
    }

    /// <summary>The path may lead to a part of a button, or to a cell that is filled by one.</summary>
    private static TouchArea? AreaOf(Node node) =>
        node.GetAll<TouchArea>().FirstOrDefault(static area => area.Node.IsActiveInTree) ?? node.GetAbove<TouchArea>();
}
