using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>Looks at new lines of the routes, and does those tasks that nobody would do otherwise.</summary>
internal sealed class Routes(Player player) : Activity(player)
{
    /// <summary>Before the kitchen, which would use up the teachers.</summary>
    public override int Order => 55;

    public override bool HasSign => Data.TicTacToeEnabled && (News.Any() || Choice != null);

    private IEnumerable<KZ_AchievementDefine> News => RouteTasks.Lines.Where(line => line.IsReached && !Player.HasMet(line.text));

    private Func<bool>? Choice => RouteTasks.Tasks.Select(PlanFor).FirstOrDefault(static way => way != null);

    public override bool HasSent(KZ_Gift present) => RouteTasks.Lines.Any(line => present.subject == $"Feat: {line.subject}");

    public override bool Visit()
    {
        List<KZ_AchievementDefine> news = [.. News];
        news.ForEach(line => Player.Meet(line.text));
        return news.Count > 0 || Choice!();
    }

    /// <summary>How to do a task; null if it is done by normal playing, or impossible now.</summary>
    private Func<bool>? PlanFor(KZ_AchievementDefine task) => task.type switch
    {
        KZ_AchievementType.TERRAIN when FindTeacher() is { } teacher => () => Learn(teacher),
        KZ_AchievementType.SELL_CHAR when Player.Crew.Spare() is [.., var last] => () => SayFarewell(last),
        KZ_AchievementType.KEY_OPEN_QUEST => BuyPass,
        _ => null,
    };

    private KZ_CharData? FindTeacher() => Player.Crew.Spare().FirstOrDefault(one => KZ_SkillTerrainExchangeTable.Instance.IsTerrainExchangeChar(one.ID)
        && KZ_CharacterUpgrade.Expense(Player.Crew.Choose()[0].UID, [one.UID]) <= Data.playerData.playerMoney);

    private bool Learn(KZ_CharData teacher)
    {
        int leader = Player.Crew.Choose()[0].UID;
        if (Session.Ask<KZ_ClientCharExchangeTerrain>(request => request.Execute(leader, teacher.UID)) is not { } lesson)
        {
            return false;
        }
        Session.Ask<KZ_ClientCharConfirmTerrain>(request => request.Execute(leader, lesson.timestamp, lesson.newTerrainSkillID));
        Session.Did(KZ_AchievementType.TERRAIN);
        return true;
    }

    private bool SayFarewell(KZ_CharData one)
    {
        bool isGone = Session.Ask<KZ_ClientCharSell>(request => request.Execute([one.UID])) != null;
        Session.Did(KZ_AchievementType.SELL_CHAR, isGone ? 1 : 0);
        return isGone;
    }

    /// <summary>Uses a key to open a quest that isn't available today.</summary>
    private bool BuyPass()
    {
        if ((Data.systemItem.questTicket == 0 && !Player.Stalls.Buy(static gift => gift.questTicket > 0))
            || Session.Ask<KZ_ClientGetShopQuest>(static request => request.Execute())?.QuestList.Find(way =>
                way is { IsSoldOut: false, useTicket: true } && way.ticketPrice <= Data.systemItem.questTicket) is not { } way
            || Session.Ask<KZ_ClientBuyQuest>(request => request.Execute(way.ID, useTicket: true)) == null)
        {
            return false;
        }
        Session.Did(KZ_AchievementType.KEY_OPEN_QUEST);
        Session.Ask<KZ_ClientGetAllEventInfo>(static request => request.Execute(0));
        return true;
    }
}
