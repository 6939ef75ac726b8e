namespace Lanterns.App;

/// <content>Repairs the downloaded files, or has all of them downloaded at once.</content>
public sealed partial class KZ_TitleClass
{
    private const int Repaired = 17, LoadEverything = 22;

    public void FileRestoreButtonClick()
    {
        SystemCloseButtonClick();
        Open(FileRestoreLayer);
    }

    public void FileRestoreCancel() => Close(FileRestoreLayer);

    /// <summary>Makes the next login check every file. If one step fails, the others still run.</summary>
    public void FileRestore()
    {
        FileRestoreCancel();
        Try(KZ_PatchListClass.Instance.FileRestore, "Error FileRestore!, please retry again!");
        Try(() => Empty("Data"), "Error to Data Directory!, please retry again!");
        Try(() => Empty("Image"), "Error to Image file, please retry again!");
        KZ_MessageDialogClass.Show(ST.sys(Repaired), closeOK: true);
    }

    /// <summary>Only sets a flag: the next login downloads what is missing.</summary>
    public void DownloadAllDataButton()
    {
        SystemCloseButtonClick();
        KZ_MessageDialogClass.Show(ST.sys(LoadEverything), static () => KZ_DownLoadPatchClass.downLoadAll = true);
    }

    private void Empty(string folder)
    {
        string path = Path.Combine(Game.Folders.Saved.Root, folder);
        if (Directory.Exists(path))
        {
            Directory.Delete(path, recursive: true);
            Directory.CreateDirectory(path);
        }
    }

    private static void Try(Action step, string complaint)
    {
        try
        {
            step();
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            KZ_Log.Error("FileRestore: " + error.Message);
            KZ_MessageClass.Show(complaint);
        }
    }
}
