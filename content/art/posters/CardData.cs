namespace Lanterns.Content.Posters;

/// <summary>The texts and numbers on a character's card.</summary>
internal sealed record CardData(int Id, string Name, string Element, string Type, string[] Races, int Rare, string Skill, string SkillText,
    string Leader, string LeaderText, string Abilities, int[] Stats, int[] Added, int[] Broken, int Breaks)
{
    public string TypeIcon { get; init; } = "balance";
    public string[] RaceIcons { get; init; } = [];
}
