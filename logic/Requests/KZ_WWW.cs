namespace Lanterns.Logic;

/// <summary>A file that is fetched when its turn comes: see <see cref="KZ_WWWSchedule"/>.</summary>
public sealed class KZ_WWW
{
    /// <param name="force">don't wait for others</param>
    public KZ_WWW(string url, bool force = false) => KZ_WWWSchedule.Load(url, this, force);

    /// <param name="parent">the transfer ends with this object</param>
    /// <inheritdoc cref="KZ_WWW(string, bool)"/>
    public KZ_WWW(string url, Node parent, bool force = false) => KZ_WWWSchedule.Load(url, this, parent, force);

    /// <summary>Null until the file has arrived, failed or taken too long.</summary>
    public Transfer? www { get; internal set; }
}
