namespace Lanterns.Logic;

/// <summary>One experience curve.</summary>
public sealed class KZ_ExpTableDefine
{
    public int ID;

    /// <summary>By level: the whole experience at which it starts.</summary>
    public int[] exp = new int[KZ_Define.MAX_LEVEL + 1];
}
