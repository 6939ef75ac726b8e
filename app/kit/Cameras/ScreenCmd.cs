namespace Lanterns.App;

/// <summary>How large the interface is, in its own units.</summary>
public static class ScreenCmd
{
    public static int HightUI() => (int)Game.Current.Screen.UnitsHigh;

    public static int WidthUI() => (int)Screen.UnitsWide;

    /// <summary>An x that is out of sight in any window: the wider the window, the farther out.</summary>
    /// <param name="upright">an x that is out of sight in an upright window</param>
    public static float Outside(float upright)
    {
        Screen screen = Game.Current.Screen;
        return upright + Math.Max(0, (screen.Width / screen.Scale - Screen.UnitsWide) / 2);
    }
}
