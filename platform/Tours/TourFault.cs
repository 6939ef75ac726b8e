namespace Lanterns.Platform;

/// <summary>A step of a tour has failed. The message says what was there instead.</summary>
public sealed class TourFault(string message) : Exception(message);
