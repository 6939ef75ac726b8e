namespace Lanterns.Platform;

/// <summary>
/// What a game needs to run. A test only has to give a folder; the rest has defaults that need no device.
/// </summary>
public sealed class GameSetup
{
    public GameSetup(Folders folders) => Folders = folders;

    public Folders Folders { get; }

    public Clock Clock { get; init; } = new();

    public RandomSource Random { get; init; } = new(1);

    public Log Log { get; init; } = new();

    public IFonts Fonts { get; init; } = new PlainFonts();

    public ISpeaker Speaker { get; init; } = new SilentSpeaker();

    public IBrowser Browser { get; init; } = new NoBrowser();

    public INotifications Notifications { get; init; } = new NoNotifications();

    public IStore Store { get; init; } = new NoStore();

    public IClipboard Clipboard { get; init; } = new NoClipboard();

    public IPictures Pictures { get; init; } = new NoPictures();

    public Device Device { get; init; } = new();

    public Screen Screen { get; init; } = new(1080, 1920);

    /// <summary>The assemblies whose component classes layouts can use.</summary>
    public IReadOnlyList<System.Reflection.Assembly> ComponentAssemblies { get; init; } = [];

    public HttpMessageHandler? Http { get; init; }
}
