using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>
/// One request on its way through a handler: the question, the player who asks, and the reply that grows.
/// </summary>
internal sealed class Call(Request request, Account? player, Visit visit, Realm realm)
{
    public Request Request => request;

    /// <summary>Who asks. Verbs for guests look at <see cref="Guest"/> instead.</summary>
    public Account Player => player ?? throw new InvalidOperationException($"{request.Verb} has no player");

    public Account? Guest => player;

    public Visit Visit => visit;

    public Tables Tables => realm.Tables;

    /// <summary>One moment for the whole request.</summary>
    public DateTimeOffset Now { get; } = realm.Now;

    public long Seconds => Now.ToUnixTimeSeconds();

    /// <summary>The reply's members in the order in which clients read them: the verdict comes first.</summary>
    public JsonObject Reply { get; } = new() { ["result"] = 1, ["promptMsg"] = "" };

    /// <summary>All that the game has, for what each has its share in.</summary>
    public IReadOnlyList<Feature> Features => realm.Features;

    /// <summary>A text in the player's language.</summary>
    public string Say(Text text) => text.In(request.Language);

    /// <inheritdoc cref="ServerOptions.IsFestival"/>
    public bool IsFestival => realm.IsFestival;

    /// <summary>Luck, from 0 up to but not including 1.</summary>
    public Func<double> Chance => realm.Chance;
}
