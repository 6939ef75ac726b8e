namespace Lanterns.Content.Figures;

/// <summary>How someone stands and strikes; depends on what they hold.</summary>
public enum FightingStyle
{
    Blade,
    Shield,
    Bow,
    Gun,
    Magic,
}
