namespace Lanterns.App;

/// <content>Fresh stamina, for a fruit or a magic stone.</content>
public sealed partial class KZ_BattleListStageClass
{
    private const int Restored = 604;

    /// <summary>The apple beside the bar offers it too.</summary>
    public void ShowUseItemDialog() => UseItemDialog.CreateUI()?.Show();

    /// <param name="useTicket">with a fruit, not with a stone</param>
    public void ClientRecoverStamina(bool useTicket) => StartTask(SendClientRecoverStamina(useTicket));

    private static IEnumerator SendClientRecoverStamina(bool useTicket)
    {
        KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, "staminarecover");
        if (!useTicket)
        {
            KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, "cubeuse");
        }
        var ask = new Ask<KZ_ClientRecoverStamina>(request => request.Execute(useTicket ? 1 : 0));
        yield return ask.Run();
        if (ask.Reply != null)
        {
            KZ_MessageClass.ShowSys(Restored);
        }
    }
}
