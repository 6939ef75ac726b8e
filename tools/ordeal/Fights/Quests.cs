/*
 * Plays the quests of Fighter.Story one after another on a single Fighter, prints a line for each,
 * and returns 0 only if each was won without an unexpected error in the log.
 */
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.Ordeal;

/// <summary>Fights every quest of the story once.</summary>
internal static class Quests
{
    public static int Run()
    {
        using var fighter = new Fighter();
        int failed = 0;
        foreach (int quest in Fighter.Story)
        {
            fighter.Enter(quest);
            fighter.Fight();
            string end = Fighter.Data.isBattleWin ? "won" : "lost";
            failed += Fighter.Data.isBattleWin && fighter.Faults.Count == 0 ? 0 : 1;
            Console.WriteLine($"{quest} {end} in {Fighter.Data.turnCount + 1} turns and {Fighter.Data.timePass:0} s: " +
                $"{Fighter.Data.addMoney} G, {Fighter.Data.newCharList.Count} characters");
            fighter.Faults.Distinct().Take(3).ToList().ForEach(Console.WriteLine);
            // The list gathers errors for as long as the fighter lives, so errors left here would
            // count against the next quest too.
            fighter.Faults.Clear();
        }
        Console.WriteLine(failed == 0 ? "All were won." : $"{failed} went wrong.");
        return failed == 0 ? 0 : 1;
    }
}
