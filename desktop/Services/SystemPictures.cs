namespace Lanterns.Desktop.Services;

/// <summary>Saves pictures in the game's own folder inside the player's picture folder.</summary>
internal sealed class SystemPictures(Log log) : IPictures
{
    public string? Share(string name, byte[] png)
    {
        try
        {
            var folder = new Folder(Path.Combine(
                Environment.GetFolderPath(Environment.SpecialFolder.MyPictures, Environment.SpecialFolderOption.Create), "Lanterns Aloft"));
            folder.Write(name, png);
            return folder.PathOf(name);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            log.Error($"{name} can't be shared: {error.Message}");
            return null;
        }
    }
}
