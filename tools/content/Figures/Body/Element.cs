namespace Lanterns.Content.Figures;

public enum Element
{
    Fire,
    Water,
    Wood,
    Light,
    Dark,
}
