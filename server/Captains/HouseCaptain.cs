namespace Lanterns.Server;

/// <summary>
/// A captain of the <see cref="House"/>. What they have done is computed from the time: see <see cref="Routine"/>.
/// </summary>
/// <param name="Char">the character who leads their crew, and evolves as the player's characters do</param>
/// <param name="Second">
/// the other character that they lend for quests. This one doesn't evolve, as some event quests ask for juniors
/// </param>
/// <param name="Ahead">
/// How many levels their characters are above the player's best one: enough to help, but not to win alone. On the first
/// island they are hardly stronger than the enemies, or a new player's own crew would have nothing left to do.
/// </param>
internal sealed record HouseCaptain(int Uid, string Name, int Rank, int Char, int Second, int Ahead)
{
    /// <summary>Nobody lends characters with more stars than this.</summary>
    private const int MostStars = 5;

    /// <summary>How many of the player's best characters the lent ones are modelled on.</summary>
    private const int Best = 5;

    /// <summary>Each wears one of the first titles, or none.</summary>
    private const int Titles = 9;

    public Captain At(Call call)
    {
        long voyages = Routine.Voyages(Uid, call.Seconds);
        Character[] crew = [Lend(call, 1, Char, evolves: true), Lend(call, 2, Second, evolves: false)];
        return new(Uid, Name, Rank + Routine.Ranks(voyages), Uid % Titles, Routine.EndOf(Uid, voyages - 1), crew);
    }

    /// <summary>A character who is as far developed as the player's best ones on average.</summary>
    private Character Lend(Call call, int uid, int id, bool evolves)
    {
        Character[] best = [.. call.Player.Characters.OrderByDescending(static one => one.Level).Take(Best)];
        int level = LevelFor(call, best) + Ahead;
        while (evolves && level > Row(id).MaxLevel && call.Tables.Recipe(id, 1) is { } next && Row(next.Output).Rare <= MostStars)
        {
            id = next.Output;
        }
        SyncRow most = call.Tables.Syncs.GetValueOrDefault(id) ?? new();
        return new()
        {
            Uid = uid,
            Id = id,
            Level = Math.Min(level, Row(id).MaxLevel),
            SkillLevel = Math.Clamp(Usual(static one => one.SkillLevel), 1, Row(id).MaxSkillLevel),
            BreakMaxSync = Math.Min(Usual(static one => one.BreakMaxSync), most.BreakLimit),
            Add = [.. most.MostAdd.Select((limit, i) => Math.Min(Usual(one => one.Add[i]), limit))],
            Add2 = [.. most.MostAdd2.Select((limit, i) => Math.Min(Usual(one => one.Add2[i]), limit))],
        };

        CharacterRow Row(int id) => call.Tables.Characters.GetValueOrDefault(id) ?? new() { MaxLevel = 1 };
        int Usual(Func<Character, int> what) => (int)best.Select(what).DefaultIfEmpty().Average();
    }

    private static int LevelFor(Call call, Character[] best)
    {
        const int FirstIsland = 10115, Margin = 1;
        int level = best.Select(static one => one.Level).FirstOrDefault(1);
        if (call.Player.QuestClear.Contains(FirstIsland))
        {
            return level;
        }
        int next = call.Tables.StoryQuests.FirstOrDefault(quest => !call.Player.QuestClear.Contains(quest));
        return Math.Min(level, Margin + (call.Tables.BattlePlans.GetValueOrDefault(next)?.Section[0].Enemy[0].Level ?? level));
    }
}
