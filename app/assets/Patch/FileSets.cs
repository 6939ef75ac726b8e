namespace Lanterns.App;

/// <summary>The files that different parts of the game need, by folder. Names that the server doesn't know are ignored.</summary>
internal static class FileSets
{
    /// <summary>Characters who can join in the first hour.</summary>
    private static readonly int[] FirstCharacters = [1, 3, 5, 6, 7, 9, 11, 14, 18, 36, 38, 40];

    /// <summary>Characters whom every player meets on a screen: at the post office, and at feasts.</summary>
    private static readonly int[] Hosts = [24, 46, 62];

    /// <summary>Folders that the first hour doesn't need.</summary>
    private static readonly string[] LaterFolders = ["GameData", "Event", "Airship"];

    private static PatchTable Server => KZ_PatchListClass.Instance.PatchTable;

    private static KZ_CharacterTable Characters => KZ_CharacterTable.Instance;

    private static string Language => KZ_Define.GetLocalizationPath();

    public static IEnumerable<(string Folder, IEnumerable<string> Files)> All =>
        Server.Select(static folder => (folder.Key, (IEnumerable<string>)folder.Value.Keys));

    /// <summary>Everything except stories, and the art of characters that the player neither has nor meets on a screen.</summary>
    public static IEnumerable<(string Folder, IEnumerable<string> Files)> Mini =>
        General.Concat(Crew);

    /// <summary>The art of the player's characters, and of the hosts.</summary>
    public static IEnumerable<(string Folder, IEnumerable<string> Files)> Crew =>
        ArtOf([.. KZ_GlobalData.Instance.charData.Select(static character => character.ID).Union(Hosts)]);

    /// <summary>What the first hour needs.</summary>
    public static IEnumerable<(string Folder, IEnumerable<string> Files)> Tutorial =>
        General.Where(static folder => !LaterFolders.Contains(folder.Folder)).Concat(ArtOf(FirstCharacters));

    private static IEnumerable<(string Folder, IEnumerable<string> Files)> General
    {
        get
        {
            string[] art = ["BattleChar", "CharFull", "CutInNew", "CutIn" + Language, "Drama", "Voice"];
            return All.Where(folder => !art.Contains(folder.Folder));
        }
    }

    public static IEnumerable<(string Folder, IEnumerable<string> Files)> ArtOf(IReadOnlyCollection<int> ids) =>
    [
        ("BattleChar", ids.Select(static id => $"BattleChar{Characters.ResolveBattleCharAlias(id):D4}Prefab")),
        ("CharFull", ids.Select(static id => $"Mon_{Characters.ResolveCharFullPicAlias(id):D4}_n")),
        ("CutInNew", ids.Select(static id => $"Cut-in_Monster{Characters.ResolveCutInAlias(id):D4}")),
        ("CutIn" + Language, ids.Select(static id => $"Cut-in_Monster{Characters.ResolveCutInAlias(id):D4}-skill")),
        ("Voice", ids.SelectMany(VoicesOf)),
    ];

    /// <param name="paths">"BGM/Title", with or without an extension</param>
    public static IEnumerable<(string Folder, IEnumerable<string> Files)> Named(IEnumerable<string> paths) => paths
        .Where(static path => path.Contains('/'))
        .GroupBy(static path => path[..path.LastIndexOf('/')], static path => Path.GetFileNameWithoutExtension(path))
        .Select(static folder => (folder.Key, (IEnumerable<string>)folder));

    public static IEnumerable<string> VoicesOf(int charID)
    {
        KZ_CharacterVoiceDefine voice = Characters.GetCharDefine(charID).Voice;
        return [.. voice.Attack, .. voice.Appear, .. voice.Skill, .. voice.Win];
    }
}
