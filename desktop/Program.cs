using Lanterns.Desktop;
using Lanterns.Desktop.Services;
using Lanterns.Desktop.Tours;

if (args is ["--help" or "-h"])
{
    Console.WriteLine(Options.Help);
    return 0;
}
Options options;
try
{
    options = Options.Read(args);
}
catch (FormatException error)
{
    Console.Error.WriteLine($"{error.Message}\n\n{Options.Help}");
    return 2;
}

FirstBake.RunIfNeeded(Start.RootFolder());
using TemporaryFolder? folder = options is { Data: null, KeepsNothing: true } ? new() : null;
options = options with { Data = options.Data ?? folder?.Path };
if (options.Tour != null)
{
    return TourProgram.Run(options);
}
if (VirtualScreen.IsNeeded)
{
    Console.Error.WriteLine("There is no screen here to open a window on. A tour can take pictures without one: --tour FILE");
    return 1;
}
Native.ShowCharacterLists();
using TemporaryFolder? refuge = Start.Refuses(options) ? new() : null;
if (refuge != null)
{
    Console.Error.WriteLine($"The game can't write to {Start.DataFolder(options)}.");
    options = options with { Layout = "Start/NoFolder", Data = refuge.Path, Refused = Start.DataFolder(options) };
}
try
{
    using var start = new Start(options);
    using var window = new GameWindow(start, options.Size);
    window.Run();
    return 0;
}
catch (Exception error) when (error is IOException or UnauthorizedAccessException)
{
    string text = $"The game can't read or write its files.\n{error.Message}";
    Console.Error.WriteLine(text);
    Native.ShowMessage(text);
    return 1;
}
