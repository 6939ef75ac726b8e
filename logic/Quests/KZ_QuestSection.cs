/*
 * Reads one wave into its enemies and ground states, both through Fill, for KZ_QuestPrediction to
 * append to its sectionList.
 */
namespace Lanterns.Logic;

/// <summary>One wave of a quest.</summary>
public sealed class KZ_QuestSection
{
    private static readonly JsonFields<KZ_QuestSection> Fields = new()
    {
        { "enemy", static (section, value) => Fill(section.enemyList, value, KZ_EnemyConfig.ParseJSONObject) },
        {
            "terrainState", static (section, value) =>
                Fill(section.terrainStateLauncher, value, KZ_TerrainStateLauncher.ParseJSONObject)
        },
    };

    public List<KZ_EnemyConfig> enemyList { get; } = [];

    public List<KZ_TerrainStateLauncher> terrainStateLauncher { get; } = [];

    public static KZ_QuestSection ParseJSONObject(Json json) => Fields.Read(json, new());

    /// <summary>
    /// OfType drops the nulls that a reader returns: launchers with ids 5, 0 and 7 leave two
    /// entries, since ids below 1 give null.
    /// </summary>
    private static void Fill<T>(List<T> list, Json items, Func<Json, T?> read)
        where T : class => list.AddRange(items.Items.Select(read).OfType<T>());
}
