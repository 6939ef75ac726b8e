/*
 * Keeps one month's rewards by day in a single KZ_LoginGift, which is refilled in place. The
 * server's reply and the saved file both go through ParseLoginGiftJSONObject, so they have the
 * same form: a "month" beside members named after the days.
 */
using System.Globalization;

namespace Lanterns.Logic;

/// <summary>What the player gets on each login day of this month.</summary>
public sealed class KZ_LoginGiftTable : CachedTable<KZ_LoginGiftTable>
{
    public KZ_LoginGift loginGift = new();

    public override string FILENAME => "/Data/KZ_LoginGiftTable.json";

    public override void Reset()
    {
        base.Reset();
        (loginGift.month, loginGift.totalDay) = (0, 0);
    }

    /// <summary>Reads one month.</summary>
    public void ParseLoginGiftJSONObject(Json json, KZ_LoginGift data)
    {
        // The old days go first, as the new month may have gaps. The month's number stays until a
        // "month" member replaces it.
        data.totalDay = 0;
        Array.Clear(data.gift);
        foreach ((string name, Json value) in json.Members)
        {
            // Checked before the number test, which would report "month" as an invalid day.
            if (name.Equals("month", StringComparison.OrdinalIgnoreCase))
            {
                data.month = value.Int;
            }
            else if (!int.TryParse(name, CultureInfo.InvariantCulture, out int day))
            {
                KZ_Log.Warning("ERROR: ParseLoginGiftJSONObject day is not valid:" + name);
            }
            else if (day is > 0 and < KZ_LoginGift.MAX_INFO)
            {
                data.gift[day] = KZ_LoginGiftInfo.Parse(value);
                // The highest day, not how many there are: days 1 and 3 give 3, and slot 2 stays
                // null.
                data.totalDay = Math.Max(data.totalDay, day);
            }
        }
    }

    protected override void ReadFile(string text, Json json)
    {
        md5 = json["md5"].Text ?? md5;
        if (json["loginGift"].Objects.FirstOrDefault() is { Exists: true } month)
        {
            ParseLoginGiftJSONObject(month, loginGift);
        }
    }

    protected override void Write(JsonWriter file) => file.Add("md5", md5).Array("loginGift", [loginGift], static (list, data) =>
        list.Item(month =>
        {
            month.Add("month", data.month);
            // A day without a reward is written as an empty object.
            for (int day = 1; day <= data.totalDay; day++)
            {
                month.Object(day.ToString(CultureInfo.InvariantCulture), data.gift[day] is { } gift ? gift.Write : static _ => { });
            }
        }));
}
