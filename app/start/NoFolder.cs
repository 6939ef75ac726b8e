namespace Lanterns.App;

/// <summary>Tells whoever started the game by mouse why it can't be played, and ends it.</summary>
public sealed class NoFolder : Component
{
    [Child("Folder")] private readonly Text folder = null!;

    /// <summary>The folder that can't be written.</summary>
    public string Path { set => folder.Words = value; }

    private void Close() => Game.IsOver = true;
}
