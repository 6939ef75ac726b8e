namespace Lanterns.App;

/// <summary>Asks the server for something aboard. A refusal leaves everything as it was, and is told.</summary>
internal static class ShipAsk
{
    /// <param name="refusal">what the log says then</param>
    /// <param name="once">what must happen only once, however often it is asked for</param>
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
