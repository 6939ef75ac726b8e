using System.Text.Json;
using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// Keeps the players' progress. Clients count what they do; the server checks that, decides what is completed, and
/// gives each reward once.
/// </summary>
internal sealed class Achievements : Feature
{
    private const int MostAtOnce = 500;

    private static readonly Text Present = new("成就：{0}", "実績：{0}", "成就：{0}", "Feat: {0}");

    private static readonly Text NothingToTake =
        new("這份獎勵無法領取。", "この報酬は受け取れません。", "这份奖励无法领取。", "There is no reward to take here.");

    public override IEnumerable<string> Switches => ["achievementEnabled", "TicTacToeEnabled"];

    public override void AddTo(Verbs verbs)
    {
        verbs.Ask("get_all_achievements", GetAll);
        verbs.Ask("set_achievements", Set);
        verbs.Act("receive_achievement_gift", Reward);
    }

    private static void GetAll(Call call)
    {
        Missions.Refresh(call);
        call.Reply["UID"] = call.Player.Uid;
        call.Reply["achievements"] = new JsonArray([.. call.Player.Feats.Select(static feat => feat.ToJson())]);
    }

    private static void Set(Call call)
    {
        Missions.Refresh(call);
        JsonElement values = call.Request.Value("achievementValues");
        if (values.ValueKind != JsonValueKind.Array || values.GetArrayLength() > MostAtOnce)
        {
            throw new UnreadableException("no list of achievements");
        }
        JsonArray counted = [], failed = [];
        foreach (JsonElement value in values.EnumerateArray())
        {
            (int id, int version) = (Request.IntOf(value, "id"), Request.IntOf(value, "v"));
            if (call.Tables.Achievements.TryGetValue((id, version), out AchievementRow? row) && IsOpen(call, row))
            {
                counted.Add((JsonNode)Count(call, row, Request.IntOf(value, "count")).ToJson());
            }
            else
            {
                failed.Add((JsonNode)new JsonObject { ["id"] = id, ["v"] = version });
            }
        }
        call.Reply["UID"] = call.Player.Uid;
        call.Reply["achievements"] = counted;
        call.Reply["failedAchievements"] = failed;
    }

    private static bool IsOpen(Call call, AchievementRow row) =>
        TableTime.Read(row.Time.Start) <= call.Now.UtcDateTime
        && (row.Depend <= 0 || call.Player.HasAchieved(row.Depend))
        && (row.Random == 0 || call.Player.Missions.Contains(row.Id));

    private static Feat Count(Call call, AchievementRow row, int count)
    {
        Feat feat = call.Player.FeatOf(row);
        if (feat.CompletedAt == 0)
        {
            feat.Count = Math.Max(feat.Count, Math.Min(count, Math.Min(row.Cd.Count, Known(call, row, feat))));
            feat.CompletedAt = feat.Count >= row.Cd.Count ? call.Seconds : 0;
        }
        return feat;
    }

    /// <summary>The highest count that the server believes.</summary>
    private static int Known(Call call, AchievementRow row, Feat feat)
    {
        Account player = call.Player;
        return row.Type switch
        {
            AchievementKind.Logins => player.Logins,
            AchievementKind.Rank => player.Rank,
            AchievementKind.Characters => player.Gained.Count,
            AchievementKind.Friends => player.Friends.Count,
            AchievementKind.Achievements => row.Cd.Id.Count(player.HasAchieved),
            AchievementKind.Quests => row.Cd.Id.Count(player.QuestClear.Contains),
            AchievementKind.Level => player.Characters.Where(one => row.Cd.Id.Contains(one.Id))
                .Select(static one => one.Level).DefaultIfEmpty().Max(),
            _ when Enum.IsDefined(row.Type) => Deeds.Most(call, row, feat),
            _ => int.MaxValue,
        };
    }

    private static void Reward(Call call)
    {
        Missions.Refresh(call);
        Account player = call.Player;
        (int, int) key = (call.Request.Int("id"), call.Request.Int("v"));
        if (!call.Tables.Achievements.TryGetValue(key, out AchievementRow? row)
            || player.FeatOf(row) is not { CompletedAt: > 0, GiftedAt: 0 } feat)
        {
            throw new RefusedException(NothingToTake);
        }
        feat.GiftedAt = call.Seconds;
        call.Reply["UID"] = player.Uid;
        call.Reply["achievement"] = feat.ToJson();
        Pay(call, row);
    }

    /// <summary>Anything that clients can't read from this reply goes to the present box.</summary>
    private static void Pay(Call call, AchievementRow row)
    {
        Account player = call.Player;
        if (row.Reward != null)
        {
            player.AddGift(Present.With(row.Title), row.Reward, call.Now);
        }
        if (row.Stamina > 0)
        {
            player.Stamina.Set(player.StaminaNow(call) + row.Stamina, call.Now);
            call.Reply["stamina"] = player.Stamina.Amount;
        }
        if (row.FreeGacha > 0)
        {
            player.FreeGacha = Account.Sum(player.FreeGacha, row.FreeGacha);
            call.Reply["freeGacha"] = player.FreeGacha;
        }
        if (row.PlayerTitle > 0)
        {
            player.Titles.Add(row.PlayerTitle);
            call.Reply["playerTitle"] = row.PlayerTitle;
        }
    }
}

internal sealed partial class Account
{
    public List<Feat> Feats { get; set; } = [];

    /// <summary>How many free draws the player has.</summary>
    public int FreeGacha { get; set; }

    public bool HasAchieved(int id) => Feats.Exists(feat => feat.Id == id && feat.CompletedAt > 0);

    public Feat FeatOf(AchievementRow row)
    {
        Feat? feat = Feats.Find(feat => feat.Id == row.Id && feat.Version == row.Time.V);
        if (feat == null)
        {
            feat = new() { Id = row.Id, Version = row.Time.V };
            Feats.Add(feat);
        }
        return feat;
    }
}
