namespace Lanterns.Server;

/// <summary>The requests that the server answers, by the verb in their address.</summary>
internal sealed class Verbs
{
    private readonly Dictionary<string, Verb> verbs = [];

    public Verbs(IEnumerable<Feature> features)
    {
        foreach (Feature feature in features)
        {
            feature.AddTo(this);
        }
    }

    /// <summary>All that players can do, except by moving to another account.</summary>
    public IEnumerable<string> Actions => verbs.Where(static verb => verb.Value is { Once: true, ForGuests: false }).Select(static verb => verb.Key);

    public Verb? Find(string name) => verbs.GetValueOrDefault(name);

    /// <summary>
    /// A question, or something that can safely be done twice. It is handled anew each time, as clients send such
    /// requests with the number of an earlier action.
    /// </summary>
    public void Ask(string name, Action<Call> handler, bool isSealed = false) =>
        verbs.Add(name, new(handler, Once: false, isSealed, ForGuests: false));

    /// <summary>An action that must only be done once, however often its request arrives.</summary>
    /// <param name="now">
    /// Adds to the reply what the player has now. Runs after the handler, and alone when the reply is repeated: the player may have done
    /// other things since, and old figures would undo them on the device. <see cref="Balance"/> does this for what many replies tell.
    /// </param>
    public void Act(string name, Action<Call> handler, Action<Call>? now = null, bool isSealed = false) =>
        verbs.Add(name, new(handler, Once: true, isSealed, ForGuests: false, now));

    /// <summary>As <see cref="Ask"/>, but also for those who have no account yet.</summary>
    public void AskAsGuest(string name, Action<Call> handler) =>
        verbs.Add(name, new(handler, Once: false, Sealed: false, ForGuests: true));

    /// <summary>As <see cref="Act"/>, but also for those who have no account yet.</summary>
    public void ActAsGuest(string name, Action<Call> handler, bool isSealed = false) =>
        verbs.Add(name, new(handler, Once: true, isSealed, ForGuests: true));
}
