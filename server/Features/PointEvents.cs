using System.Text.Json.Serialization;

namespace Lanterns.Server;

/// <summary>Events in which each quest brings points, and points bring presents.</summary>
internal sealed class PointEvents : Feature
{
    private const int PerStamina = 10, PerOverkill = 5;

    private static readonly Text Reached = new("活動獎勵", "イベント報酬", "活动奖励", "Event reward");

    public override void TellLogin(Call call) => call.Reply["pointEventID"] = call.Player.Race.Event;

    public override void WinQuest(Call call, QuestRow quest, Spoils spoils)
    {
        PointRace race = call.Player.Race;
        if (race.Event == 0)
        {
            return;
        }
        (int points, int overkill) = (quest.Stamina * PerStamina, call.Request.Ints("overkillSuccessList", 200).Distinct().Count() * PerOverkill);
        int before = race.Points;
        race.Points = Account.Sum(before, points + overkill);
        foreach (PointPrize prize in call.Tables.PointPrizes(race.Event).Where(prize => prize.Points > before && prize.Points <= race.Points))
        {
            call.Player.AddGift(Reached, prize, call.Now);
        }
        (spoils.EventPoints, spoils.OverkillPoints) = (points, overkill);
    }

    public override void TellSpoils(Call call, Spoils spoils)
    {
        call.Reply["pointEventGet"] = spoils.EventPoints;
        call.Reply["pointEventOverKill"] = spoils.OverkillPoints;
        call.Reply["pointEventPoint"] = call.Player.Race.Points;
    }
}

/// <summary>What so many points bring.</summary>
internal sealed record PointPrize : Reward
{
    [JsonPropertyName("cd")]
    public int Points { get; init; }
}

/// <summary>How far a player has come in an event with points.</summary>
internal sealed class PointRace
{
    /// <summary>Which one; 0: none. As with hunts, only samples are in one so far.</summary>
    public int Event { get; init; }

    public int Points { get; set; }
}

internal sealed partial record Spoils
{
    /// <summary>Event points: for the quest, and for what was struck harder than needed.</summary>
    public int EventPoints { get; set; }

    public int OverkillPoints { get; set; }
}

internal sealed partial class Account
{
    public PointRace Race { get; set; } = new();
}
