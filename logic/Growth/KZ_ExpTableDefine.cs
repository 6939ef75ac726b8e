namespace Lanterns.Logic;

/// <summary>One experience curve.</summary>
public sealed class KZ_ExpTableDefine
{
    public int ID;

    /// <summary>The total experience at which each level starts.</summary>
    public int[] exp = new int[KZ_Define.MAX_LEVEL + 1];
}
