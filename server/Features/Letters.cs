using System.Globalization;
using System.Text;
using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>Letters between captains.</summary>
internal sealed class Letters : Feature
{
    public const int Most = 100;

    private const int WidestSubject = 80, LongestContent = 600;

    private static readonly Text NoSuchPlayer =
        new("這封信沒有人能收。", "この手紙の宛先は見つかりません。", "这封信没有人能收。", "There is nobody at this address.");

    private static readonly Text BoxFull = new(
        "對方的信箱已經滿了。海鷗把信帶回來了。", "相手の郵便受けがいっぱいで、かもめが手紙を持ち帰りました。",
        "对方的信箱已经塞满了，海鸥又把信带了回来。", "Their letterbox is full. The gull has brought your letter back.");

    private static readonly Text TooLong = new(
        "信太重了，海鷗飛不起來。寫短一點吧。", "手紙が重くて、かもめが飛べません。もう少し短くしてください。",
        "信太重，海鸥飞不动。写短一点吧。", "This letter is too heavy for a gull. Make it a little shorter.");

    private static readonly Text Empty = new(
        "信上什麼都沒寫。", "手紙に何も書かれていません。", "信上一个字也没有。", "There is nothing in this letter.");

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_mail_after_id", GetAll);
        verbs.Act("send_mail", Send);
        verbs.Act("delete_mail", Delete);
    }

    public override void Prepare(Account sample, Tables tables, DateTimeOffset now) =>
        sample.Letters = [.. sample.Letters.Select(letter => letter with { Time = now.ToUnixTimeSeconds() - letter.Time })];

    /// <summary>Adds the number of unread letters to the reply.</summary>
    public static void Count(Call call)
    {
        HouseLetters.Deliver(call);
        call.Reply["newMail"] = call.Player.Letters.Count(letter => letter.Uid > call.Player.LastLetterSeen);
    }

    private static void GetAll(Call call)
    {
        HouseLetters.Deliver(call);
        Account player = call.Player;
        int after = call.Request.Int("mailUID");
        call.Reply["mail"] = new JsonArray(
            [.. player.Letters.Where(letter => letter.Uid > after).Select(letter => letter.ToJson(call.Request.Language))]);
        player.LastLetterSeen = player.LastLetterUid;
    }

    private static void Send(Call call)
    {
        Account player = call.Player;
        int target = call.Request.Int("targetUID");
        string subject = Clean(call.Request.Text("subject", int.MaxValue), keepsLines: false);
        string content = Clean(call.Request.Text("content", int.MaxValue), keepsLines: true);
        if (subject.Length == 0 || content.Length == 0)
        {
            throw new RefusedException(Empty);
        }
        if (NewPlayer.WidthOf(subject) > WidestSubject || content.Length > LongestContent)
        {
            throw new RefusedException(TooLong);
        }
        if (House.Find(target) != null)
        {
            HouseLetters.Read(call, target);
        }
        else if (target != player.Uid && call.Transaction.Find(target) is { } reader)
        {
            if (reader.Letters.Count >= Most)
            {
                throw new RefusedException(BoxFull);
            }
            reader.AddLetter(player.Uid, player.Name, Text.Same(subject), Text.Same(content), call.Seconds);
        }
        else
        {
            throw new RefusedException(NoSuchPlayer);
        }
        call.Reply["UID"] = player.Uid;
    }

    private static void Delete(Call call)
    {
        int uid = call.Request.Int("mailUID");
        call.Player.Letters.RemoveAll(letter => letter.Uid == uid);
        call.Reply["UID"] = call.Player.Uid;
        call.Reply["mailUID"] = uid;
    }

    /// <summary>Removes invisible characters, and those that change the direction of the text.</summary>
    private static string Clean(string typed, bool keepsLines) => string.Concat(typed.EnumerateRunes().Where(rune =>
        (keepsLines && rune.Value == '\n') || rune.Value == '\u200D' || (rune != Rune.ReplacementChar
            && Rune.GetUnicodeCategory(rune) is not (UnicodeCategory.Control or UnicodeCategory.Format
                or UnicodeCategory.LineSeparator or UnicodeCategory.ParagraphSeparator)))).Trim();
}

/// <param name="Name">as it was when the letter was written</param>
internal sealed record Letter(int Uid, int From, string Name, long Time, Text Subject, Text Content)
{
    public JsonObject ToJson(int language) => new()
    {
        ["mailUID"] = Uid,
        ["fromUID"] = From,
        ["fromName"] = Name,
        ["time"] = Time,
        ["subject"] = Subject.In(language),
        ["content"] = Content.In(language),
    };
}

internal sealed partial class Account
{
    /// <summary>The oldest first.</summary>
    public List<Letter> Letters { get; set; } = [];

    public int LastLetterUid { get; set; }

    public int LastLetterSeen { get; set; }

    public void AddLetter(int from, string name, Text subject, Text content, long time) =>
        Letters.Add(new(++LastLetterUid, from, name, time, subject, content));
}
