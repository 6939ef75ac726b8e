namespace Lanterns.Server;

/// <summary>The request is damaged, or not from one of our clients.</summary>
internal sealed class UnreadableException(string message) : Exception(message);
