using Microsoft.Data.Sqlite;

namespace Lanterns.Server;

/// <summary>
/// The accounts on disk. All that a request changes, and the reply that tells of it, are written in one transaction: a
/// process that ends at any moment has done both or neither.
/// </summary>
internal sealed class Store : IDisposable
{
    private readonly SqliteConnection connection;

    public Store(string folder)
    {
        Directory.CreateDirectory(folder);
        string file = Path.Combine(folder, "accounts.db");
        connection = new(new SqliteConnectionStringBuilder { DataSource = file, Pooling = false }.ToString());
        connection.Open();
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

    public Visit Begin() => new(connection);

    public void Dispose() => connection.Dispose();
}
