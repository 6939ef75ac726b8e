namespace Lanterns.Logic;

/// <summary>Logs the player in. The reply holds most of the account.</summary>
public sealed class KZ_ClientEnterGame() : KZ_Client("enter_game"), IWithNotice
{
    private static readonly JsonFields<KZ_ClientEnterGame> Fields =
        new([.. Shared<KZ_ClientEnterGame>(), .. IWithNotice.Fields<KZ_ClientEnterGame>()])
        {
            { "charDataTS", static (client, value) => client.serverCharDataTS = value.Long },
            { "backendInheritance", static (client, value) => client.isBackendInheritance = value.IsObject },
            { "unknownPlayer", static (client, value) => client.isUnknown = value.Flag },
            { "player", static (client, value) =>
                {
                    if (client.result)
                    {
                        Data.ParsePlayerJSONObject(value);
                    }
                }
            },
            { "staminaRecoverTime", static (_, value) => Data.staminaRecoverTime = value.Int },
            { "energyRecoverTime", static (_, value) => Data.energyRecoverTime = value.Int },
            { "serverTS", static (_, value) =>
                {
                    Data.UpdateServerTime((uint)value.Long, true);
                    NumberFrom(value.Long);
                }
            },
            { "serverTZOffset", static (_, value) => Data.UpdateServerTimeZoneOffset(value.Int) },
            { "contentTS", static (_, value) => Data.contentTS = (uint)value.Long },
            { "patchTS", static (_, value) => Data.patchTS = (uint)value.Long },
            { "weekDay", static (_, value) => Data.weekDay = value.Int },
            { "weekNumber", static (_, value) => Data.weekNumber = value.Int },

            { "systemItem", static (_, value) => Data.ParseSystemItem(value) },
            { "item", static (_, value) => Data.ParseItemList(value) },
            { "exGachaTicket", static (_, value) => Data.ParseExGachaTicketList(value) },

            { "questClear", static (_, value) => IfArray(value, Data.ParseQuestClear) },
            { "charGain2", static (_, value) => IfArray(value, Data.ReadGained) },
            { "exploreCharUIDList", static (_, value) => Data.ReadExploring(value) },
            { "partyTeamLimit", static (_, value) => Data.SetPartyLimit(value.Int) },
            { "party", static (_, value) =>
                {
                    // The game may have been closed before the server heard of a change.
                    if (Data.partyChanges == 0)
                    {
                        IfArray(value, Data.FillParties);
                    }
                }
            },

            { "airship", static (_, value) => Data.airshipData.ParseJsonReply(value) },
            { "airshipQuestClear", static (_, value) => Data.airshipData.ParseQuestJsonReply(value) },
            { "charUpgradeRateUpInfo", static (_, value) => Data.ParseCharUpgradeRateUpInfo(value) },
            { "pointEventID", static (_, value) => Data.pointEventID = value.Int },
            { "pointEventStartTime", static (_, value) => Data.pointEventTimes = Data.pointEventTimes with { Start = value.Word } },
            { "pointEventEndTime", static (_, value) => Data.pointEventTimes = Data.pointEventTimes with { End = value.Word } },
            { "pointEventQuest", static (_, value) => Data.ReadPointEventQuests(value) },
            { "raidEventID", static (_, value) => Data.raidEventID = value.Int },
            { "raidEventStartTime", static (_, value) => Data.raidEventTimes = Data.raidEventTimes with { Start = value.Word } },
            { "raidEventEndTime", static (_, value) => Data.raidEventTimes = Data.raidEventTimes with { End = value.Word } },

            { "monthLoginCount", static (_, value) => Data.newMonthLoginCount = value.Int },
            { "welcomeBackFlag", static (_, value) =>
                {
                    Data.isWelcomeBackPeriod = value.Flag;
                    if (!value.Flag)
                    {
                        Data.welcomeBackDayCount = Data.welcomeBackDayCountNew = 0;
                    }
                }
            },
            { "welcomeBackDayCount", static (_, value) => Data.welcomeBackDayCountNew = value.Int },
            { "eventLoginCount", static (_, value) => Data.eventLoginCountNew = value.Int },
            { "eventLoginGift", static (_, value) => Data.eventLoginGift = KZ_LoginGift.Parse(value) },
            { "friendPointAdd", static (_, value) => Data.friendPointAdd = value.Int },

            { "md5LoginGift", static (_, value) => Data.md5LoginGift = value.Word },
            { "md5WelcomeBackGift", static (_, value) => Data.md5WelcomeBackGift = value.Word },
            { "md5Banner", static (_, value) => Data.md5Banner = value.Word },
            { "md5GachaBanner", static (_, value) => Data.md5GachaBanner = value.Word },
            { "md5Notice", static (_, value) => Data.md5Notice = value.Word },
            { "md5ShopBanner", static (_, value) => Data.md5ShopBanner = value.Word },

            { "welcomepack", static (_, value) => Data.FirstBuyGoods = value.Flag },
            { "monthlyExpense", static (_, value) => Data.TotalExpense = value.Int },
            { "dailyFirstGacha", static (_, value) => Data.dailyFirstGacha = value.Flag },
            { "freeGacha", static (_, value) => Data.freeGacha = value.Int },
            { "buyCount", static (_, value) => Data.ParseShopBuyCountJSONKV("buyCount", value) },
            { "buyResetTime", static (_, value) => Data.ParseShopBuyCountJSONKV("buyResetTime", value) },
            { "bindingCode", static (_, value) => Data.bindingCode = value.Word },
            { "bindingTime", static (_, value) => Data.bindingTime = value.Long },
            { "bindingExpiryTime", static (_, value) => Data.bindingExpiryTime = value.Long },

            { "LoadFromCache", static (_, value) => Data.LoadFromCache = value.Flag },
            { "IconLoadFromCache", static (_, value) => Data.IconLoadFromCache = value.Flag },
            { "pushNotificationEnabled", static (_, value) => Data.pushNotificationEnabled = value.Flag },
            { "logLevel", static (_, value) =>
                {
                    // On their own computers, developers choose the level themselves.
                    if (Settings.Current.Platform is not (0 or 7))
                    {
                        KZ_Log.logLevel = (KZ_LogLevel)value.Int;
                    }
                }
            },
        };

    /// <summary>The time stamp of the player's characters. If it has changed, they are fetched again.</summary>
    public long serverCharDataTS;

    /// <summary>The game's support has moved the account to another device.</summary>
    public bool isBackendInheritance;

    /// <summary>The server doesn't know this account: it was lost, or has moved to another device.</summary>
    public bool isUnknown;

    /// <summary>The whole reply, in which other features read their own members.</summary>
    public Json Reply { get; private set; }

    public bool showNotice { get; set; }

    public KZ_Notice? notice { get; set; }

    protected override bool NeedsDecoding => true;

    public void Execute() => SendRequest(static body => body.Add("pad", Pad()));

    protected override void ParseReply(Json reply)
    {
        Reply = reply;
        Data.ParseSystemEnabledFlag(reply);
        Fields.Read(reply, this);
        if (!result)
        {
            return;
        }
        if (Data.newMonthLoginCount != Data.monthLoginCount)
        {
            Data.AgeConfirm = 0;
        }
        Data.mailList.Clear();
        Data.newMailCount = Data.friendRequest = 0;
        Data.loaded = true;
    }
}
