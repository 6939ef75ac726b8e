namespace Lanterns.App;

/// <summary>Where the way leads through a download. The scenes that show one aren't there yet: the way goes past them.</summary>
internal static class Downloads
{
    /// <summary>Where a new player goes first.</summary>
    public const string FirstScene = KZ_LoadingClass.SceneName;

    /// <summary>What the opening of the game needs is on the device.</summary>
    public static bool HasFirstSet => true;

    /// <summary>Where the way home leads.</summary>
    public static string HomeScene => KZ_LoadingClass.HomeScene;
}
