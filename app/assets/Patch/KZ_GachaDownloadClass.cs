namespace Lanterns.App;

/// <summary>Fetches the art of characters before a screen shows them, while the player waits.</summary>
public sealed class KZ_GachaDownloadClass : Component
{
    /// <summary>The last download has ended.</summary>
    public bool Loaded { get; private set; }

    /// <summary>Covers the screen meanwhile.</summary>
    public bool LoadingBar { get; set; } = true;

    /// <summary>Gives up silently when a file fails, for pictures that the player doesn't wait for.</summary>
    public bool DisableErr { get; set; }

    /// <summary>Fetches a character with their first voice, and the tables that contain new characters.</summary>
    public GameTask DownloadPatch(int charID)
    {
        string[] tables = ["KZ_CharacterFullPosDefine", "KZ_StringTable", "KZ_AllCharLevel"];
        List<string> paths =
        [
            .. KZ_PatchListClass.Instance.PatchTable.Of("GameData").Keys
                .Where(file => tables.Any(file.StartsWith)).Select(static file => "GameData/" + file),
            .. Art([charID], cutIn: true, battle: false),
        ];
        if (KZ_GlobalData.Instance.CharVoiceEnabled &&
            KZ_CharacterTable.Instance.GetCharDefine(charID).Voice.Appear.FirstOrDefault() is { Length: > 0 } voice)
        {
            paths.Add("Voice/" + voice);
        }
        return Begin(paths);
    }

    /// <param name="idList">0 is ignored</param>
    /// <param name="cutIn">also downloads faces, and names of skills</param>
    /// <param name="battle">also downloads figures</param>
    public GameTask DownloadPatch(IEnumerable<int> idList, bool cutIn, bool battle) => Begin([.. Art(idList, cutIn, battle)]);

    private static IEnumerable<string> Art(IEnumerable<int> ids, bool cutIn, bool battle)
    {
        KZ_CharacterTable table = KZ_CharacterTable.Instance;
        foreach (int id in ids.Where(static id => id != 0))
        {
            yield return table.CharFullFile(id);
            yield return $"CharBox/Box_Mon_{table.ResolveCharIconAlias(id):D4}";
            if (cutIn)
            {
                int face = table.ResolveCutInAlias(id);
                yield return $"CutInNew/Cut-in_Monster{face:D4}";
                yield return $"CutIn{KZ_Define.GetLocalizationPath()}/Cut-in_Monster{face:D4}-skill";
            }
            if (battle)
            {
                yield return table.BattleCharFile(id);
            }
        }
    }

    private GameTask Begin(List<string> paths)
    {
        Loaded = paths.Count == 0;
        return StartTask(Run(paths));
    }

    private IEnumerator Run(List<string> paths)
    {
        if (paths.Count == 0)
        {
            yield break;
        }
        using (LoadingBar ? KZ_ConnectingMsgClass.Show(this) : null)
        {
            JX_DownLoadPatchClass engine = Node.GetOrAdd<JX_DownLoadPatchClass>();
            engine.IsQuiet = DisableErr;
            yield return engine.DownLoad(paths);
            yield return GameTables.Reload(engine.GetGameDataList());
            Loaded = true;
        }
    }
}
