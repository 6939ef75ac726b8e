using System.Text.Json;
using Microsoft.Data.Sqlite;

namespace Lanterns.Server;

/// <summary>
/// One transaction. There is only one at a time, so nobody else changes anything in between. Changes to several
/// accounts are all saved by <see cref="Commit"/>, or none is.
/// </summary>
internal sealed partial class Transaction(SqliteConnection connection) : IDisposable
{
    /// <summary>How many of a player's requests are never forgotten.</summary>
    public const int Latest = 100;

    private readonly SqliteTransaction transaction = connection.BeginTransaction();
    private readonly Dictionary<int, (Account Account, string Before)> open = [];

    /// <summary>A player's account. Changes to it are saved by <see cref="Commit"/>.</summary>
    public Account? Find(int uid)
    {
        if (open.TryGetValue(uid, out (Account Account, string) known))
        {
            return known.Account;
        }
        if (Run("SELECT state FROM account WHERE uid = $1", uid) is not string state)
        {
            return null;
        }
        Account account = Read(uid, state);
        open.Add(uid, (account, state));
        return account;
    }

    /// <summary>Makes an account with a new UID and checksum.</summary>
    public Account Create(Account? from = null)
    {
        Account account = from ?? new();
        account.Uid = (int)(long)Run("INSERT INTO account (state) VALUES ('{}') RETURNING uid")!;
        account.Checksum = NewPlayer.NewChecksum();
        open.Add(account.Uid, (account, ""));
        return account;
    }

    public string? FindReply(string owner, string request) =>
        Run("SELECT body FROM reply WHERE who = $1 AND request = $2", owner, request) as string;

    public void KeepReply(string owner, Request request, string body) => Run(
        "INSERT OR REPLACE INTO reply (who, request, body, number) VALUES ($1, $2, $3, $4)", owner, request.Identity, body, request.SeqNo);

    public void ForgetReplies(string owner) => Run("DELETE FROM reply WHERE who = $1", owner);

    /// <summary>
    /// Empties the player's old replies, which are out of date. That the requests were answered is remembered for a
    /// month, and of the latest ones for ever: the clock may just be ahead.
    /// </summary>
    public void EmptyReplies(string owner, long now) => Run(
        """
        UPDATE reply SET body = '' WHERE who = $1 AND body <> '';
        DELETE FROM reply WHERE who = $1 AND number >= $2 AND number < $3
            AND number < (SELECT number FROM reply WHERE who = $1 ORDER BY number DESC LIMIT 1 OFFSET $4);
        """,
        owner, ActionNumbers.First, ActionNumbers.MonthAgo(now), Latest - 1);

    /// <summary>A value that doesn't belong to one player, such as a code that anyone may type.</summary>
    public string? FindNote(string kind, string name) =>
        Run("SELECT value FROM note WHERE kind = $1 AND name = $2", kind, name) as string;

    public void KeepNote(string kind, string name, string value) =>
        Run("INSERT OR REPLACE INTO note VALUES ($1, $2, $3)", kind, name, value);

    public void DropNote(string kind, string name) => Run("DELETE FROM note WHERE kind = $1 AND name = $2", kind, name);

    public void Commit()
    {
        foreach ((int uid, (Account account, string before)) in open)
        {
            string state = JsonSerializer.Serialize(account, Json.Compact);
            if (state != before)
            {
                Run("UPDATE account SET state = $1 WHERE uid = $2", state, uid);
                Show(account);
            }
        }
        transaction.Commit();
    }

    public void Dispose() => transaction.Dispose();

    public static bool CanRead(string state)
    {
        try
        {
            return Read(0, state) != null;
        }
        catch (DamagedAccountException)
        {
            return false;
        }
    }

    private static Account Read(int uid, string state)
    {
        try
        {
            return JsonSerializer.Deserialize<Account>(state, Json.Compact)!;
        }
        catch (JsonException error)
        {
            throw new DamagedAccountException(uid, error);
        }
    }

    private object? Run(string text, params object[] values)
    {
        using SqliteCommand command = Command(text, values);
        return command.ExecuteScalar();
    }

    private List<T> RunAll<T>(Func<SqliteDataReader, T> read, string text, params object[] values)
    {
        using SqliteCommand command = Command(text, values);
        using SqliteDataReader rows = command.ExecuteReader();
        List<T> all = [];
        while (rows.Read())
        {
            all.Add(read(rows));
        }
        return all;
    }

    private SqliteCommand Command(string text, object[] values)
    {
        SqliteCommand command = connection.CreateCommand();
        command.Transaction = transaction;
        command.CommandText = text;
        for (int i = 0; i < values.Length; i++)
        {
            command.Parameters.AddWithValue($"${i + 1}", values[i]);
        }
        return command;
    }
}
