namespace Lanterns.Logic;

/// <content>What a battle leaves for the screens after it.</content>
public sealed partial class KZ_GlobalData
{
    public bool isBattleWin;
    public bool isFirstClear;
    public int firstRewardMagicStone;
    public int firstRewardExGachaTicketID;
    public int firstRewardExGachaTicketCount;
    public int firstRewardCharID;
    public int firstRewardItemID;
    public int firstRewardItemCount;
    public int rewardItemID;
    public int rewardItemCount;
    public int rewardExGachaTicketID;
    public int rewardExGachaTicketCount;
    public int rewardCharID;

    /// <summary>Rank and experience before the battle; the result screen counts them up.</summary>
    public int lastPlayerRank;
    public int lastPlayerExp;
    public int addMoney;
    public int addSoul;
    public int addExchangePoint;
    public int addPlayerExp;
    public List<KZ_EggDrop> newCharList = [];
    public List<KZ_ItemData> newItemList = [];
    public int questExGachaTicketID;
    public int questExGachaTicketAdded;
    public Dictionary<int, int> charAddHeartList = [];
    public int turnCount;
    public int continueCount;
    public int sectionTurnCount;
    public float timePass;
    public int recordPlayerUID;
    public int liveDefaultPlayerUID;

    /// <summary>What was done to the raid boss.</summary>
    public int bossDamage;

    /// <summary>The last raid, as the server counted it.</summary>
    public int raidQuestComplete;
    public int raidOwnerBP;
    public int raidJoinBP;
    public int raidMvpBP;
    public int newRaidQuestUID;
    public int newRaidBossHP;
    public int newRaidBossMaxHP;
    public int newRaidLevel;

    /// <summary>The files that resume a battle are written so that people can read them.</summary>
    public bool snapshotDecoded;

    public KZ_RaidBossInfo raidQuestInfo { get; } = new();

    /// <summary>How much experience the next rank still takes.</summary>
    public int GetNextRankExpNeed(int curExp) => lastPlayerRank is >= 0 and < KZ_Define.MAX_PLAYER_RANK
        ? KZ_PlayerRankTable.Instance.rankTable[lastPlayerRank + 1].exp - curExp
        : 0;

    public bool CanRankUp() => lastPlayerRank is >= 0 and < KZ_Define.MAX_PLAYER_RANK &&
        playerData.playerExp >= KZ_PlayerRankTable.Instance.rankTable[lastPlayerRank + 1].exp;

    public bool RankUp()
    {
        bool can = CanRankUp();
        lastPlayerRank += can ? 1 : 0;
        return can;
    }

    public void AddExp(int expAdd) => playerData.playerExp += expAdd;

    private void ResetBattle()
    {
        recordPlayerUID = liveDefaultPlayerUID = continueCount = sectionTurnCount = turnCount = bossDamage = 0;
        timePass = 0;
    }
}
