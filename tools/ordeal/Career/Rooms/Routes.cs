using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Rooms;

/// <summary>Looks at what has opened on the charts, and does what they ask for and nobody would do without them.</summary>
internal sealed class Routes(Player player) : Room(player)
{
    /// <summary>Before those who could teach are eaten.</summary>
    public override int Turn => 55;

    public override bool HasSign => Data.TicTacToeEnabled && (News.Any() || Choice != null);

    private IEnumerable<KZ_AchievementDefine> News => Chart.Lines.Where(line => line.IsReached && !Player.HasMet(line.text));

    private Func<bool>? Choice => Chart.Tasks.Select(WayTo).FirstOrDefault(static way => way != null);

    public override bool HasSent(KZ_Gift present) => Chart.Lines.Any(line => present.subject == $"Feat: {line.subject}");

    public override bool Visit()
    {
        List<KZ_AchievementDefine> news = [.. News];
        news.ForEach(line => Player.Meet(line.text));
        return news.Count > 0 || Choice!();
    }

    /// <summary>Null for what comes by itself, and for what can't be done now.</summary>
    private Func<bool>? WayTo(KZ_AchievementDefine task) => task.type switch
    {
        KZ_AchievementType.TERRAIN when FindTeacher() is { } teacher => () => Learn(teacher),
        KZ_AchievementType.SELL_CHAR when Player.Crew.Spare() is [.., var last] => () => SayFarewell(last),
        KZ_AchievementType.KEY_OPEN_QUEST => OpenWay,
        _ => null,
    };

    private KZ_CharData? FindTeacher() => Player.Crew.Spare().FirstOrDefault(one => KZ_SkillTerrainExchangeTable.Instance.IsTerrainExchangeChar(one.ID)
        && KZ_CharacterUpgrade.Expense(Player.Crew.Choose()[0].UID, [one.UID]) <= Data.playerData.playerMoney);

    private bool Learn(KZ_CharData teacher)
    {
        int leader = Player.Crew.Choose()[0].UID;
        if (Berth.Ask<KZ_ClientCharExchangeTerrain>(request => request.Execute(leader, teacher.UID)) is not { } lesson)
        {
            return false;
        }
        Berth.Ask<KZ_ClientCharConfirmTerrain>(request => request.Execute(leader, lesson.timestamp, lesson.newTerrainSkillID));
        Berth.Did(KZ_AchievementType.TERRAIN);
        return true;
    }

    private bool SayFarewell(KZ_CharData one)
    {
        bool isGone = Berth.Ask<KZ_ClientCharSell>(request => request.Execute([one.UID])) != null;
        Berth.Did(KZ_AchievementType.SELL_CHAR, isGone ? 1 : 0);
        return isGone;
    }

    /// <summary>With a key, to whatever isn't on today.</summary>
    private bool OpenWay()
    {
        if ((Data.systemItem.questTicket == 0 && !Player.Stalls.Buy(static gift => gift.questTicket > 0))
            || Berth.Ask<KZ_ClientGetShopQuest>(static request => request.Execute())?.QuestList.Find(way =>
                way is { IsSoldOut: false, useTicket: true } && way.ticketPrice <= Data.systemItem.questTicket) is not { } way
            || Berth.Ask<KZ_ClientBuyQuest>(request => request.Execute(way.ID, useTicket: true)) == null)
        {
            return false;
        }
        Berth.Did(KZ_AchievementType.KEY_OPEN_QUEST);
        Berth.Ask<KZ_ClientGetAllEventInfo>(static request => request.Execute(0));
        return true;
    }
}
