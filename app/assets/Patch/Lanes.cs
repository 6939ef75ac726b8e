namespace Lanterns.App;

/// <summary>The order in which folders are downloaded, and how many of their files at once.</summary>
internal static class Lanes
{
    private static readonly string[] First = ["GameData", "CharBox", "Other", "QuestIcon", "Voice"];

    private static string SkillNames => "CutIn" + KZ_Define.GetLocalizationPath();

    /// <summary>How many files of a folder are downloaded at once: fewer if they are large.</summary>
    public static int Of(string folder) => folder switch
    {
        _ when Begins(folder, "BGM", "BattleBG") => 2,
        _ when Begins(folder, "CharBox", "GameData", "QuestIcon", "Voice") => 5,
        _ => 4,
    };

    /// <summary>Folders with small files alternate with the others. Faces come first.</summary>
    public static IEnumerable<string> Order(IReadOnlyList<string> folders)
    {
        List<string> small = folders.Where(IsFirst).OrderByDescending(static folder => folder == "CharBox").ToList();
        List<string> others = folders.Where(static folder => !IsFirst(folder)).ToList();
        for (int i = 0; i < Math.Max(small.Count, others.Count); i++)
        {
            if (i < small.Count)
            {
                yield return small[i];
            }
            if (i < others.Count)
            {
                yield return others[i];
            }
        }
    }

    private static bool IsFirst(string folder) => Begins(folder, First) || folder == SkillNames;

    private static bool Begins(string folder, params string[] words) =>
        words.Any(word => folder.StartsWith(word, StringComparison.Ordinal));
}
