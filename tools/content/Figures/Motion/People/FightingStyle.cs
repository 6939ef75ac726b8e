namespace Lanterns.Content.Figures;

/// <summary>What is held decides how someone stands and strikes.</summary>
public enum FightingStyle
{
    Blade,
    Shield,
    Bow,
    Gun,
    Magic,
}
