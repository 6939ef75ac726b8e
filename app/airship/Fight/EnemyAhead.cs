namespace Lanterns.App;

/// <summary>Lets an enemy come as soon as the hangar is open: for whoever wants to look at one fight.</summary>
internal sealed class EnemyAhead : Component
{
    public int Enemy { get; set; }

    protected override void OnStart() => StartTask(Fight());

    private IEnumerator Fight()
    {
        yield return new Func<bool>(static () => KZ_AirshipClass.instance?.Node.IsActiveInTree == true);
        if (KZ_AirshipBattleClass.CreateUI()!.Show(Enemy))
        {
            yield return KZ_AirshipBattleClass.IsOver;
        }
        KZ_AirshipBattleClass.DestroyUI();
        Node.Destroy();
    }
}
