namespace Lanterns.Logic;

/// <summary>Fetches the player's progress in all achievements.</summary>
public sealed class KZ_ClientGetAllAchievement() : KZ_Client("get_all_achievements")
{
    private static readonly JsonFields<KZ_ClientGetAllAchievement> Fields = new(Shared<KZ_ClientGetAllAchievement>())
    {
        { "achievements", static (_, value) => IfArray(value, static list =>
            {
                AchievementProgress.Store(list);
                KZ_AchievementsTable.Instance.valiOldData();
            })
        },
    };

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
