namespace Lanterns.Platform;

/// <param name="Name">of a picture, for a track that shows some</param>
public readonly record struct Key(float Time, Vector4 Value, string? Name = null);
