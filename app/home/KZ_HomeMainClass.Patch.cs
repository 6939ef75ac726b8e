namespace Lanterns.App;

/// <content>Checks for new downloads without holding up the player.</content>
public sealed partial class KZ_HomeMainClass
{
    private const int NewCargoText = 9;

    /// <summary>How many different characters the player had when their art was last complete.</summary>
    private int kindsWithArt;

    public void CheckPatchTS() => StartTask(ProcCheckPatchTS());

    public void CheckPatchFileUpdate() => StartTask(ProcCheckPatchFileUpdate());

    /// <summary>
    /// Downloads the art of new characters in the background. Otherwise the next login would begin with a download, and lead back
    /// to the title.
    /// </summary>
    private void FetchArtOfNewcomers()
    {
        if (Data.charGain.Count == kindsWithArt)
        {
            return;
        }
        kindsWithArt = Data.charGain.Count;
        JX_DownLoadPatchClass engine = Node.GetOrAdd<JX_DownLoadPatchClass>();
        engine.IsQuiet = true;
        engine.DownLoadCrew();
    }

    private IEnumerator ProcCheckPatchTS()
    {
        uint known = Data.patchTS;
        yield return new Ask<KZ_ClientGetContentTimestamp>(static request => request.Execute())
        {
            IsStep = true,
            StartsQuietly = true,
        }.Run();
        if (Data.patchTS != known)
        {
            CheckPatchFileUpdate();
        }
    }

    private IEnumerator ProcCheckPatchFileUpdate()
    {
        var refresh = new PatchRefresh { IsQuiet = true };
        yield return refresh.Run();
        if (!refresh.IsValid)
        {
            yield break;
        }
        if (JX_PatchCheckClass.PatchExist(all: false))
        {
            KZ_PatchListClass.Instance.Save();
        }
        else
        {
            KZ_MessageDialogClass.Show(
                ST.sys(NewCargoText), null, () => Game.World.LoadScene(KZ_DownLoadPatchClass.SceneName), true);
        }
    }
}
