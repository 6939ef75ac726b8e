namespace Lanterns.Content.Figures;

/// <summary>What the master data says of a person; everything in their pictures follows from it.</summary>
/// <param name="Seed">whose dice draw the person; all forms of one person share it</param>
/// <param name="Woman">left to the dice when the record doesn't say</param>
/// <param name="Wears">choices that aren't left to the dice: "hat 1, fringe 5"</param>
public sealed record CharacterRecord(
    int Seed, Element Element, UnitType Type, Race Race, Race? SecondRace, int Rarity, bool? Woman = null, string Wears = "")
{
    private static readonly string[] Choices = ["sign", "clothes", "weapon", "beast", "fringe", "hair", "hat", "place"];

    public int Choice(string name, int rolled)
    {
        const StringSplitOptions Tidy = StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries;
        foreach (string choice in Wears.Split(',', Tidy))
        {
            string[] words = choice.Split(' ', Tidy);
            if (words.Length != 2 || !Choices.Contains(words[0]) || !int.TryParse(words[1], out int number))
            {
                throw new FormatException($"Nobody wears \"{choice}\": say a number of {string.Join(", ", Choices)}.");
            }
            if (words[0] == name)
            {
                return number;
            }
        }
        return rolled;
    }
}
