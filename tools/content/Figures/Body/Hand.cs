namespace Lanterns.Content.Figures;

public enum Hand
{
    Loose,
    Fist,
    Open,
}
