using Lanterns.App;
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.Ordeal;

/// <summary>
/// The first evening of a new player: first a monkey, who does a thousand silly things and kills the game at times, then a
/// patient player, who only touches what the guide has lit. The guide must lead them through all lessons, whatever happened
/// before.
/// </summary>
internal static class Newcomer
{
    private const int Deeds = 1000, Patience = 4000;

    private static readonly int[] Lessons =
    [
        KZ_Define.TUTORIAL_QUEST_ENTRY, KZ_Define.TUTORIAL_EVOLVE, KZ_Define.TUTORIAL_UPGRADE, KZ_Define.TUTORIAL_GACHA,
        KZ_Define.TUTORIAL_HEART, KZ_Define.TUTORIAL_HEART2,
    ];

    public static int Run(int count, int first)
    {
        int lost = 0;
        for (int seed = first; seed < first + count; seed++)
        {
            using var monkey = new Monkey(seed);
            // Odd seeds are patient from the start; for half of these the game is killed again and again.
            for (int i = 0; i < Deeds && seed % 2 == 0 && monkey.Faults.Count == 0; i++)
            {
                monkey.Misbehave();
            }
            monkey.Calm();
            string learned = Learn(monkey, seed);
            Console.WriteLine($"seed {seed}: {learned}");
            if (monkey.Faults.Count > 0)
            {
                lost++;
                Console.WriteLine($"after {string.Join(" / ", monkey.LastDeeds)}:\n{string.Join('\n', monkey.Faults.Distinct().Take(3))}");
            }
        }
        Console.WriteLine($"{count} first evenings, {lost} lost their way");
        return lost == 0 ? 0 : 1;
    }

    /// <returns>the lessons, in the order in which the server recorded them</returns>
    private static string Learn(Monkey monkey, int seed)
    {
        var chance = new Random(seed);
        for (int i = 0; monkey.Faults.Count == 0 && !Array.TrueForAll(Lessons, KZ_GlobalData.Instance.CheckQuestClear); i++)
        {
            if (i == Patience)
            {
                monkey.Faults.Add($"Lost in {monkey.Game.World.Scene}: {string.Join(' ', Lessons.Where(KZ_GlobalData.Instance.CheckQuestClear))} learned");
            }
            if (monkey.Game.Input.Field is { Words.Length: 0 })
            {
                monkey.Type("Ann");
            }
            switch (chance.Next(72))
            {
                case < 6:
                    monkey.Escape(1);
                    break;
                case < 7 when seed % 4 == 1:
                    monkey.PullThePlug();
                    break;
            }
            monkey.Touch(static area => area.Node.GetAbove<LitPlace>() == null);
            monkey.Wait(0.4);
        }
        string[] noted = [.. monkey.Requests.Where(static line => line.Contains("set_tutorial_flag") && line.EndsWith("-> ok"))
            .Select(static line => line.Split("questID=")[1][..4])];
        if (noted.Distinct().Count() < noted.Length)
        {
            monkey.Faults.Add("A lesson was noted twice.");
        }
        return string.Join(' ', noted);
    }
}
