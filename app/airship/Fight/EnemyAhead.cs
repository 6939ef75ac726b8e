namespace Lanterns.App;

/// <summary>Lets an enemy come as soon as the hangar is open: for whoever wants to look at one fight.</summary>
internal sealed class EnemyAhead : Component
{
    public int Enemy { get; set; }

    protected override void OnStart() => StartTask(Fight());

    private IEnumerator Fight()
    {
        yield return new Func<bool>(static () => KZ_AirshipClass.instance?.Node.IsActiveInTree == true);
        // As strong as whoever waits on the furthest voyage that this ship could fly.
        float[]? rate = KZ_AirshipQuestTable.Instance.dataMap.Values
            .Where(KZ_AirshipQuestListClass.IsUnlocked).SelectMany(static voyage => voyage.pointList.Values)
            .Where(static station => station.enemy > 0).MaxBy(static station => station.rate[0])?.rate;
        // One sees all three skies, and dark ships not in the rain.
        if (KZ_AirshipBattleClass.CreateUI()!.Show(Enemy, rate, sky: (Enemy % 4) switch { 0 => 3, 2 => 2, _ => 1 }))
        {
            yield return KZ_AirshipBattleClass.IsOver;
        }
        KZ_AirshipBattleClass.DestroyUI();
        Node.Destroy();
    }
}
