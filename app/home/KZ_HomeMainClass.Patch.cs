namespace Lanterns.App;

/// <content>Checks for new downloads without holding up the player.</content>
public sealed partial class KZ_HomeMainClass
{
    private const int NewCargoText = 9;

    /// <summary>What <see cref="KZ_GlobalData.Boardings"/> was when the whole crew had their art.</summary>
    private int boardings;

    public void CheckPatchTS() => StartTask(ProcCheckPatchTS());

    public void CheckPatchFileUpdate() => StartTask(ProcCheckPatchFileUpdate());

    /// <summary>
    /// Downloads the art and voices of whoever has come aboard, in the background. Otherwise the next login would begin with a
    /// download, and lead back to the title. What the player is waiting for comes first.
    /// </summary>
    private void FetchArtOfNewcomers()
    {
        if (boardings == Data.Boardings || KZ_ConnectingMsgClass.IsConnection())
        {
            return;
        }
        boardings = Data.Boardings;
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
