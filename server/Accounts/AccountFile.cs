using Microsoft.Data.Sqlite;

namespace Lanterns.Server;

/// <summary>
/// The database file with all accounts, and its backup copy. If the file is damaged, it is kept under another name, for
/// whoever may rescue more by hand, and the copy takes its place. If only one account is damaged, only that one is
/// taken from the copy.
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
        -- Fails now, and not later, if the file is read-only.
        BEGIN IMMEDIATE;
        ROLLBACK;
        """;

    private readonly string file = Path.Combine(folder, "accounts.db"), copy = Path.Combine(folder, "accounts.copy.db");

    /// <summary>Whether the error means that the file itself is damaged.</summary>
    public static bool IsDamage(Exception error) => error is SqliteException { SqliteErrorCode: Corrupt or NoDatabase };

    /// <exception cref="IOException">The file can't be opened.</exception>
    public SqliteConnection Open()
    {
        try
        {
            Directory.CreateDirectory(folder);
            if (!File.Exists(file))
            {
                // A journal may be left of it, which would be played into the copy.
                Replace();
            }
            while (true)
            {
                if (OpenHealthy() is { } connection)
                {
                    // To the database an empty file is healthy. But if the copy has accounts, they were lost.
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

    /// <summary>
    /// Renames the damaged file, and puts its copy in its place. Without a copy all players start from scratch.
    /// </summary>
    public void Replace()
    {
        // The file itself comes first: after a crash in between, it must not be found without its journal.
        string[] parts = ["", "-wal", "-shm"];
        int number = 1;
        while (parts.Any(part => File.Exists(Aside(part))))
        {
            number++;
        }
        foreach (string part in parts)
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
    /// Restores an account that can't be read from the copy, if it can be read there. The damaged text is kept as a
    /// note.
    /// </summary>
    public void Rescue(SqliteConnection connection, int uid)
    {
        if (OpenCopy() is not { } old)
        {
            return;
        }
        using (old)
        {
            if (Ask(old, $"SELECT state FROM account WHERE uid = {uid}") is string state && Transaction.CanRead(state))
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
    /// Makes a new copy. The old one stays if the file is damaged, if it has fewer accounts than the copy, or if the
    /// disk refuses.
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
            // The folder may be gone, too. Then File.Delete would throw.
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

    /// <summary>
    /// Puts the copy in the file's place. It is moved, not copied: if it turns out to be damaged as well, it must not
    /// be tried again.
    /// </summary>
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

    /// <summary>How many accounts the copy has; 0 if it is damaged itself.</summary>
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
        // On its own: this statement returns a row, and the library ignores errors in statements that follow such a
        // one.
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
