namespace Lanterns.Logic;

/// <summary>Asks the server to reset the daily missions. The reply names those that it has reset.</summary>
public sealed class KZ_ClientResetDailyAchievement() : KZ_Client("reset_daily_achievements")
{
    private static readonly JsonFields<KZ_ClientResetDailyAchievement> Fields = new(Shared<KZ_ClientResetDailyAchievement>())
    {
        { "achievements", static (_, value) => KZ_AchievementsTable.Instance.ParseResetDailyJSONObject(value) },
    };

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
