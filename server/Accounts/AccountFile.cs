using Microsoft.Data.Sqlite;

namespace Lanterns.Server;

/// <summary>
/// The file of the accounts, and what happens when it is damaged: it is put aside under a number, for whoever can rescue more by
/// hand, and the last healthy copy takes its place. Of a single damaged account only that one comes back.
/// </summary>
internal sealed class AccountFile(string folder)
{
    private const int Corrupt = 11, NoDatabase = 26;

    private const string Tables =
        """
        PRAGMA synchronous = FULL;
        CREATE TABLE IF NOT EXISTS account (uid INTEGER PRIMARY KEY AUTOINCREMENT, state TEXT NOT NULL);
        CREATE TABLE IF NOT EXISTS reply (who TEXT, request TEXT, body TEXT NOT NULL, PRIMARY KEY (who, request))
            WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS note (kind TEXT, name TEXT, value TEXT NOT NULL, PRIMARY KEY (kind, name))
            WITHOUT ROWID;
        CREATE TABLE IF NOT EXISTS captain (uid INTEGER PRIMARY KEY, name TEXT NOT NULL, seen INTEGER NOT NULL, body TEXT NOT NULL);
        CREATE INDEX IF NOT EXISTS captain_name ON captain (name);
        CREATE INDEX IF NOT EXISTS captain_seen ON captain (seen);
        CREATE TABLE IF NOT EXISTS score (board TEXT, uid INTEGER, points INTEGER NOT NULL, PRIMARY KEY (board, uid)) WITHOUT ROWID;
        CREATE INDEX IF NOT EXISTS score_points ON score (board, points);
        INSERT INTO sqlite_sequence (name, seq) SELECT 'account', 100000
            WHERE NOT EXISTS (SELECT 1 FROM sqlite_sequence WHERE name = 'account');
        -- Fails at once where nobody may write.
        BEGIN IMMEDIATE;
        ROLLBACK;
        """;

    private readonly string file = Path.Combine(folder, "accounts.db"), copy = Path.Combine(folder, "accounts.copy.db");

    /// <summary>What it holds can't be read any more.</summary>
    public static bool IsDamage(Exception error) => error is SqliteException { SqliteErrorCode: Corrupt or NoDatabase };

    /// <exception cref="IOException">The file can't be opened.</exception>
    public SqliteConnection Open()
    {
        try
        {
            Directory.CreateDirectory(folder);
            if (!File.Exists(file))
            {
                TakeCopy();
            }
            while (true)
            {
                if (OpenHealthy() is { } connection)
                {
                    // An empty file is a healthy one to the database, and yet somebody may have lost a world.
                    if (Count(connection) > 0 || CountCopied() == 0)
                    {
                        return connection;
                    }
                    connection.Dispose();
                }
                Replace();
            }
        }
        catch (SqliteException error)
        {
            throw new IOException($"{file}: {error.Message}", error);
        }
    }

    /// <summary>Puts the file aside and its copy in its place. Without a copy all accounts start from scratch.</summary>
    public void Replace()
    {
        int number = 1;
        while (File.Exists(Aside("")))
        {
            number++;
        }
        foreach (string part in new[] { "-wal", "-shm", "" })
        {
            if (File.Exists(file + part))
            {
                File.Move(file + part, Aside(part));
            }
        }
        TakeCopy();

        string Aside(string part) => Path.Combine(folder, $"accounts.damaged-{number}.db{part}");
    }

    /// <summary>
    /// Takes an account that can't be read from the copy, if it can be read there. What stood in its place is kept as a note.
    /// </summary>
    public void Rescue(SqliteConnection connection, int uid)
    {
        if (OpenCopy() is not { } old)
        {
            return;
        }
        using (old)
        {
            if (Ask(old, $"SELECT state FROM account WHERE uid = {uid}") is string state && Visit.CanRead(state))
            {
                using SqliteCommand command = connection.CreateCommand();
                command.CommandText = """
                    INSERT OR REPLACE INTO note SELECT 'damaged', uid, state FROM account WHERE uid = $1;
                    UPDATE account SET state = $2 WHERE uid = $1;
                    """;
                command.Parameters.AddWithValue("$1", uid);
                command.Parameters.AddWithValue("$2", state);
                command.ExecuteNonQuery();
            }
        }
    }

    /// <summary>
    /// Copies what is healthy. Otherwise, or should the disk refuse, the last copy stays; so it does when it has more accounts.
    /// </summary>
    public void Copy(SqliteConnection connection)
    {
        string beside = copy + ".new";
        try
        {
            if (!IsHealthy(connection) || Count(connection) < CountCopied())
            {
                return;
            }
            RescueAll(connection);
            File.Delete(beside);
            Ask(connection, $"VACUUM INTO '{beside.Replace("'", "''")}'");
            using (var written = new FileStream(beside, FileMode.Open, FileAccess.ReadWrite))
            {
                written.Flush(flushToDisk: true);
            }
            File.Move(beside, copy, overwrite: true);
        }
        catch (Exception error) when (error is SqliteException or IOException or UnauthorizedAccessException)
        {
            // Its folder may be gone too, and to delete there would fail.
            if (File.Exists(beside))
            {
                File.Delete(beside);
            }
        }
    }

    private void RescueAll(SqliteConnection connection)
    {
        long? Next(long after) =>
            (long?)Ask(connection, $"SELECT uid FROM account WHERE uid > {after} AND NOT json_valid(state) ORDER BY uid LIMIT 1");
        for (long? uid = Next(0); uid != null; uid = Next(uid.Value))
        {
            Rescue(connection, (int)uid);
        }
    }

    /// <summary>It is moved: one that is damaged itself, or that this game can't read, must not come a second time.</summary>
    private void TakeCopy()
    {
        if (File.Exists(copy))
        {
            File.Move(copy, file);
        }
    }

    private SqliteConnection? OpenHealthy()
    {
        var connection = new SqliteConnection(
            new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        try
        {
            connection.Open();
            Prepare(connection);
            if (IsHealthy(connection))
            {
                return connection;
            }
            connection.Dispose();
            return null;
        }
        catch (Exception error) when (IsDamage(error))
        {
            connection.Dispose();
            return null;
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    private static bool IsHealthy(SqliteConnection connection) => Ask(connection, "PRAGMA quick_check(1)") is "ok";

    private static long Count(SqliteConnection connection) => (long)Ask(connection, "SELECT COUNT(*) FROM account")!;

    /// <summary>None in a copy that is damaged itself.</summary>
    private long CountCopied()
    {
        using SqliteConnection? old = OpenCopy();
        return old == null ? 0 : Count(old);
    }

    /// <summary>Null if there is none, or none that can be read.</summary>
    private SqliteConnection? OpenCopy()
    {
        if (!File.Exists(copy))
        {
            return null;
        }
        var connection = new SqliteConnection(
            new SqliteConnectionStringBuilder { DataSource = copy, Pooling = false, Mode = SqliteOpenMode.ReadOnly }.ToString());
        try
        {
            connection.Open();
            Count(connection);
            return connection;
        }
        catch (SqliteException)
        {
            connection.Dispose();
            return null;
        }
    }

    private static void Prepare(SqliteConnection connection)
    {
        // By itself: after one that answers, the library keeps to itself what goes wrong.
        Ask(connection, "PRAGMA journal_mode = WAL");
        Ask(connection, Tables);
        if (Ask(connection, "SELECT 1 FROM pragma_table_info('reply') WHERE name = 'number'") == null)
        {
            Ask(connection, "ALTER TABLE reply ADD COLUMN number INTEGER NOT NULL DEFAULT 0");
        }
    }

    private static object? Ask(SqliteConnection connection, string text)
    {
        using SqliteCommand command = connection.CreateCommand();
        command.CommandText = text;
        return command.ExecuteScalar();
    }
}
