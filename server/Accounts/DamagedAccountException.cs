namespace Lanterns.Server;

/// <summary>One account can't be read. It costs its own player a word, and nobody else anything.</summary>
internal sealed class DamagedAccountException(int uid, Exception cause) : Exception($"Account {uid} can't be read: {cause.Message}", cause)
{
    public int Uid => uid;
}
