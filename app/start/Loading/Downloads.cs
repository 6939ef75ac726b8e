namespace Lanterns.App;

/// <summary>Where the way leads through a download.</summary>
internal static class Downloads
{
    /// <summary>Where a new player goes first.</summary>
    public const string FirstScene = KZ_DownLoadPatchTutorialClass.SceneName;

    /// <summary>What the opening of the game needs is on the device.</summary>
    public static bool HasFirstSet => JX_PatchCheckClass.PatchTutorialExist();

    /// <summary>Where the way home leads, once the server's list of files is known.</summary>
    public static string HomeScene
    {
        get
        {
            // The first hour needs little; the large download comes after it.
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
