namespace Lanterns.Logic;

/// <summary>A character that was found in a battle.</summary>
public sealed class KZ_EggDrop
{
    public int eggID;
    public int eggLevel;
    public int eggSync;
    public int UID;
}
