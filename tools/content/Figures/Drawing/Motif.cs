namespace Lanterns.Content.Figures;

/// <summary>Signs. Each person has one of the first twelve, shown on buckle, hem, weapon, hair and background.</summary>
public enum Motif
{
    Star,
    Moon,
    Heart,
    Leaf,
    Flower,
    Drop,
    Flame,
    Gear,
    Spark,
    Clover,
    Shell,
    Snow,
    Sun,
}
