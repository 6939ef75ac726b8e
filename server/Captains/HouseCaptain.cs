namespace Lanterns.Server;

/// <summary>A captain whom the house plays. What they have done follows from the time: see <see cref="Routine"/>.</summary>
/// <param name="Char">who leads their crew</param>
/// <param name="Second">who else they lend for a quest</param>
/// <param name="Ahead">how many levels further than the player's best character theirs are: a help, but no walk-over</param>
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
        int best = call.Player.Characters.Select(static one => one.Level).DefaultIfEmpty(1).Max();
        return new() { Uid = uid, Id = id, Level = Math.Min(best + Ahead, call.Tables.Characters.GetValueOrDefault(id)?.MaxLevel ?? 1) };
    }
}
