using System.Globalization;
using System.Text.Json.Nodes;
using Microsoft.Data.Sqlite;

namespace Lanterns.Server;

/// <summary>
/// The game behind the wire: takes one request at a time, plays it by the rules and keeps what came of it.
/// </summary>
internal sealed class Realm(
    Store store, Tables tables, IReadOnlyList<Feature> features, Func<DateTimeOffset> now, Func<double> chance, bool isFestival = false)
{
    private readonly Verbs verbs = new(features);
    private readonly Lock gate = new();
    private DateTime? copied;

    public Tables Tables => tables;

    public DateTimeOffset Now => now();

    public Func<double> Chance => chance;

    /// <inheritdoc cref="ServerOptions.IsFestival"/>
    public bool IsFestival => isFestival;

    public IReadOnlyList<Feature> Features => features;

    public bool IsSealed(string verb) => verbs.Find(verb)?.Sealed == true;

    /// <returns>the reply's JSON text, and what to write in the log</returns>
    /// <exception cref="UnreadableException">the question makes no sense</exception>
    public (string Reply, string Result) Answer(Request request)
    {
        lock (gate)
        {
            // The start made a copy.
            copied ??= Now.Date;
            if (copied != Now.Date)
            {
                // A server may run for months, and would go back to its start.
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
            // Asked again, these would fail again, and forever. Only a disk may do better the next time.
            catch (Exception e) when (AccountFile.IsDamage(e))
            {
                store.Recover();
                return (Refusal(request, new(Texts.Damaged, toTitle: true)), $"failed: {e}");
            }
            catch (Exception e) when (e is not (UnreadableException or SqliteException or IOException))
            {
                return (Refusal(request, new(Texts.Failed, toTitle: true)), $"failed: {e}");
            }
        }
    }

    /// <summary>Opens the account that a file describes, the first time it is asked for.</summary>
    public Account Admit(string sample)
    {
        const string Kind = "sample";
        string name = Path.GetFileNameWithoutExtension(sample);
        lock (gate)
        {
            using Visit visit = store.Begin();
            if (visit.FindNote(Kind, name) is { } uid && visit.Find(int.Parse(uid, CultureInfo.InvariantCulture)) is { } known)
            {
                return known;
            }
            Account account = visit.Create(Sample.Read(sample, tables, Now));
            foreach (Feature feature in features)
            {
                feature.Prepare(account, tables, Now);
            }
            visit.KeepNote(Kind, name, account.Uid.ToString(CultureInfo.InvariantCulture));
            visit.Commit();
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
        if (e.Reason == Texts.Unknown)
        {
            refusal["unknownPlayer"] = 1;
        }
        return refusal.ToJsonString(Json.Compact);
    }

    private (string Reply, string Result) Play(Request request, Verb verb)
    {
        using Visit visit = store.Begin();
        Account? player = Player(request, visit);
        if (player == null && !verb.ForGuests)
        {
            throw new RefusedException(Texts.Unknown, toTitle: true);
        }
        string who = Who(request, player);
        if (verb.Once && visit.FindReply(who, request.Identity) is { } known)
        {
            // The login since then has told the player what came of it.
            return known.Length > 0 ? (known, "repeated") : throw new RefusedException(Texts.Done);
        }
        var call = new Call(request, player, visit, this);
        if (verb.Once && request.SeqNo >= ActionNumbers.First && request.SeqNo < ActionNumbers.MonthAgo(call.Seconds))
        {
            // Whether it was done is forgotten.
            throw new RefusedException(Texts.NotYours, toTitle: true);
        }
        player?.WasSeen(call.Seconds);
        verb.Handler(call);
        string reply = call.Reply.ToJsonString(Json.Compact);
        if (verb.Once)
        {
            visit.KeepReply(who, request, reply);
        }
        visit.Commit();
        return (reply, "ok");
    }

    private Account? Player(Request request, Visit visit) =>
        request.Uid != 0 && visit.Find(request.Uid) is { } player
        && (request.Checksum == player.Checksum.ToString(CultureInfo.InvariantCulture) || (IsFestival && request.Checksum == "0"))
            ? player
            : null;

    /// <summary>Whose replies are kept together: a player's, or those of a device that has no player yet.</summary>
    public static string Who(Request request, Account? player) =>
        player != null ? player.Uid.ToString(CultureInfo.InvariantCulture) : $"device {request.Device}";
}
