namespace Lanterns.App;

/// <summary>How large the interface is, in its own units.</summary>
public static class ScreenCmd
{
    public static int HightUI() => (int)Game.Current.Screen.UnitsHigh;

    public static int WidthUI() => (int)Screen.UnitsWide;

    /// <summary>Where something waits out of sight: as much farther to the side as the window is wider than an upright one.</summary>
    /// <param name="upright">how far that is in an upright window</param>
    public static float Outside(float upright)
    {
        Screen screen = Game.Current.Screen;
        return upright + Math.Max(0, (screen.Width / screen.Scale - Screen.UnitsWide) / 2);
    }
}
