namespace Lanterns.Platform;

/// <param name="Name">the name of the picture, for tracks that show pictures</param>
public readonly record struct Key(float Time, Vector4 Value, string? Name = null);
