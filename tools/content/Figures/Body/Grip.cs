namespace Lanterns.Content.Figures;

/// <summary>What the two hands do.</summary>
public sealed record Grip(Hand Far, Hand Near);
