namespace Lanterns.App;

/// <summary>Says that the game can't write its files, and ends it. Players who start it by mouse see no console.</summary>
public sealed class NoFolder : Component
{
    [Child("Folder")] private readonly Text folder = null!;

    /// <summary>The folder that can't be written to.</summary>
    public string Path { set => folder.Words = value; }

    private void Close() => Game.IsOver = true;
}
