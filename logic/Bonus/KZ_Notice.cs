/*
 * Holds one notice in the player's language only. Parse creates it and runs Fields over the JSON:
 * plain names are taken as they are, while names ending in EN, JP or SC go through Translate,
 * TranslateImage or SetValue, which ignore every language but the current one. Two flags record
 * whether text and picture suit that language. KZ_NoticeTable creates the notices through Parse
 * and saves them.
 */
namespace Lanterns.Logic;

/// <summary>One piece of news on the notice board.</summary>
public sealed class KZ_Notice
{
    /// <summary>
    /// Plain and translated names write to the same field, so the one read last stays: a "titleJP"
    /// has to be read after "title" to be seen. The repeat rule passes the title along only to name
    /// the notice in the log.
    /// </summary>
    private static readonly JsonFields<KZ_Notice> Fields = new()
    {
        { "id", static (notice, value) => notice.ID = value.Int },
        { "title", static (notice, value) => notice.title = value.Word },
        { "summary", static (notice, value) => notice.summary = value.Word },
        { "image", static (notice, value) => notice.image = value.Word },
        { "content", static (notice, value) => notice.content = value.Word },
        { "titleEN", static (notice, value) => notice.Translate(KZ_Localization.English, ref notice.title, value) },
        { "summaryEN", static (notice, value) => notice.Translate(KZ_Localization.English, ref notice.summary, value) },
        { "contentEN", static (notice, value) => notice.Translate(KZ_Localization.English, ref notice.content, value) },
        { "titleJP", static (notice, value) => notice.Translate(KZ_Localization.Japanese, ref notice.title, value) },
        { "summaryJP", static (notice, value) => notice.Translate(KZ_Localization.Japanese, ref notice.summary, value) },
        { "contentJP", static (notice, value) => notice.Translate(KZ_Localization.Japanese, ref notice.content, value) },
        { "titleSC", static (notice, value) => notice.Translate(KZ_Localization.SimplifiedChinese, ref notice.title, value) },
        { "summarySC", static (notice, value) => notice.Translate(KZ_Localization.SimplifiedChinese, ref notice.summary, value) },
        { "contentSC", static (notice, value) => notice.Translate(KZ_Localization.SimplifiedChinese, ref notice.content, value) },
        { "imageEN", static (notice, value) => notice.TranslateImage(KZ_Localization.English, value) },
        { "imageJP", static (notice, value) => notice.TranslateImage(KZ_Localization.Japanese, value) },
        { "imageSC", static (notice, value) => notice.TranslateImage(KZ_Localization.SimplifiedChinese, value) },
        { "group", static (notice, value) => notice.group = value.Int },
        { "platform", static (notice, value) => notice.platform = value.Int },
        { "week", static (notice, value) => notice.week = value.Int },
        { "type", static (notice, value) => notice.Type = value.Int },
        { "new", static (notice, value) => notice.IsNew = value.Number > 0 },
        { "startTime", static (notice, value) => notice.startTime = value.Word },
        { "endTime", static (notice, value) => notice.endTime = value.Word },
        { "weeklyRepeat", static (notice, value) => notice.weeklyRepeat.Read(value, $"Notice[{notice.title}]") },
        { "value", static (notice, value) => notice.SetValue(value, Language) },
        { "valueEN", static (notice, value) => notice.SetValue(value, KZ_Localization.English) },
        { "valueJP", static (notice, value) => notice.SetValue(value, KZ_Localization.Japanese) },
    };

    public int ID;
    public string title = "";
    public string summary = "";

    /// <summary>The picture's file on the event server.</summary>
    public string image = "";
    public string content = "";

    /// <summary>When it first appears, as "d-M-yyyy H:m:s"; if empty, it always has been there.</summary>
    public string startTime = "";

    /// <summary>When it disappears. Without this time it is never shown.</summary>
    public string endTime = "";

    /// <summary>The older rule: a weekday, with 0 for Sunday, or -1 for every day.</summary>
    public int week = -1;
    /// <summary>
    /// Its IsToday uses this rule if the server tells the week's number, and otherwise the weekday
    /// passed to it, such as week. Until a record names a rule, it allows every day.
    /// </summary>
    public KZ_WeeklyRepeatInfo weeklyRepeat = new();

    /// <summary>The tab: 0 latest, 1 normal, 2 others.</summary>
    public int group;
    public bool IsNew;

    /// <summary>1 only on Android, 2 only on iOS.</summary>
    public int platform;

    /// <summary>What a tap on the picture does, with <see cref="value"/> or <see cref="valueStr"/>.</summary>
    public int Type;
    /// <summary>
    /// Both forms of the same JSON value are kept, as a number and as a word. Type decides which
    /// one is meant.
    /// </summary>
    public int value;
    public string valueStr = "";

    /// <summary>It has a text, or a picture, in the player's language.</summary>
    public bool textValid = true;
    /// <summary>
    /// Apart from textValid, because a picture may be translated without the text, or the text
    /// without the picture.
    /// </summary>
    public bool imageValid = true;

    /// <summary>
    /// Looked up while parsing. The other languages' texts aren't kept, so after a change of
    /// language the notices have to be parsed again.
    /// </summary>
    private static KZ_Localization Language => KZ_ProjectSetting.Instance.localization;

    public static KZ_Notice Parse(Json json)
    {
        // The plain texts count as valid for every language but English. For English both flags
        // start as false: "titleEN", "summaryEN" or "contentEN" alone makes the text valid, and
        // "imageEN" the picture. In Japanese, a notice with only a plain title is valid from the
        // start.
        bool isTranslated = Language != KZ_Localization.English;
        return Fields.Read(json, new() { textValid = isTranslated, imageValid = isTranslated });
    }

    private void Translate(KZ_Localization language, ref string text, Json value)
    {
        // The text comes by reference, so that one method can serve title, summary and content.
        // For another language both the text and its flag stay as they were.
        if (Language == language)
        {
            (text, textValid) = (value.Word, true);
        }
    }

    private void TranslateImage(KZ_Localization language, Json value)
    {
        if (Language == language)
        {
            (image, imageValid) = (value.Word, true);
        }
    }

    private void SetValue(Json from, KZ_Localization language)
    {
        // For the plain "value" the caller passes the current language itself, so this test lets
        // it through.
        if (Language == language)
        {
            (value, valueStr) = (from.Int, from.Word);
        }
    }
}
