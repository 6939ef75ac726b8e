using System.Reflection;
using Lanterns.Content;
using Lanterns.Content.Tables;
using Lanterns.Logic;
using Lanterns.Platform;
using Lanterns.Tests.Platform;

namespace Lanterns.Tests.Content;

public sealed class FightTests
{
    private const int Count = 1000;

    [Fact]
    public async Task AThousandFightsEndAndTellTheSameStoryInAnotherGameAndOrder()
    {
        Task<Tale[]> forwards = Task.Run(() => Fight(Enumerable.Range(1, Count)));
        Task<Tale[]> backwards = Task.Run(() => Fight(Enumerable.Range(1, Count).Reverse()));
        Tale[] tales = await forwards;
        foreach ((Tale one, Tale again) in tales.Zip((await backwards).Reverse()))
        {
            Assert.Equal(one.Log, again.Log);
        }

        Assert.DoesNotContain(tales, static tale => tale.Outcome is FightOutcome.None or FightOutcome.TimeOver);
        Assert.InRange(tales.Count(static tale => tale.Outcome == FightOutcome.TooLong), 0, Count / 100);
        Assert.InRange(tales.Count(static tale => tale.Outcome == FightOutcome.Won), Count / 4, Count * 19 / 20);
    }

    [Fact]
    public void AFightIsTakenUpAgainWhereItStood()
    {
        using TestGame test = Open();
        int effects = 0;
        for (ulong seed = 1; seed <= 40; seed++)
        {
            var snapshots = new List<string>();
            Fight fight = FightHall.RunRandom(test, seed, snapshots.Add);
            foreach (string snapshot in snapshots)
            {
                Fight again = FightHall.Begin(test, fight.Party, snapshot);
                Assert.Equal(Fighters(snapshot), Fighters(again.Snapshot()));
                again.Node.Destroy();
                effects += snapshot.Split("\"targetSlot\":[").Length - 1;
            }
        }
        Assert.True(effects > 100, $"Only {effects} effects were in force.");

        static string Fighters(string snapshot) => snapshot[snapshot.IndexOf("\"playerSkill\"", StringComparison.Ordinal)..];
    }

    [Fact]
    public void TheRulesKnowEveryEffectAndConditionOfTheData()
    {
        using TestGame test = Open();
        Assert.DoesNotContain(test.Game.Log.Lines, static line => line.Contains("not handled tag"));
    }

    /// <summary>What acts after everything else has its round with skills only.</summary>
    [Fact]
    public void NoAbilityWaitsForARoundThatAbilitiesDontHave()
    {
        using TestGame test = Open();
        Assert.DoesNotContain(KZ_AbilityTable.Instance.abilityMap.Values, static ability =>
            ability.alwaysModifierList.Exists(static effect => effect.processOrder == KZ_ModifierProcessOrder.POST_PROCESS));
    }

    private static TestGame Open()
    {
        var test = new TestGame();
        foreach (Document document in TableBook.Documents(new Larder(DataTests.Root())))
        {
            test.Game.Folders.Shipped.Write(document.Name + ".json", document.Text);
        }
        FightHall.Open(test);
        return test;
    }

    private static Tale[] Fight(IEnumerable<int> seeds)
    {
        using TestGame test = Open();
        var errors = new List<string>();
        test.Game.Log.Written += (level, text) =>
        {
            if (level == LogLevel.Error)
            {
                errors.Add(text);
            }
        };
        return [.. seeds.Select(seed =>
        {
            Fight fight = FightHall.RunRandom(test, (ulong)seed);
            Assert.True(errors.Count == 0, $"Fight {seed}: {string.Join('\n', errors)}");
            Assert.All(fight.Everybody.SelectMany(Numbers), static number => Assert.True(float.IsFinite(number)));
            return new Tale(fight.Outcome, string.Join('\n', fight.Log!.Lines));
        })];
    }

    private static IEnumerable<float> Numbers(KZ_BattleCharacterClass one) => typeof(KZ_BattleCharacterClass)
        .GetFields(BindingFlags.Instance | BindingFlags.Public)
        .Where(static field => field.FieldType == typeof(float))
        .Select(field => (float)field.GetValue(one)!);

    private sealed record Tale(FightOutcome Outcome, string Log);
}
