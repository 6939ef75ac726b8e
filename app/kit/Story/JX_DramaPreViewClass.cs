namespace Lanterns.App;

/// <summary>Plays a script outside the game, for its author: see the layout "Story/Preview".</summary>
public sealed class JX_DramaPreViewClass : Component
{
    public string dramaName { get; set; } = "";

    public void ShowDrama()
    {
        if (dramaName.Length > 0)
        {
            Begin(Load());
        }
    }

    /// <summary>Plays the script that is already loaded.</summary>
    public void ShowDramaFromData() => Begin(null);

    protected override void OnStart()
    {
        // Scripts contain the player's name.
        KZ_PlayerData player = KZ_GlobalData.Instance.playerData;
        player.playerName = player.playerName.Length > 0 ? player.playerName : "Mirelle";
        ShowDrama();
    }

    private void Begin(IEnumerator? loading)
    {
        StopTasks();
        JX_DramaClass.DestroyUI();
        StartTask(Play(loading));
    }

    private IEnumerator Load()
    {
        JX_DramaLoaderClass loader = Node.GetOrAdd<JX_DramaLoaderClass>();
        loader.LoadDrama(dramaName);
        yield return new Func<bool>(() => loader.Loaded);
    }

    private static IEnumerator Play(IEnumerator? loading)
    {
        yield return loading;
        if (!JX_DramaTableClass.Instance.notExist)
        {
            JX_DramaClass.CreateUI()?.ShowDrama(JX_DramaClass.DestroyUI);
        }
    }
}
