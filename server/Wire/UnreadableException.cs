namespace Lanterns.Server;

/// <summary>A request that no client of ours would send, or that was damaged on its way.</summary>
internal sealed class UnreadableException(string message) : Exception(message);
