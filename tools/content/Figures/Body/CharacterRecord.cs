namespace Lanterns.Content.Figures;

/// <summary>What the master data says about a person. Their pictures follow from this alone.</summary>
/// <param name="Seed">seed of the person's dice; all forms of one person share it</param>
/// <param name="Woman">null leaves it to the dice</param>
/// <param name="Wears">choices that the dice don't make: "hat 1, fringe 5"</param>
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
