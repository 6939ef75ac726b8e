namespace Lanterns.Logic;

/// <content>What screens tell each other on the way.</content>
public sealed partial class KZ_GlobalData
{
    public KZ_NextScene nextScene = KZ_NextScene.INIT;

    /// <summary>The large download after the tutorial is due.</summary>
    public bool firstDownloadPatch;
    public bool haveMiniGameReward;
    public bool firstLoginAfterTutorial;

    /// <summary>The notices were shown since the game was entered.</summary>
    public bool noticeFlag;

    /// <summary>A tips picture loads; the tables hold back meanwhile.</summary>
    public bool tipsWait;
    public bool socialNetworkInit;

    /// <summary>The marks of something new, see <see cref="KZ_Define.UI_HIMTS_CHAR"/>.</summary>
    public List<int> UIHimts = [];

    /// <summary>The text that runs across the screen.</summary>
    public string marqueeTexts = "";

    /// <summary>Digests of the server's lists; a list is fetched again when its digest has changed.</summary>
    public string md5LoginGift = "";
    public string md5WelcomeBackGift = "";
    public string md5Banner = "";
    public string md5GachaBanner = "";
    public string md5Notice = "";
    public string md5ShopBanner = "";

    /// <summary>The titles that the player has.</summary>
    public List<int> playerGainTitle = [];

    /// <summary>By map.</summary>
    public Dictionary<int, JX_ExploreData> exploreMap = [];
    public KZ_AirShipData airshipData = new();
    public List<KZ_AirShipWorldBossData> airShipBossList = [];

    public void AddHimts(int id) => UIHimts.Add(id);

    public void ClearHimts(int id) => UIHimts.RemoveAll(himt => himt == id);

    public bool FindHimts(int id) => id > 0 && UIHimts.Contains(id);

    public void ParseTimelyInfo(Json json) =>
        marqueeTexts = json.AllOf("marqueeTexts").LastOrDefault().Text ?? marqueeTexts;

    private void ResetFeatures()
    {
        OpenedRooms.Clear();
        dailyFirstGacha = false;
        freeGacha = 0;
        exploreMap.Clear();
        giftExchangeTimeStamp = 0;
        giftExchangeDataList.Clear();
        giftExchangeCountList.Clear();
        airshipData = new();
        airShipBossList.Clear();
    }
}
