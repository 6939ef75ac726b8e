using System.Text.Json.Nodes;

namespace Lanterns.Server;

/// <summary>What a handler gets: the request, the player who sent it, and the reply to fill in.</summary>
internal sealed class Call(Request request, Account? player, Transaction transaction, Realm realm)
{
    public Request Request => request;

    /// <summary>
    /// The player who sent the request. Verbs that also work without a login use <see cref="Guest"/> instead.
    /// </summary>
    public Account Player => player ?? throw new InvalidOperationException($"{request.Verb} has no player");

    public Account? Guest => player;

    public Transaction Transaction => transaction;

    public Tables Tables => realm.Tables;

    /// <summary>The time, which doesn't change during the request.</summary>
    public DateTimeOffset Now { get; } = realm.Now;

    public long Seconds => Now.ToUnixTimeSeconds();

    /// <summary>
    /// The reply. Its members are in the order in which clients read them, so the result comes first.
    /// </summary>
    public JsonObject Reply { get; init; } = new() { ["result"] = 1, ["promptMsg"] = "" };

    /// <summary>All features, for events in which each of them may have a part.</summary>
    public IReadOnlyList<Feature> Features => realm.Features;

    /// <inheritdoc cref="Store.Folder"/>
    public string Folder => realm.Folder;

    /// <summary>A text in the player's language.</summary>
    public string Say(Text text) => text.In(request.Language);

    /// <inheritdoc cref="ServerOptions.IsFestival"/>
    public bool IsFestival => realm.IsFestival;

    /// <summary>Gives a random number from 0 up to but not including 1.</summary>
    public Func<double> Chance => realm.Chance;
}
