namespace Lanterns.Posters;

/// <summary>An error that the user can fix; its message says how.</summary>
internal sealed class PosterException(string message) : Exception(message);
