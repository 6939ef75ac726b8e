namespace Lanterns.Platform;

/// <summary>A tour didn't find what it was told to expect. The message says what it saw instead.</summary>
public sealed class TourFault(string message) : Exception(message);
