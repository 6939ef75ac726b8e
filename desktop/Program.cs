using Lanterns.Desktop;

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

using var window = new GameWindow(options.Size, screen => Start.Game(options, screen));
window.Run();
return 0;
