namespace Lanterns.Logic;

/// <summary>Reports the player's progress in some achievements.</summary>
public sealed class KZ_ClientSetAchievement() : KZ_Client("set_achievements")
{
    private static readonly JsonFields<KZ_ClientSetAchievement> Fields = new(Shared<KZ_ClientSetAchievement>())
    {
        { "achievements", static (client, value) => client.achievementList = AchievementProgress.Store(value) },
    };

    /// <summary>The achievements that the server has updated.</summary>
    public List<KZ_AchievementDefine> achievementList = [];

    public void Execute(IEnumerable<KZ_AchievementDefine> newStateList) => SendRequest(body => body.Array(
        "achievementValues", newStateList, static (list, state) => list.Item(item => item
            .Add("id", state.id)
            .Add("v", state.version)
            .Add("count", state.curCount))));

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
