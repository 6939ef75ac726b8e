namespace Lanterns.App;

/// <summary>Starts a fight as soon as the hangar is open, for `--shipfight`.</summary>
internal sealed class EnemyAhead : Component
{
    public int Enemy { get; set; }

    protected override void OnStart() => StartTask(Fight());

    private IEnumerator Fight()
    {
        yield return new Func<bool>(static () => KZ_AirshipClass.instance?.Node.IsActiveInTree == true);
        // As strong as the strongest enemy on any unlocked voyage.
        float[]? rate = KZ_AirshipQuestTable.Instance.dataMap.Values
            .Where(KZ_AirshipQuestListClass.IsUnlocked).SelectMany(static voyage => voyage.pointList.Values)
            .Where(static station => station.enemy > 0).MaxBy(static station => station.rate[0])?.rate;
        // Different enemies show different skies. Dark ships would be hard to see in the rain.
        if (KZ_AirshipBattleClass.CreateUI()!.Show(Enemy, rate, sky: (Enemy % 4) switch { 0 => 3, 2 => 2, _ => 1 }))
        {
            JX_BGMClass.instance?.Play("BGM/ShipBattle");
            yield return KZ_AirshipBattleClass.IsOver;
        }
        KZ_AirshipBattleClass.DestroyUI();
        JX_BGMClass.instance?.Play(AirshipFeature.HangarMusic);
        Node.Destroy();
    }
}
