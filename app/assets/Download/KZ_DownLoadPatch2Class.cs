namespace Lanterns.App;

/// <summary>
/// The scene that downloads what the next battle or the home screen needs, and then opens it. Call the "Add" methods first to say
/// what that is. Files that the device has already are skipped.
/// </summary>
public sealed class KZ_DownLoadPatch2Class : Component
{
    public const string SceneName = "KZ_DownPatchScene2";

    private const int LoadingText = 13;

    [Child("ValiLayer")] private readonly Node ValiLayer = null!;
    [Child("Panel")] private readonly DownloadPanel panel = null!;

    private static Wishes Asked => Game.Own<Wishes>();

    private static KZ_CharacterTable Characters => KZ_CharacterTable.Instance;

    private static PatchTable Server => KZ_PatchListClass.Instance.PatchTable;

    public static void AddCharCutIn(int charID)
    {
        string face = $"Cut-in_Monster{Characters.ResolveCutInAlias(charID):D4}";
        Asked.Art.Add("CutInNew/" + face);
        Asked.Art.Add($"CutIn{KZ_Define.GetLocalizationPath()}/{face}-skill");
    }

    public static void AddCharBattle(int charID) =>
        Asked.Art.Add(Characters.BattleCharFile(charID));

    public static void AddCharFull(int charID) => Asked.Art.Add(Characters.CharFullFile(charID));

    public static void AddCharBattleAll(int charID)
    {
        AddCharCutIn(charID);
        AddCharBattle(charID);
        Asked.Art.UnionWith(FileSets.VoicesOf(charID).Select(static voice => $"Voice/{voice}"));
    }

    public static void AddCharAll(int charID)
    {
        AddCharBattleAll(charID);
        AddCharFull(charID);
    }

    /// <summary>A picture in the player's language.</summary>
    public static void AddUI(string id) => Asked.UI.Add($"{KZ_Define.GetLocalizationPath()}/UI/{id}");

    public static void AddBattleEffect() => AddFolder("BattleEffect");

    public static void AddSound() => AddFolder("Sound");

    /// <summary>Whether this scene is needed. Pictures in the player's language alone don't need it.</summary>
    public static bool HaveChar() => Asked.Art.Count > 0;

    public static bool HaveUI() => Asked.UI.Count > 0;

    public static void ClearList()
    {
        Asked.Art.Clear();
        Asked.UI.Clear();
    }

    protected override void OnStart() => StartTask(ClientLoadPatch());

    protected override void OnDestroyed() => ClearList();

    private static void AddFolder(string folder) => Asked.Art.UnionWith(Server.Of(folder).Keys.Select(file => $"{folder}/{file}"));

    private IEnumerator ClientLoadPatch()
    {
        yield return panel.AskToSkip();
        JX_DownLoadPatchClass engine = Node.GetOrAdd<JX_DownLoadPatchClass>();
        GameTask download = engine.DownLoad([.. Asked.Art, .. Asked.UI]);
        yield return new Func<bool>(() => engine.isBuildList);
        if (engine.downLoadTotal > 0)
        {
            ValiLayer.Active = false;
            panel.Message = ST.sys(LoadingText);
            yield return panel.Follow(engine, download);
        }
        yield return null;
        Game.World.LoadScene(DownloadPanel.NextScene);
    }

    private sealed class Wishes
    {
        public HashSet<string> Art { get; } = [];

        public HashSet<string> UI { get; } = [];
    }
}
