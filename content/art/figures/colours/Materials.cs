/*
 * Keeps shared tones in one place, so that a change here shows on the creatures and people that
 * use them.
 */
namespace Lanterns.Content.Figures;

/// <summary>Materials that keep their colour on everyone.</summary>
public static class Materials
{
    public static readonly Tones Gold = "#F0B944", Silver = "#CDD6EA", Bronze = "#CE8F58", Rose = "#F0A48C", Steel = "#8189A6";
    public static readonly Tones White = "#FBF8F6", Paper = "#F8EFDC", Black = "#3A3350", Leather = "#8C5B3E", Wood = "#A5714A";
    public static readonly Tones Fur = "#F6EBDD", DarkFur = "#8E7466", Ivory = "#F6EAD6", Leaf = "#7DBB5A";
}
