using Lanterns.App;
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.Ordeal;

/// <summary>
/// Kills the game at random moments of a quest and starts it again. The fight must go on from the start of the same turn (or
/// start anew if it had hardly begun), and what was won must be there exactly once.
/// </summary>
internal static class Resumes
{
    private const int Latest = 45;

    public static int Run(int count)
    {
        using var fighter = new Fighter();
        var chance = new Random(1);
        int[] quests = Fighter.Story;
        int wentOn = 0, compared = 0, failed = 0;
        for (int i = 0; i < count; i++)
        {
            int quest = quests[chance.Next(quests.Length)], before = Fighter.Data.playerData.playerMoney;
            fighter.Enter(quest);
            // A player who leaves after a defeat without telling the server has gained nothing.
            Fighter.Data.addMoney = 0;
            if (chance.Next(3) == 0)
            {
                // The server books the rewards, but its answer gets lost.
                fighter.Mischief.Drop("complete_quest");
            }
            double moment = fighter.Tour.Game.Clock.RealTime + (chance.NextDouble() * Latest);
            var problems = new List<string>();
            int gained = 0;
            if (!fighter.Fight(() => fighter.Tour.Game.Clock.RealTime >= moment || Fighter.IsOffLine))
            {
                string saved = fighter.Saved;
                // The game may already have been on its way home.
                gained = fighter.Has(KZ_QuestPrediction.PREDICTION_SAVE) ? 0 : Fighter.Data.addMoney;
                if (fighter.StartAgain())
                {
                    wentOn++;
                    fighter.Fight(static () => Game.Current.World.FindAny<KZ_BattleMainClass>() is { IsPlayersTurn: true });
                    if (saved.Length > 0)
                    {
                        compared++;
                        problems.AddRange(Differences(saved, fighter.Saved));
                    }
                    fighter.Fight();
                    gained = Fighter.Data.isBattleWin ? Fighter.Data.addMoney : 0;
                }
            }
            else
            {
                gained = Fighter.Data.addMoney;
            }
            int after = Fighter.Data.playerData.playerMoney;
            if (after != before + gained)
            {
                problems.Add($"{before} G and {gained} G make {after} G");
            }
            problems.AddRange(fighter.Faults);
            fighter.Faults.Clear();
            if (problems.Count > 0)
            {
                failed++;
                Console.WriteLine($"{i}: quest {quest}, after {moment:0.0} s: {string.Join('\n', problems.Take(5))}");
            }
        }
        Console.WriteLine($"{count} times ended, {wentOn} fights went on, {compared} of them were compared, {failed} times something was wrong");
        return failed == 0 ? 0 : 1;
    }

    /// <summary>Compares two saved states of a fight, line by line.</summary>
    private static IEnumerable<string> Differences(string saved, string now)
    {
        string[] before = saved.Split('\n'), after = now.Split('\n');
        return before.Length != after.Length
            ? [$"{before.Length} lines became {after.Length}"]
            : before.Zip(after)
                .Where(static lines => lines.First != lines.Second)
                .Select(static lines => $"{lines.First.Trim()} became {lines.Second.Trim()}");
    }
}
