namespace Lanterns.Logic;

/// <content>The report that the server gets after a battle.</content>
public partial class BattleField
{
    /// <summary>Contains everything that matters for the rewards.</summary>
    public QuestReport Report() => new(Quest.ID, Quest.timestamp)
    {
        TotalContinue = Player.continueCount,
        AssistPlayerUID = Player.curAssist?.data.UID ?? 0,
        MoneyDrop = battleReward[0],
        SoulDrop = battleReward[1],
        ItemUsed = itemUsed,
        OverkillDrops = overkillSuccessList,
        DeadDrops = deadDropSuccessList,
        OwnerUID = Quest.ownerUID,
        RaidUID = Quest.raidUID,
        BattleTime = Player.timePass,
        Timeout = isTimeout,
    };
}
