using Microsoft.Data.Sqlite;

namespace Lanterns.Server;

/// <summary>
/// The accounts on disk. All that a request changes, and the reply that tells of it, are written in one transaction: a
/// process that ends at any moment has done both or neither.
/// </summary>
internal sealed class Store : IDisposable
{
    private const int Corrupt = 11, NoDatabase = 26;

    private readonly SqliteConnection connection;

    /// <exception cref="IOException">The file can't be opened.</exception>
    public Store(string folder)
    {
        string file = Path.Combine(folder, "accounts.db");
        try
        {
            Directory.CreateDirectory(folder);
            connection = Open(file);
        }
        catch (SqliteException error) when (error.SqliteErrorCode is Corrupt or NoDatabase)
        {
            PutAside(file);
            connection = Open(file);
        }
        catch (SqliteException error)
        {
            throw new IOException($"{file}: {error.Message}", error);
        }
    }

    public Visit Begin() => new(connection);

    public void Dispose() => connection.Dispose();

    private static SqliteConnection Open(string file)
    {
        var connection = new SqliteConnection(
            new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        try
        {
            connection.Open();
            Prepare(connection);
            return connection;
        }
        catch
        {
            connection.Dispose();
            throw;
        }
    }

    /// <summary>What is damaged may still be rescued by hand. Play goes on with new accounts.</summary>
    private static void PutAside(string file)
    {
        foreach (string part in new[] { "", "-wal", "-shm" })
        {
            if (File.Exists(file + part))
            {
                File.Move(file + part, file + ".damaged" + part, overwrite: true);
            }
        }
    }

    private static void Prepare(SqliteConnection connection)
    {
        using SqliteCommand command = connection.CreateCommand();
        command.CommandText =
            """
            PRAGMA journal_mode = WAL;
            PRAGMA synchronous = NORMAL;
            CREATE TABLE IF NOT EXISTS account (uid INTEGER PRIMARY KEY AUTOINCREMENT, state TEXT NOT NULL);
            CREATE TABLE IF NOT EXISTS reply (who TEXT, request TEXT, body TEXT NOT NULL, PRIMARY KEY (who, request))
                WITHOUT ROWID;
            CREATE TABLE IF NOT EXISTS note (kind TEXT, name TEXT, value TEXT NOT NULL, PRIMARY KEY (kind, name))
                WITHOUT ROWID;
            INSERT INTO sqlite_sequence (name, seq) SELECT 'account', 100000
                WHERE NOT EXISTS (SELECT 1 FROM sqlite_sequence WHERE name = 'account');
            """;
        command.ExecuteNonQuery();
    }
}
