namespace Lanterns.Posters;

/// <summary>Something that whoever makes posters can mend.</summary>
internal sealed class PosterException(string message) : Exception(message);
