namespace Lanterns.App;

/// <summary>A character's own story, played over whatever is open.</summary>
public sealed class Episode : Component
{
    private const int TooStrange = 2306101, NobodyAboard = 2306102;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The dearest friends tell most: the last one that their affection has opened. Without one a note says why.</summary>
    public void Play(KZ_CharacterDefine who)
    {
        List<KZ_CharData> aboard = Data.FindCharAllBySynGroup(who.syncGroup);
        if (aboard.Count == 0)
        {
            KZ_MessageClass.Show(NobodyAboard);
            return;
        }
        int heart = Data.charHeartEnabled
            ? JX_CharHeartSettingTable.Instance.GetHeartLevel(Data.charHeartList.GetValueOrDefault(who.syncGroup))
            : int.MaxValue;
        JX_CharDramaCondition? episode = JX_CharDramaTable.Instance.Find(who.ID).drama
            .FindLast(episode => episode.heartLevel <= heart && aboard.Exists(episode.Check));
        if (episode == null)
        {
            KZ_MessageClass.Show(ST.s(TooStrange).Replace("{0}", ST.s(ST.CHAR_NAME + who.ID)));
            return;
        }
        StopTasks();
        StartTask(Play(episode.drama));
    }

    private IEnumerator Play(string script)
    {
        JX_DramaLoaderClass loader = Node.GetOrAdd<JX_DramaLoaderClass>();
        loader.LoadDrama(script);
        yield return new Func<bool>(() => loader.Loaded);
        if (!JX_DramaTableClass.Instance.notExist)
        {
            JX_DramaClass.CreateUI()?.ShowDrama(JX_DramaClass.DestroyUI);
        }
    }
}
