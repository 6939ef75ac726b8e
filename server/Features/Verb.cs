namespace Lanterns.Server;

/// <param name="Now">see <see cref="Verbs.Act"/></param>
/// <param name="Sealed">whether the reply is encrypted</param>
internal sealed record Verb(Action<Call> Handler, bool Once, bool Sealed, bool ForGuests, Action<Call>? Now = null);
