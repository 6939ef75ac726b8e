namespace Lanterns.Platform;

/// <summary>
/// Passes what the player does on to the touch areas. While <see cref="Input.IsOpen"/> is false nothing new can be
/// pressed, and what is pressed is released.
/// </summary>
public sealed class Finger
{
    /// <summary>How far a finger can move and still click, in units.</summary>
    private const float Slack = 24;

    /// <summary>How soon a second press at the same spot is a double tap, in seconds: also a slow one.</summary>
    private const double DoubleTapTime = 0.5;

    private readonly Game game;
    private Vector2 start;
    private Vector2 last;
    private double since;
    private bool hasMoved;
    private bool mayHold;
    private Vector2 clickPlace;
    private double clickTime = double.NegativeInfinity;

    internal Finger(Game game) => this.game = game;

    /// <summary>What was clicked last.</summary>
    public TouchArea? Clicked { get; private set; }

    /// <summary>What it is pressing.</summary>
    public TouchArea? Area { get; private set; }

    /// <summary>The button that was clicked now stands for something else, so that a double tap may not click it again.</summary>
    public void Forget() => Clicked = null;

    internal void Step()
    {
        if (Area != null && (!Area.IsLive || !game.Input.IsOpen))
        {
            LetGo(false);
        }
        foreach (InputEvent happened in game.Input.Events)
        {
            switch (happened.Kind)
            {
                case InputKind.Down when game.Input.IsOpen:
                    LetGo(false);
                    Press(Meant(Picker.At(game, happened.Place), happened.Place), happened.Place);
                    break;
                case InputKind.Move:
                    Move(happened.Place);
                    break;
                case InputKind.Up:
                    Move(happened.Place);
                    LetGo(!hasMoved && Area != null && Picker.At(game, happened.Place) == Area);
                    break;
                case InputKind.Wheel when game.Input.IsOpen:
                    Turn(happened.Place.Y);
                    break;
            }
        }
        if (Area is { } area && mayHold && !hasMoved && game.Clock.RealTime - since >= area.HoldSeconds)
        {
            mayHold = false;
            hasMoved = Call(area, area.OnHold);
        }
    }

    private void Press(TouchArea? area, Vector2 pixels)
    {
        if (game.Input.Field is { } field && field != area)
        {
            field.HasFocus = false;
        }
        Area = area;
        start = last = pixels;
        since = game.Clock.RealTime;
        hasMoved = false;
        mayHold = true;
        if (area != null)
        {
            Call(area, () => area.OnPress(pixels));
        }
    }

    private void Move(Vector2 pixels)
    {
        if (Area == null || pixels == last)
        {
            return;
        }
        if (!hasMoved && Vector2.Distance(start, pixels) > Slack * game.Screen.Scale)
        {
            hasMoved = true;
            HandOver();
        }
        if (Area is { TakesDrags: true } area)
        {
            Vector2 way = UnitsBetween(area, last, pixels);
            Call(area, () => area.OnDrag(way, pixels));
        }
        last = pixels;
    }

    /// <summary>Moves the finger from an area that can't be dragged to the nearest one around it that can.</summary>
    private void HandOver()
    {
        if (Area!.TakesDrags)
        {
            return;
        }
        TouchArea? above = Above(Area);
        while (above is { TakesDrags: false })
        {
            above = Above(above);
        }
        if (above != null)
        {
            Vector2 from = last;
            LetGo(false);
            Press(above, from);
            hasMoved = true;
        }
    }

    /// <summary>
    /// What opens under the finger after a click, such as a question and its OK button, isn't what a quick second press is meant for.
    /// </summary>
    private TouchArea? Meant(TouchArea? area, Vector2 place) =>
        area != Clicked && game.Clock.RealTime - clickTime < DoubleTapTime && Vector2.Distance(place, clickPlace) <= Slack * game.Screen.Scale
            ? null : area;

    private void LetGo(bool clicks)
    {
        if (Area is { } area)
        {
            Area = null;
            if (clicks)
            {
                (Clicked, clickPlace, clickTime) = (area, last, game.Clock.RealTime);
            }
            Call(area, () => area.OnRelease(clicks));
        }
    }

    private void Turn(float notches)
    {
        TouchArea? area = Picker.At(game, game.Input.Pointer);
        while (area != null && !Call(area, () => area.OnWheel(notches)))
        {
            area = Above(area);
        }
    }

    private static TouchArea? Above(TouchArea area)
    {
        TouchArea? above = area.Node.Parent?.GetAbove<TouchArea>();
        while (above is { IsLive: false })
        {
            above = above.Node.Parent?.GetAbove<TouchArea>();
        }
        return above;
    }

    private Vector2 UnitsBetween(TouchArea area, Vector2 from, Vector2 to)
    {
        Node space = area.Node.Parent ?? area.Node;
        if (Picker.CameraOf(area) is not { IsDeep: false } camera)
        {
            return (to - from) * new Vector2(1, -1) / game.Screen.Scale;
        }
        Vector3 way = space.FromWorld(camera.Ray(to).Start) - space.FromWorld(camera.Ray(from).Start);
        return new(way.X, way.Y);
    }

    private void Call(TouchArea area, Action action) => Call(area, () =>
    {
        action();
        return true;
    });

    /// <summary>A handler that fails is logged.</summary>
    private bool Call(TouchArea area, Func<bool> action)
    {
        try
        {
            return action();
        }
        catch (Exception error)
        {
            game.Log.Error($"{area.Node.Path}: {error}");
            return true;
        }
    }
}
