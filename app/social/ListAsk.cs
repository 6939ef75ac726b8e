namespace Lanterns.App;

/// <summary>
/// Asks for the list that a screen shows. If it doesn't come, the player returns home: an empty list would say that there is nothing.
/// </summary>
internal static class ListAsk
{
    /// <param name="startsQuietly">see <see cref="Ask{T}.StartsQuietly"/></param>
    public static Ask<T> For<T>(Action<T> send, bool startsQuietly = false)
        where T : KZ_Client, new() => new(send)
        {
            StartsQuietly = startsQuietly,
            Refused = static request => KZ_MessageDialogClass.Show(request.promptMsg, null, KZ_MainButtonBarClass.ToHome, true),
            Cancelled = KZ_MainButtonBarClass.ToHome,
        };
}
