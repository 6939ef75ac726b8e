namespace Lanterns.Logic;

/// <summary>A picture that is shown for a limited time, and what tapping it does.</summary>
public sealed class KZ_BannerDefine
{
    public enum BANNER_TYPE
    {
        NONE = 0,
        NOTICE = 1,
        GACHA = 2,
        URL = 3,
        QUEST = 4,
        TOFRIEND = 5,
        QUEST_ZONE = 6,
        EVENT = 7,
        SHOP = 8,
        BUYQUEST = 9,
        RAIDBOSS = 10,
        POINTEVENT = 11,
    }

    private static readonly (string, Action<KZ_BannerDefine, Json>)[] Basics =
    [
        ("type", static (banner, value) => banner.Type = (BANNER_TYPE)value.Int),
        ("title", static (banner, value) => banner.title = value.Word),
        ("name", static (banner, value) => banner.name = value.Word),
        ("nameEN", static (banner, value) => banner.Translate(KZ_Localization.English, value)),
        ("nameJP", static (banner, value) => banner.Translate(KZ_Localization.Japanese, value)),
        ("nameSC", static (banner, value) => banner.Translate(KZ_Localization.SimplifiedChinese, value)),
        ("value", static (banner, value) => banner.SetValue(value, Language)),
        ("startTime", static (banner, value) => banner.startTime = value.Word),
        ("endTime", static (banner, value) => banner.endTime = value.Word),
    ];

    private static readonly JsonFields<KZ_BannerDefine> ShortFields = new(Basics);

    private static readonly JsonFields<KZ_BannerDefine> Fields = new(Basics)
    {
        { "valueEN", static (banner, value) => banner.SetValue(value, KZ_Localization.English) },
        { "valueJP", static (banner, value) => banner.SetValue(value, KZ_Localization.Japanese) },
        { "displayTime", static (banner, value) => banner.displayTime = value.Flag },
        { "week", static (banner, value) => banner.week = value.Int },
        { "weeklyRepeat", static (banner, value) => banner.weeklyRepeat.Read(value, $"Banner[{banner.title}]") },
        { "platform", static (banner, value) => banner.platform = value.Int },
    };

    public BANNER_TYPE Type;
    public string title = "";

    /// <summary>The picture's file on the event server.</summary>
    public string name = "";

    /// <summary>What <see cref="Type"/> is about: a number or a text.</summary>
    public int value;
    public string valueStr = "";

    /// <summary>When it first appears, as "d-M-yyyy H:m:s"; if empty, it always has been there.</summary>
    public string startTime = "";

    /// <summary>When it disappears. Without this time it is never shown.</summary>
    public string endTime = "";

    /// <summary>The player is told when it ends.</summary>
    public bool displayTime;

    /// <summary>The older rule: a weekday, with 0 for Sunday, or -1 for every day.</summary>
    public int week = -1;
    public KZ_WeeklyRepeatInfo weeklyRepeat = new();

    /// <summary>1 only on Android, 2 only on iOS.</summary>
    public int platform;

    /// <summary>There is a picture in the player's language.</summary>
    public bool imageValid;

    private static KZ_Localization Language => KZ_ProjectSetting.Instance.localization;

    public static KZ_BannerDefine Parse(Json json) =>
        Fields.Read(json, new() { imageValid = Language != KZ_Localization.English });

    /// <summary>Only what it shows, for how long, and where it leads.</summary>
    public static KZ_BannerDefine ParseShort(Json json)
    {
        KZ_BannerDefine banner = ShortFields.Read(json, new() { week = 0 });
        banner.imageValid = false;
        return banner;
    }

    private void Translate(KZ_Localization language, Json value)
    {
        if (Language == language)
        {
            (name, imageValid) = (value.Word, true);
        }
    }

    private void SetValue(Json from, KZ_Localization language)
    {
        if (Language == language)
        {
            (value, valueStr) = (from.Int, from.Word);
        }
    }
}
