namespace Lanterns.Content.Figures;

/// <summary>Who is being painted, in which pose, and with which ink.</summary>
public sealed record Subject(Ink Ink, Look Look, Skeleton Body);
