namespace Lanterns.Server;

/// <summary>A captain whom the house plays. What they have done follows from the time: see <see cref="Routine"/>.</summary>
/// <param name="Char">who leads their crew</param>
/// <param name="Second">who else they lend for a quest</param>
/// <param name="Ahead">
/// How many levels further than the player's best character theirs are: a help, but no walk-over. On the first island nobody is much
/// stronger than those who wait there, or a new captain's own crew would have nothing left to do.
/// </param>
internal sealed record HouseCaptain(int Uid, string Name, int Rank, int Char, int Second, int Ahead)
{
    /// <summary>Each wears one of the first titles, or none.</summary>
    private const int Titles = 9;

    public Captain At(Call call)
    {
        long voyages = Routine.Voyages(Uid, call.Seconds);
        Character[] crew = [Lend(call, 1, Char), Lend(call, 2, Second)];
        return new(Uid, Name, Rank + Routine.Ranks(voyages), Uid % Titles, Routine.EndOf(Uid, voyages - 1), crew);
    }

    private Character Lend(Call call, int uid, int id)
    {
        const int FirstIsland = 10115, Margin = 1;
        int best = call.Player.Characters.Select(static one => one.Level).DefaultIfEmpty(1).Max();
        if (!call.Player.QuestClear.Contains(FirstIsland))
        {
            int next = call.Tables.StoryQuests.FirstOrDefault(quest => !call.Player.QuestClear.Contains(quest));
            best = Math.Min(best, Margin + (call.Tables.BattlePlans.GetValueOrDefault(next)?.Section[0].Enemy[0].Level ?? best));
        }
        int most = call.Tables.Characters.GetValueOrDefault(id)?.MaxLevel ?? 1;
        return new() { Uid = uid, Id = id, Level = Math.Min(best + Ahead, most) };
    }
}
