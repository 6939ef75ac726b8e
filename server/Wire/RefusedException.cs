namespace Lanterns.Server;

/// <summary>The rules say no. Nothing that the request has done until here stays.</summary>
internal sealed class RefusedException(Text reason, bool toTitle = false) : Exception(reason.English)
{
    public Text Reason => reason;

    /// <summary>The client can't go on and must log in again.</summary>
    public bool ToTitle => toTitle;
}
