namespace Lanterns.Logic;

/// <summary>One wave of a quest.</summary>
public sealed class KZ_QuestSection
{
    public List<KZ_EnemyConfig> enemyList { get; } = [];

    public List<KZ_TerrainStateLauncher> terrainStateLauncher { get; } = [];
}
