namespace Lanterns.App;

/// <summary>Plays the episodes of a character, over whatever is open.</summary>
public sealed class Episode : Component
{
    private const int TooStrange = 2306101, NobodyAboard = 2306102;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>Whether the character has episodes, open or not.</summary>
    public static bool Has(KZ_CharacterDefine who) => Data.charDramaEnabled && Of(who).Count > 0;

    /// <summary>Whether there is an open episode that the player hasn't read.</summary>
    public static bool IsNew(KZ_CharacterDefine who) =>
        Has(who) && Find(who, Data.FindCharAllBySynGroup(who.syncGroup)) is { } episode && !Data.dramaRead.Contains(episode.id);

    /// <summary>Plays the first open episode that is unread, or else the last one. If none is open, a note says why.</summary>
    /// <param name="begins">called when the episode is loaded, right before it starts</param>
    /// <param name="ended">called when the player has read or skipped it</param>
    public void Play(KZ_CharacterDefine who, Action? begins = null, Action? ended = null)
    {
        List<KZ_CharData> aboard = Data.FindCharAllBySynGroup(who.syncGroup);
        if (aboard.Count == 0)
        {
            KZ_MessageClass.Show(NobodyAboard);
        }
        else if (Find(who, aboard) is { } episode)
        {
            StopTasks();
            StartTask(Play(episode, begins, ended));
        }
        else
        {
            int level = Of(who).Select(static episode => episode.heartLevel).DefaultIfEmpty().Min();
            KZ_MessageClass.Show(ST.s(TooStrange).Replace("{0}", ST.s(ST.CHAR_NAME + who.ID)).Replace("{1}", $"{level}"));
        }
    }

    /// <summary>Evolved characters without episodes of their own have those of their first form.</summary>
    private static List<JX_CharDramaCondition> Of(KZ_CharacterDefine who) =>
        JX_CharDramaTable.Instance.Find(who.ID).drama is { Count: > 0 } own ? own : JX_CharDramaTable.Instance.Find(who.syncGroup).drama;

    private static JX_CharDramaCondition? Find(KZ_CharacterDefine who, List<KZ_CharData> aboard)
    {
        int heart = Data.charHeartEnabled
            ? JX_CharHeartSettingTable.Instance.GetHeartLevel(Data.charHeartList.GetValueOrDefault(who.syncGroup))
            : int.MaxValue;
        List<JX_CharDramaCondition> open = Of(who).FindAll(episode => episode.heartLevel <= heart && aboard.Exists(episode.Check));
        return open.Find(static episode => !Data.dramaRead.Contains(episode.id)) ?? open.LastOrDefault();
    }

    private IEnumerator Play(JX_CharDramaCondition episode, Action? begins, Action? ended)
    {
        JX_DramaLoaderClass loader = Node.GetOrAdd<JX_DramaLoaderClass>();
        loader.LoadDrama(episode.drama);
        yield return new Func<bool>(() => loader.Loaded);
        if (JX_DramaTableClass.Instance.notExist)
        {
            yield break;
        }
        begins?.Invoke();
        JX_DramaClass.CreateUI()?.ShowDrama(() =>
        {
            if (Data.dramaRead.Add(episode.id))
            {
                Data.Save();
            }
            JX_DramaClass.DestroyUI();
            ended?.Invoke();
        });
    }
}
