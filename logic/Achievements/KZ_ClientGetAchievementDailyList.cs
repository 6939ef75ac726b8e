namespace Lanterns.Logic;

/// <summary>Fetches the random missions that were drawn for the player, and until when they last.</summary>
public sealed class KZ_ClientGetAchievementDailyList() : KZ_Client("get_daily_achievements_ids")
{
    private const double Lifetime = 7 * 24 * 3600;

    private static readonly JsonFields<KZ_ClientGetAchievementDailyList> Fields = new(Shared<KZ_ClientGetAchievementDailyList>())
    {
        { "timestamp", static (_, value) => KZ_AchievementsTable.Instance.DailyEndTime = value.Number + Lifetime },
        { "achievements", static (_, value) => KZ_AchievementsTable.Instance.ParseDailyJSONObject(value) },
    };

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
