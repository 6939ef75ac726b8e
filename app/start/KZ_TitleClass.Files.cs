namespace Lanterns.App;

/// <content>Repairing the downloaded files, and fetching all of them at once.</content>
public sealed partial class KZ_TitleClass
{
    private const int Repaired = 17, LoadEverything = 22;

    public void FileRestoreButtonClick()
    {
        SystemCloseButtonClick();
        Open(FileRestoreLayer);
    }

    public void FileRestoreCancel() => Close(FileRestoreLayer);

    /// <summary>The next login looks into every file. One step that fails keeps none of the others back.</summary>
    public void FileRestore()
    {
        FileRestoreCancel();
        Try(KZ_PatchListClass.Instance.FileRestore, "Error FileRestore!, please retry again!");
        Try(() => Empty("Data"), "Error to Data Directory!, please retry again!");
        Try(() => Empty("Image"), "Error to Image file, please retry again!");
        KZ_MessageDialogClass.Show(ST.sys(Repaired), closeOK: true);
    }

    /// <summary>Only makes a note: the next login finds out what is missing.</summary>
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
