namespace Lanterns.App;

/// <content>Fresh stamina, for a fruit or a magic stone.</content>
public sealed partial class KZ_BattleListStageClass
{
    private const int Restored = 604, IsFull = 1303301, FillUp = 1303302;

    /// <summary>The player is too tired for a quest.</summary>
    public void ShowUseItemDialog() => UseItemDialog.CreateUI()?.Show();

    /// <summary>Nobody has to be tired first.</summary>
    public void AppleClick()
    {
        if (Data.playerData.stamina >= Data.playerData.maxStamina)
        {
            KZ_MessageClass.Show(IsFull);
        }
        else
        {
            UseItemDialog.CreateUI()?.Show(FillUp);
        }
    }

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
