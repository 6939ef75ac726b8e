namespace Lanterns.Logic;

/// <summary>How one character turns into another.</summary>
public sealed class KZ_EvolveDefine
{
    public const int MaxStuff = 5;

    public int id;

    /// <summary>1 to 4: a character may have several ways.</summary>
    public int path = 1;
    public int output;

    /// <summary>The new character starts at its highest level in place of level 1.</summary>
    public bool keepLevel;

    /// <summary>The characters that are used up; 0 is an empty place.</summary>
    public int[] stuff = new int[MaxStuff];
}
