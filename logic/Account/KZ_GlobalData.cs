namespace Lanterns.Logic;

/// <summary>The state of the account between two calls to the server: every screen reads it, every reply writes it.</summary>
public sealed partial class KZ_GlobalData : Lasting<KZ_GlobalData>
{
    /// <summary>A tips picture loads; the tables hold back meanwhile.</summary>
    public bool tipsWait;
}
