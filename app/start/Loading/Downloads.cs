namespace Lanterns.App;

/// <summary>Decides whether something has to be downloaded before the next scene.</summary>
internal static class Downloads
{
    /// <summary>A new player's first download.</summary>
    public const string FirstScene = KZ_DownLoadPatchTutorialClass.SceneName;

    /// <summary>The device has all files that the first hour needs.</summary>
    public static bool HasFirstSet => JX_PatchCheckClass.PatchTutorialExist();

    /// <summary>Home, or the download that has to come first. Needs the server's list of files.</summary>
    public static string HomeScene
    {
        get
        {
            // The first hour needs few files; the large download comes after it.
            if (!KZ_GlobalData.Instance.CheckQuestClear(KZ_Define.TUTORIAL_GACHA))
            {
                return HasFirstSet ? Scenes.Home : FirstScene;
            }
            if (!JX_PatchCheckClass.PatchExist(KZ_DownLoadPatchClass.downLoadAll))
            {
                return KZ_DownLoadPatchClass.SceneName;
            }
            KZ_PatchListClass.Instance.Save();
            return Scenes.Home;
        }
    }
}
