namespace Lanterns.Server;

/// <summary>One account can't be read. Only its own player gets an error.</summary>
internal sealed class DamagedAccountException(int uid, Exception cause) : Exception($"Account {uid} can't be read: {cause.Message}", cause)
{
    public int Uid => uid;
}
