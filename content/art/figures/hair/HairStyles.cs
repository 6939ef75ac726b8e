namespace Lanterns.Content.Figures;

/// <summary>Hair styles that other choices depend on.</summary>
public static class HairStyles
{
    public const int Straight = 2, Wild = 3, OverOneEye = 5, ShortCrop = 6;
    public const int Shoulders = 2, Buns = 9;
}
