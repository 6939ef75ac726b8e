/*
 * Sends the outcome of a battle and takes the reply into the player's data. Execute notes whether
 * the quest was cleared before, clears the raid and event values of the last battle and sends the
 * report. ReadFields then works on the reply: the Fields table writes totals straight to Data and
 * gains to this object, and on success new characters are stored and, unless time ran out, the
 * quest is marked as cleared. The two halves share isAlreadyClear, isTimeout and quest, so Execute
 * must come first.
 */
namespace Lanterns.Logic;

/// <summary>Reports a battle that was won or ran out of time. The reply holds its rewards.</summary>
public sealed class KZ_ClientCompleteQuest() : QuestEndClient("complete_quest")
{
    /// <summary>
    /// Serves both reward and firstReward, filling the existing object in place, as those fields
    /// are readonly.
    /// </summary>
    private static readonly JsonFields<QuestPrize> Rewards = new()
    {
        { "magicStone", static (prize, value) => prize.MagicStone = value.Int },
        { "itemID", static (prize, value) => prize.ItemID = value.Int },
        { "itemCount", static (prize, value) => prize.ItemCount = value.Int },
        { "exGachaTicketID", static (prize, value) => prize.ExGachaTicketID = value.Int },
        { "exGachaTicketCount", static (prize, value) => prize.ExGachaTicketCount = value.Int },
        { "charID", static (prize, value) => prize.CharID = value.Int },
    };

    /// <summary>
    /// Adds to the fields that quest ends share. These setters run before ReadFields tests result,
    /// so what they write to Data doesn't depend on it.
    /// </summary>
    private static readonly JsonFields<KZ_ClientCompleteQuest> Fields = new(SharedByEnds<KZ_ClientCompleteQuest>())
    {
        { "newSoul", static (_, value) => Data.playerData.soul = value.Int },
        { "newExp", static (_, value) => Data.playerData.playerExp = value.Int },
        { "newRank", static (_, value) => Data.playerData.playerRank = value.Int },
        { "maxStamina", static (_, value) => Data.playerData.maxStamina = value.Int },
        { "maxEnergy", static (_, value) => Data.playerData.maxEnergy = value.Int },
        { "maxCost", static (_, value) => Data.playerData.maxCost = value.Int },
        { "friendLimit", static (_, value) => Data.playerData.friendListLimit = value.Int },

        { "addMoney", static (client, value) => client.addMoney = value.Int },
        { "addSoul", static (client, value) => client.addSoul = value.Int },
        { "addExchangePoint", static (client, value) => client.addExchangePoint = value.Int },
        { "addExp", static (client, value) => client.addExp = value.Int },
        { "reward", static (client, value) => Rewards.Read(value, client.reward) },
        { "firstReward", static (client, value) => Rewards.Read(value, client.firstReward) },
        { "newCharacter", static (client, value) => client.charList.AddRange(
            value.Objects.Select(static item => Data.ParseCharDataJSONObject(item, new()))) },
        { "grownCharacter", static (_, value) => Data.UpdateCharacter(Data.ParseCharDataJSONObject(value, new())) },
        { "charDataTS", static (_, value) => Data.charDataTS = value.Long },

        { "item", static (_, value) => Data.ParseItemList(value) },
        { "exGachaTicket", static (_, value) => Data.ParseExGachaTicketList(value) },
        { "exGachaTicketID", static (_, value) => Data.questExGachaTicketID = value.Int },
        { "exGachaTicketAdded", static (_, value) => Data.questExGachaTicketAdded = value.Int },
        { "opened", static (_, value) => Data.OpenRooms(value.Items.Select(static name => name.Word)) },
        { "reloadEventList", static (_, value) => Data.reloadEventList = value.Flag },

        { "pointEventPoint", static (_, value) => Data.PointEventPoint = value.Int },
        { "pointEventGet", static (_, value) => Data.PointEventGet = value.Int },
        { "pointEventOverKill", static (_, value) => Data.PointEventOverKill = value.Int },
        { "pointEventRank", static (_, value) => Data.PointEventRank = value.Int },
        { "newRaidQuestUID", static (_, value) => Data.newRaidQuestUID = value.Int },
        { "newRaidBossHP", static (_, value) => Data.newRaidBossHP = value.Int },
        { "newRaidBossMaxHP", static (_, value) => Data.newRaidBossMaxHP = value.Int },
        { "newRaidLevel", static (_, value) => Data.newRaidLevel = value.Int },
        { "mvpBP", static (_, value) => Data.raidMvpBP = value.Int },
    };

    /// <summary>
    /// The gains only; the new totals of soul and experience reach Data.playerData through newSoul
    /// and newExp, so addSoul and addExp must not be added to them again.
    /// </summary>
    public int addMoney;
    public int addSoul;

    /// <summary>The exchange points that the souls were worth.</summary>
    public int addExchangePoint;
    public int addExp;

    /// <summary>What the quest gives every time, and what it gives only the first time.</summary>
    public readonly QuestPrize reward = new(), firstReward = new();

    /// <summary>The quest had been cleared before.</summary>
    public bool isAlreadyClear;
    /// <summary>
    /// Kept from Execute for ReadFields. A second Execute before the reply would overwrite it and
    /// quest.
    /// </summary>
    private bool isTimeout;
    private int quest;
    public List<KZ_CharData> charList = [];

    /// <summary>The affection that each character has gained. The server doesn't send it yet.</summary>
    public Dictionary<int, int> charAddHeartList = [];

    /// <param name="report">what happened in the battle</param>
    public void Execute(QuestReport report)
    {
        (isAlreadyClear, isTimeout, quest) = (Data.CheckQuestClear(report.QuestID), report.Timeout, report.QuestID);
        // Zeroed before sending, so that a raid or event result of an earlier battle can't pass
        // for one of this battle.
        Data.newRaidQuestUID = Data.newRaidBossHP = Data.newRaidBossMaxHP = Data.newRaidLevel = Data.raidQuestComplete = 0;
        Data.raidOwnerBP = Data.raidJoinBP = Data.raidMvpBP = Data.PointEventGet = Data.PointEventOverKill = 0;
        SendRequest(body =>
        {
            body.Add("questID", report.QuestID.ToString())
                .Add("timestamp", report.Timestamp.ToString())
                .Add("success", report.Success)
                .Add("totalContinue", report.TotalContinue)
                .Add("assistPlayerUID", report.AssistPlayerUID)
                .Add("moneyDrop", report.MoneyDrop)
                .Add("soulDrop", report.SoulDrop)
                .Add("pad", Pad());
            // Slot i pairs a carried item with its use count. All slots are sent; where ItemUsed
            // is shorter, the count is 0, but itemCarryID must have an entry for each.
            for (int i = 0; i < KZ_Define.MAX_BATTLE_ITEM_LIST; i++)
            {
                body.Add($"usedItemID{i}", Data.itemCarryID[i]).Add($"usedItemCount{i}", report.ItemUsed.ElementAtOrDefault(i));
            }
            body.Array("overkillSuccessList", report.OverkillDrops)
                .Array("deadDropSuccessList", report.DeadDrops)
                .Add("ownerUID", report.OwnerUID)
                .Add("raidUID", report.RaidUID)
                .Add("bossDamage", Data.bossDamage)
                .Add("mode", report.Mode)
                .Add("battleTime", report.BattleTime)
                .Add("recordPlayerUID", Data.recordPlayerUID)
                .Add("timeout", report.Timeout ? 1 : 0);
        });
    }

    protected override void ReadFields(Json reply)
    {
        // The newCharacter setter appends, so characters from an earlier reply would otherwise be
        // stored a second time.
        charList.Clear();
        Fields.Read(reply, this);
        if (result)
        {
            // All are stored before the one below is taken off the list, so it is still owned, and
            // KeepSafe can count it in Data.charData.
            charList.ForEach(static character => Data.StoreNewCharacter(character));
            // The character for the first clear is shown as its reward, so it doesn't appear among the finds.
            if (charList.FindLastIndex(character => character.ID == firstReward.CharID) is >= 0 and int guest)
            {
                KeepSafe(charList[guest]);
                // Removing by index takes out one copy. If the reply brings IDs 7, 9 and 7 and the
                // first reward is 7, the list keeps 7 and 9.
                charList.RemoveAt(guest);
            }
            // Uses the answer noted in Execute, since AddClearQuest records the quest as cleared.
            // A timeout is neither a first clear nor recorded.
            Data.isFirstClear = !isAlreadyClear && !isTimeout;
            if (!isTimeout)
            {
                Data.AddClearQuest(quest);
            }
        }
    }

    /// <summary>Locks the character, as the story has no second one: players must unlock it before feeding it to others.</summary>
    private static void KeepSafe(KZ_CharData guest)
    {
        // A count of 1 means that the new character is the only one with this ID. With an older
        // copy the count is 2 and nothing is locked.
        if (Data.charData.Count(one => one.ID == guest.ID) == 1)
        {
            Data.LockChar(guest.UID);
        }
    }
}
