using Microsoft.Data.Sqlite;

namespace Lanterns.Server;

/// <summary>
/// The accounts on disk. Everything that a request changes and the reply to it are written in one transaction, before
/// the reply is sent: whenever the process or the machine may crash, both are saved or neither is.
/// </summary>
internal sealed class Store : IDisposable
{
    private readonly AccountFile file;
    private SqliteConnection connection;

    /// <exception cref="IOException">The file can't be opened.</exception>
    public Store(string folder)
    {
        Folder = folder;
        file = new(folder);
        connection = file.Open();
        Copy();
    }

    /// <summary>Where the accounts are.</summary>
    public string Folder { get; }

    public Transaction Begin() => new(connection);

    /// <summary>Makes a backup copy, unless the file is damaged.</summary>
    public void Copy() => file.Copy(connection);

    /// <summary>To be called when the file is damaged: goes on with the last copy.</summary>
    public void Recover()
    {
        connection.Dispose();
        file.Replace();
        connection = file.Open();
    }

    /// <summary>To be called when one account can't be read: takes it from the last copy, if possible.</summary>
    public void Rescue(int uid) => file.Rescue(connection, uid);

    public void Dispose()
    {
        Copy();
        connection.Dispose();
    }
}
