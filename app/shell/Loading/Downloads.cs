namespace Lanterns.App;

/// <summary>Where the way leads through a download. Nothing is downloaded yet: what comes with the program has to do.</summary>
internal static class Downloads
{
    /// <summary>Where a new player goes first.</summary>
    public const string FirstScene = KZ_LoadingClass.SceneName;

    /// <summary>What the opening of the game needs is on the device.</summary>
    public static bool HasFirstSet => true;
}
