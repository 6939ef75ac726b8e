using System.Globalization;
using System.Text.Json.Nodes;
using Microsoft.Data.Sqlite;

namespace Lanterns.Server;

/// <summary>
/// Answers the requests, one at a time: finds the player, lets a feature handle the request, and saves the changes.
/// </summary>
internal sealed class Realm(
    Store store, Tables tables, IReadOnlyList<Feature> features, Func<DateTimeOffset> now, Func<double> chance, bool isFestival = false)
{
    /// <summary>The reply about a request that was given up before it arrived. Clients ask for the same again under a new number.</summary>
    private static readonly string Undone = new JsonObject { ["result"] = 0, ["undone"] = 1 }.ToJsonString(Json.Compact);

    private readonly Verbs verbs = new(features);
    private readonly Lock gate = new();
    private DateTime? copied;

    public Tables Tables => tables;

    /// <inheritdoc cref="Store.Folder"/>
    public string Folder => store.Folder;

    public DateTimeOffset Now => now();

    public Func<double> Chance => chance;

    /// <inheritdoc cref="ServerOptions.IsFestival"/>
    public bool IsFestival => isFestival;

    public IReadOnlyList<Feature> Features => features;

    public IEnumerable<string> Actions => verbs.Actions;

    public bool Answers(string verb) => verbs.Find(verb) != null;

    public bool IsSealed(string verb) => verbs.Find(verb)?.Sealed == true;

    /// <returns>the reply's JSON text, and a result for the log</returns>
    /// <exception cref="UnreadableException">the request makes no sense</exception>
    public (string Reply, string Result) Answer(Request request)
    {
        lock (gate)
        {
            // There already is a copy from the start.
            copied ??= Now.Date;
            if (copied != Now.Date)
            {
                // Once a day, as the server may run for months, and damage would take it back to its start.
                copied = Now.Date;
                store.Copy();
            }
            try
            {
                return verbs.Find(request.Verb) is { } verb
                    ? Play(request, verb)
                    : (Refusal(request, new(Texts.NotOpen)), "failed: no feature answers this");
            }
            catch (RefusedException e)
            {
                return (Refusal(request, e), $"refused: {e.Message}");
            }
            catch (DamagedAccountException e)
            {
                store.Rescue(e.Uid);
                return (Refusal(request, new(Texts.Damaged, toTitle: true)), $"failed: {e}");
            }
            // Clients repeat a request without a reply. These errors would only happen again, so they get one. Errors
            // of the disk don't: the next try may work.
            catch (Exception e) when (AccountFile.IsDamage(e))
            {
                store.Recover();
                return (Refusal(request, new(Texts.Damaged, toTitle: true)), $"failed: {e}");
            }
            catch (Exception e) when (e is not (UnreadableException or SqliteException or IOException))
            {
                // What is wrong with a file says enough.
                string fault = e is InvalidDataException ? e.Message : e.ToString();
                return (Refusal(request, new(Texts.Failed, toTitle: true)), $"failed: {fault}");
            }
        }
    }

    /// <summary>Makes an account from a sample file, or finds the one that was made from it before.</summary>
    public Account Admit(string sample)
    {
        const string Kind = "sample";
        string name = Path.GetFileNameWithoutExtension(sample);
        lock (gate)
        {
            using Transaction transaction = store.Begin();
            if (transaction.FindNote(Kind, name) is { } uid && transaction.Find(int.Parse(uid, CultureInfo.InvariantCulture)) is { } known)
            {
                return known;
            }
            Account account = transaction.Create(Sample.Read(sample, tables, Now));
            foreach (Feature feature in features)
            {
                feature.Prepare(account, tables, Now);
            }
            transaction.KeepNote(Kind, name, account.Uid.ToString(CultureInfo.InvariantCulture));
            transaction.Commit();
            return account;
        }
    }

    public static JsonObject Refusal(string reason, bool toTitle = false)
    {
        JsonObject reply = new() { ["result"] = 0, ["promptMsg"] = reason };
        if (toTitle)
        {
            reply["backTitle"] = 1;
        }
        return reply;
    }

    private static string Refusal(Request request, RefusedException e)
    {
        JsonObject refusal = Refusal(e.Reason.In(request.Language), e.ToTitle);
        if (e.Reason == Texts.Unknown || e.Reason == Texts.Moved)
        {
            refusal["unknownPlayer"] = 1;
        }
        return refusal.ToJsonString(Json.Compact);
    }

    private (string Reply, string Result) Play(Request request, Verb verb)
    {
        using Transaction transaction = store.Begin();
        Account? player = Player(request, transaction);
        if (player == null && !verb.ForGuests)
        {
            bool hasMoved = transaction.Find(request.Uid)?.OldChecksums.Contains(request.Checksum) == true;
            throw new RefusedException(hasMoved ? Texts.Moved : Texts.Unknown, toTitle: true);
        }
        string owner = ReplyOwner(request, player);
        if (verb.Once && transaction.FindReply(owner, request.Identity) is { } known)
        {
            // An empty reply is from before the last login, which has told the client the result.
            return known.Length == 0 ? throw new RefusedException(Texts.Done)
                : (player == null || known == Undone ? known : Repeat(new(request, player, transaction, this) { Reply = JsonNode.Parse(known)!.AsObject() }, verb), "repeated");
        }
        var call = new Call(request, player, transaction, this);
        if (request.IsGivenUp)
        {
            if (verb.Once)
            {
                // It may still be on its way.
                transaction.KeepReply(owner, request, Undone);
                transaction.Commit();
            }
            return (Undone, "given up");
        }
        if (verb.Once && request.SeqNo >= ActionNumbers.First && request.SeqNo < ActionNumbers.MonthAgo(call.Seconds))
        {
            // Too old to know whether it was already done.
            throw new RefusedException(Texts.NotYours, toTitle: true);
        }
        player?.WasSeen(call.Seconds);
        verb.Handler(call);
        verb.Now?.Invoke(call);
        string reply = call.Reply.ToJsonString(Json.Compact);
        if (verb.Once)
        {
            transaction.KeepReply(owner, request, reply);
        }
        transaction.Commit();
        return (reply, "ok");
    }

    /// <summary>What the action has brought about stays as it was; what the player has is told anew. Nothing is saved.</summary>
    private static string Repeat(Call call, Verb verb)
    {
        Balance.Renew(call);
        verb.Now?.Invoke(call);
        return call.Reply.ToJsonString(Json.Compact);
    }

    private Account? Player(Request request, Transaction transaction) =>
        request.Uid != 0 && transaction.Find(request.Uid) is { } player
        && (request.Checksum == player.Checksum.ToString(CultureInfo.InvariantCulture) || (IsFestival && request.Checksum == "0"))
            ? player
            : null;

    /// <summary>The key under which replies are stored: the player, or the device if it has no player yet.</summary>
    public static string ReplyOwner(Request request, Account? player) =>
        player != null ? player.Uid.ToString(CultureInfo.InvariantCulture) : $"device {request.Device}";
}
