namespace Lanterns.Content.Figures;

/// <summary>Who is painted, how they stand, and with which ink.</summary>
public sealed record Subject(Ink Ink, Look Look, Skeleton Body);
