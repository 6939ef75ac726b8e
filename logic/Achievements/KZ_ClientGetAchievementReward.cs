namespace Lanterns.Logic;

/// <summary>Claims the reward of an achievement. Most of it goes to the present box.</summary>
public sealed class KZ_ClientGetAchievementReward() : KZ_Client("receive_achievement_gift")
{
    private static readonly JsonFields<KZ_ClientGetAchievementReward> Taken = new()
    {
        { "id", static (client, value) => client.achievementID = value.Int },
        { "v", static (client, value) => client.achievementVer = value.Int },
        { "giftedAt", static (client, value) => client.achievementGain = value.Flag },
    };

    private static readonly JsonFields<KZ_ClientGetAchievementReward> Fields = new(Shared<KZ_ClientGetAchievementReward>())
    {
        { "achievement", static (client, value) =>
            {
                Taken.Read(value, client);
                KZ_AchievementsTable.Instance.SetState(client.achievementID, client.achievementVer, client.achievementGain);
            }
        },
        { "stamina", static (_, value) => Data.playerData.stamina = value.Float },
        { "freeGacha", static (_, value) => Data.freeGacha = value.Int },
        { "playerTitle", static (_, value) =>
            {
                if (!Data.playerGainTitle.Contains(value.Int))
                {
                    Data.playerGainTitle.Add(value.Int);
                }
            }
        },
    };

    public int achievementID;
    public int achievementVer;

    /// <summary>The reward has been given.</summary>
    public bool achievementGain;

    public void Execute(int id, int ver)
    {
        achievementID = id;
        SendRequest(body => body.Add("id", id).Add("v", ver));
    }

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
