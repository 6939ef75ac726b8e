namespace Lanterns.Logic;

public enum KZ_Localization
{
    TraditionalChinese = 0,
    Japanese = 1,
    SimplifiedChinese = 2,
    English = 3,
}

public enum KZ_ServerType
{
    TestServer = 0,
    AdHoc = 1,
    ProductionServer = 2,
}

public enum KZ_ExpDisplayStyle
{
    PORTION = 0,
    REMAIN = 1,
}

/// <summary>What this build was made for, and the language that the player reads now.</summary>
public sealed class KZ_ProjectSetting : Lasting<KZ_ProjectSetting>
{
    public KZ_Localization buildLocalization = KZ_Localization.TraditionalChinese;
    public KZ_Localization localization = KZ_Localization.TraditionalChinese;
    public KZ_ServerType server = KZ_ServerType.TestServer;

    /// <summary>On a machine at a festival, the account for visitors who have none with them; 0 everywhere else.</summary>
    public int liveEventUID;
}
