namespace Lanterns.Server;

/// <summary>The rules don't allow the request. Nothing that it has changed is saved.</summary>
internal sealed class RefusedException(Text reason, bool toTitle = false) : Exception(reason.English)
{
    public Text Reason => reason;

    /// <summary>The client can't go on and must log in again.</summary>
    public bool ToTitle => toTitle;
}
