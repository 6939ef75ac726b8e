using System.Reflection;
using Lanterns.Content;
using Lanterns.Content.Tables;
using Lanterns.FightTool;
using Lanterns.Logic;
using Lanterns.Platform;
using Lanterns.Tests.Platform;

namespace Lanterns.Tests.Content;

public sealed class FightTests
{
    private const int Count = 1000;

    [Fact]
    public async Task A_thousand_fights_end_and_tell_the_same_story_in_another_game_and_order()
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

    /// <summary>Plays every quest five times, and each time again from one of its snapshots.</summary>
    [Fact]
    public void A_battle_that_is_taken_up_again_goes_on_as_if_nothing_had_happened()
    {
        using TestGame test = Open();
        foreach (QuestPlan quest in QuestPlan.All(new(DataTests.Root())))
        {
            for (ulong seed = 1; seed <= 5; seed++)
            {
                List<Moment> moments = Fight(test, quest, seed);
                Moment moment = moments[test.Game.Random.Whole(0, moments.Count)], again = Fight(test, quest, seed, moment)[0];
                string name = $"{quest.Id}, seed {seed}, {moment.Story().First()}\n";
                Assert.Equal(name + moment.Fighters, name + again.Fighters);
                Assert.Equal(name + string.Join('\n', moment.Story()), name + string.Join('\n', again.Story()));
            }
        }
    }

    [Fact]
    public void The_rules_know_every_effect_and_condition_of_the_data()
    {
        using TestGame test = Open();
        Assert.DoesNotContain(test.Game.Log.Lines, static line => line.Contains("not handled tag"));
    }

    /// <summary>Only skills have the last round of effects: an ability's effect in it would never act.</summary>
    [Fact]
    public void No_ability_waits_for_a_round_that_abilities_dont_have()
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

    /// <returns>the moments at which it was saved</returns>
    private static List<Moment> Fight(Game game, QuestPlan quest, ulong seed, Moment? from = null)
    {
        game.Random.State = seed;
        quest.Draw();
        (KZ_CharData?[] places, int leader, int assist) = Crews.For(quest, Habits.All);
        Fight fight = FightHall.Begin(game, places, from?.Snapshot, (leader, assist));
        var moments = new List<Moment>();
        fight.KeepSnapshot = snapshot =>
        {
            if (from != null && moments.Count == 0)
            {
                game.Random.State = from.Chance;
            }
            moments.Add(new(snapshot, game.Random.State, fight.Log!.Lines, fight.Log.Lines.Count));
        };
        while (!fight.IsOver)
        {
            game.Step(0.02f);
        }
        fight.Node.Destroy();
        return moments;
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

    private sealed record Moment(string Snapshot, ulong Chance, IReadOnlyList<string> Log, int Line)
    {
        /// <summary>The snapshot without the clock.</summary>
        public string Fighters => Snapshot[Snapshot.IndexOf("\"playerSkill\"", StringComparison.Ordinal)..];

        /// <summary>The log from this moment on.</summary>
        public IEnumerable<string> Story() => Log.Skip(Line);
    }

    private sealed record Tale(FightOutcome Outcome, string Log);
}
