namespace Lanterns.App;

/// <summary>Sends a request about the ship. If the server refuses, the player sees its message.</summary>
internal static class ShipAsk
{
    /// <param name="refusal">written to the log if the server refuses</param>
    /// <param name="once">identifies a request that must not be carried out twice</param>
    public static Ask<T> For<T>(string refusal, Action<T> send, string? once = null)
        where T : KZ_Client, new() => new(send)
        {
            Once = once,
            Refused = reply =>
            {
                KZ_Log.Error(refusal);
                if (reply.promptMsg.Length > 0)
                {
                    KZ_MessageClass.Show(reply.promptMsg);
                }
            },
        };
}
