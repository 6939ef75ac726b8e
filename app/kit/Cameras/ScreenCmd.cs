namespace Lanterns.App;

/// <summary>How large the interface is, in its own units.</summary>
public static class ScreenCmd
{
    public static int HightUI() => (int)Game.Current.Screen.UnitsHigh;

    public static int WidthUI() => (int)Screen.UnitsWide;
}
