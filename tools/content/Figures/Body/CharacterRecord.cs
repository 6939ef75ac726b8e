namespace Lanterns.Content.Figures;

/// <summary>What the master data says of a person; everything in their pictures follows from it.</summary>
/// <param name="Seed">whose dice draw the person; all forms of one person share it</param>
/// <param name="Woman">left to the dice when the record doesn't say</param>
/// <param name="Wears">choices that aren't left to the dice: "hat 1, fringe 5"</param>
public sealed record CharacterRecord(
    int Seed, Element Element, UnitType Type, Race Race, Race? SecondRace, int Rarity, bool? Woman = null, string Wears = "")
{
    public int Choice(string name, int rolled)
    {
        foreach (string choice in Wears.Split(',', StringSplitOptions.TrimEntries))
        {
            if (choice.StartsWith(name + ' ', StringComparison.Ordinal) && int.TryParse(choice[name.Length..], out int number))
            {
                return number;
            }
        }
        return rolled;
    }
}
