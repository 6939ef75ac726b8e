using Lanterns.Logic;

namespace Lanterns.Ordeal;

/// <summary>
/// Fights for an hour of game time. Afterwards the game must not hold more memory or objects than after the first few fights.
/// </summary>
internal static class Fights
{
    /// <summary>Few enough quests that each has been played before the first look.</summary>
    private const int FirstLook = 10, Kinds = 6;

    public static int Run(int minutes)
    {
        using var fighter = new Fighter { Draws = true };
        int[] all = Fighter.Story;
        int[] quests = [.. Enumerable.Range(0, Kinds).Select(kind => all[(kind * 5) + 1])];
        int count = 0;
        return Census.Compare(Play(FirstLook), Play(minutes)) && fighter.Faults.Count == 0 ? 0 : 1;

        Census Play(int until)
        {
            while (fighter.Tour.Game.Clock.RealTime < until * 60 || count % Kinds != 0)
            {
                fighter.Enter(quests[count++ % Kinds]);
                fighter.Fight();
            }
            fighter.Faults.Distinct().Take(3).ToList().ForEach(Console.WriteLine);
            fighter.Tour.Game.Stage.Draw();
            Census census = Census.Take(fighter.Tour.Game);
            Console.WriteLine($"minute {fighter.Tour.Game.Clock.RealTime / 60:0}, {count} fights: {census}");
            return census;
        }
    }
}
