namespace Lanterns.Server;

/// <param name="Sealed">whether the reply is encrypted</param>
internal sealed record Verb(Action<Call> Handler, bool Once, bool Sealed, bool ForGuests);
