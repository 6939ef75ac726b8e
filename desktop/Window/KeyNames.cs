using Microsoft.Xna.Framework.Input;

namespace Lanterns.Desktop;

/// <summary>The names that the game uses for keys.</summary>
internal static class KeyNames
{
    private static readonly Dictionary<Keys, string> Names = Enum.GetValues<Keys>().ToDictionary(key => key, key => key switch
    {
        Keys.LeftShift or Keys.RightShift => "Shift",
        Keys.LeftControl or Keys.RightControl => "Control",
        Keys.LeftAlt or Keys.RightAlt => "Alt",
        >= Keys.D0 and <= Keys.D9 => key.ToString()[1..],
        _ => key.ToString(),
    });

    /// <summary>Keys that repeat while they are held: those for editing text.</summary>
    public static bool Repeats(Keys key) => key is Keys.Back or Keys.Delete or Keys.Left or Keys.Right or Keys.Up or Keys.Down;

    public static string Of(Keys key) => Names.GetValueOrDefault(key, "");
}
