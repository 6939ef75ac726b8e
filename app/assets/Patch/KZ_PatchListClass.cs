namespace Lanterns.App;

/// <summary>
/// Two lists for the player's language: the server's files, and those on this device. <see cref="PatchRefresh"/> downloads the
/// server's list, <see cref="JX_PatchCheckClass"/> compares the two, <see cref="JX_DownLoadPatchClass"/> downloads files.
/// </summary>
public sealed class KZ_PatchListClass : Lasting<KZ_PatchListClass>
{
    private string language = "none";

    /// <summary>The server's files.</summary>
    public PatchTable PatchTable { get; private set; } = [];

    /// <summary>The files that were downloaded.</summary>
    public PatchTable PatchTableLocal { get; private set; } = [];

    /// <summary>The server's list was downloaded and could be read.</summary>
    public bool sourceValid { get; private set; }

    /// <summary>The version of the server's list on this device.</summary>
    public string FileVersionLocal => Game.Folders.Saved.ReadText("/" + FileName("VerLocal.txt")) ?? "";

    /// <summary>Each language has files of its own.</summary>
    public static string FileName(string rest) => $"KZ_Patch{KZ_Define.GetLocalizationPath()}Android{rest}";

    /// <summary>Reads the lists for the player's language, unless that was done before.</summary>
    public void Open()
    {
        if (language == KZ_Define.GetLocalizationPath())
        {
            return;
        }
        language = KZ_Define.GetLocalizationPath();
        PatchTable? source = PatchTable.Read(Game.Folders.Saved.Read("/" + FileName(".json")));
        (PatchTable, sourceValid) = (source ?? [], source != null);
        PatchTableLocal = PatchTable.Read(Game.Folders.Saved.Read("/" + FileName("Local.json"))) ?? [];
    }

    /// <summary>Saves a new list from the server, with its version.</summary>
    /// <returns>false if it can't be read or saved; the next login then downloads it again</returns>
    public bool Accept(byte[] list, string version)
    {
        if (PatchTable.Read(list) is not { } table)
        {
            return false;
        }
        Open();
        try
        {
            Game.Folders.Saved.Write("/" + FileName(".json"), list);
            Game.Folders.Saved.Write("/" + FileName("VerLocal.txt"), version);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            KZ_Log.Error("The patch list can't be kept: " + error.Message);
            return false;
        }
        (PatchTable, sourceValid) = (table, true);
        return true;
    }

    /// <summary>Saves the list of files on this device. If that fails, the next login checks the files themselves.</summary>
    public void Save()
    {
        try
        {
            Game.Folders.Saved.Write("/" + FileName("Local.json"), PatchTableLocal.Write());
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            KZ_Log.Error("What was downloaded can't be written down: " + error.Message);
        }
    }

    /// <summary>Clears that list, so that the next login checks every file, and downloads damaged ones again.</summary>
    public void FileRestore()
    {
        Open();
        Game.Folders.Saved.Write("/" + FileName("VerLocal.txt"), "");
        foreach (Dictionary<string, string> files in PatchTableLocal.Values)
        {
            files.Clear();
        }
        Save();
    }

    protected override void OnFirst() => Open();
}
