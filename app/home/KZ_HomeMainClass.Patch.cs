namespace Lanterns.App;

/// <content>Checks for new downloads without holding up the player.</content>
public sealed partial class KZ_HomeMainClass
{
    private const int NewCargoText = 9;

    public void CheckPatchTS() => StartTask(ProcCheckPatchTS());

    public void CheckPatchFileUpdate() => StartTask(ProcCheckPatchFileUpdate());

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
