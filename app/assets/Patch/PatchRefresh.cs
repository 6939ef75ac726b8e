namespace Lanterns.App;

/// <summary>
/// Checks whether the resource server's list of files has changed, and downloads it if so:
/// <code>
/// var refresh = new PatchRefresh();
/// yield return refresh.Run();
/// if (refresh.IsValid &amp;&amp; !JX_PatchCheckClass.PatchExist(KZ_DownLoadPatchClass.downLoadAll)) { ... }
/// </code>
/// If that fails, the list from before counts. Without one, or if the server is only slow, the player can try again or return to the title.
/// </summary>
public sealed class PatchRefresh
{
    private const int FailedText = 12;

    /// <summary>Shows no errors, as the player didn't ask for it.</summary>
    public bool IsQuiet { get; init; }

    /// <summary>Runs when the player gives up. By default, it opens the title.</summary>
    public Action Cancelled { get; init; } = KZ_MessageDialogClass.BackTitleFunc;

    /// <summary>There is a list of the server's files. Only then can missing files be found.</summary>
    public bool IsValid { get; private set; }

    private static KZ_PatchListClass List => KZ_PatchListClass.Instance;

    public IEnumerator Run()
    {
        List.Open();
        while (true)
        {
            Transfer version = Fetch("Ver.txt");
            yield return new Func<bool>(() => version.IsDone);
            if (List.sourceValid && version.Error == null && version.Text.Length > 0 && version.Text == List.FileVersionLocal)
            {
                IsValid = true;
                yield break;
            }

            // Also if the version couldn't be loaded, as the old list may be out of date.
            Transfer list = Fetch(".json");
            yield return new Func<bool>(() => list.IsDone);
            if (list.Error == null && List.Accept(list.Bytes, version.Text))
            {
                IsValid = true;
                yield break;
            }
            KZ_Log.Error($"The patch list didn't come: {list.Error ?? "it is damaged"}");
            if (List.sourceValid && list is { Error: not null, IsTooLate: false })
            {
                IsValid = true;
                yield break;
            }
            if (IsQuiet)
            {
                yield break;
            }
            if (list.Error == null)
            {
                KZ_MessageDialogClass.Show(ST.sys(FailedText), null, Cancelled, closeOK: true);
                yield break;
            }

            bool? again = null;
            using (KZ_ConnectingMsgClass.Show(Game.Current.Tasks.Current!))
            {
                KZ_ConnectingMsgClass.ReConnecting(() => again = true, () => again = false);
                yield return new Func<bool>(() => again != null);
            }
            if (again == false)
            {
                Cancelled();
                yield break;
            }
        }
    }

    private static Transfer Fetch(string file) =>
        Game.Current.Web.Get(PatchAddress.Of(KZ_PatchListClass.FileName(file)), Download.Fresh);
}
