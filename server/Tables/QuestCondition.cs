namespace Lanterns.Server;

/// <summary>Which parties can enter a quest. An empty or missing list is no condition.</summary>
internal sealed record QuestCondition
{
    public int[]? ElementOnly { get; init; }

    public int[]? RaceOnly { get; init; }

    public int[]? TypeOnly { get; init; }

    public int[]? CharNeed { get; init; }

    public int[]? CharBan { get; init; }

    /// <summary>At least one character of each inner list must come.</summary>
    public int[][]? CharInList { get; init; }

    public int MaxRare { get; init; }

    public int TotalCost { get; init; }

    public double NoFrdSupport { get; init; }

    public bool Admits(IReadOnlyCollection<CharacterRow> party, CharacterRow? friend)
    {
        CharacterRow[] all = friend == null ? [.. party] : [.. party, friend];
        return all.All(Admits)
            && (friend == null || (int)NoFrdSupport == 0)
            && (TotalCost <= 0 || party.Sum(static member => member.Cost) <= TotalCost)
            && (CharInList ?? []).All(list => all.Any(member => list.Contains(member.Id)));
    }

    private bool Admits(CharacterRow member) =>
        Allows(ElementOnly, member.ElementNumber)
        && (Allows(RaceOnly, member.Race) || Allows(RaceOnly, member.Race2))
        && Allows(TypeOnly, member.Type)
        && (CharInList is { Length: > 0 } || Allows(CharNeed, member.Id))
        && CharBan?.Contains(member.Id) != true
        && (MaxRare <= 0 || member.Rare <= MaxRare);

    private static bool Allows(int[]? list, int value) => list is not { Length: > 0 } || list.Contains(value);
}
