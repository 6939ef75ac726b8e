using Microsoft.Data.Sqlite;

namespace Lanterns.Server;

/// <summary>
/// The accounts on disk. All that a request changes, and the reply that tells of it, are written in one transaction, and are on
/// the disk before the reply goes out: whatever ends the process, or the machine, has done both or neither.
/// </summary>
internal sealed class Store : IDisposable
{
    private readonly AccountFile file;
    private SqliteConnection connection;

    /// <exception cref="IOException">The file can't be opened.</exception>
    public Store(string folder)
    {
        file = new(folder);
        connection = file.Open();
        Copy();
    }

    public Visit Begin() => new(connection);

    /// <summary>Keeps a copy of what is healthy, for the day on which it no longer is.</summary>
    public void Copy() => file.Copy(connection);

    /// <summary>The accounts turned out to be damaged: goes on with the last healthy copy.</summary>
    public void Recover()
    {
        connection.Dispose();
        file.Replace();
        connection = file.Open();
    }

    /// <summary>One account can't be read: the last copy may still know it.</summary>
    public void Rescue(int uid) => file.Rescue(connection, uid);

    public void Dispose()
    {
        Copy();
        connection.Dispose();
    }
}
