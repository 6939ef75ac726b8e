namespace Lanterns.App;

/// <summary>Sends a request about the ship. If the server refuses, the player sees its message.</summary>
internal static class ShipAsk
{
    /// <param name="refusal">written to the log if the server refuses</param>
    /// <param name="unless">see <see cref="Ask{T}.Unless"/></param>
    public static Ask<T> For<T>(string refusal, Action<T> send, Func<bool>? unless = null)
        where T : KZ_Client, new() => new(send)
        {
            Unless = unless,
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
