namespace Lanterns.Content.Figures;

/// <summary>Numbers of the styles that other choices must know.</summary>
public static class HairStyles
{
    public const int Straight = 2, Wild = 3, OverOneEye = 5, ShortCrop = 6;
    public const int Shoulders = 2, Buns = 9;
}
