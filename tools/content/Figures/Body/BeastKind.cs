namespace Lanterns.Content.Figures;

public enum BeastKind
{
    Cat,
    Wolf,
    Fox,
    Rabbit,
    Bear,
    Deer,
}
