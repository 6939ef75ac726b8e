namespace Lanterns.Logic;

/// <summary>So many of an item. Copied by value.</summary>
public struct KZ_ItemData(int itemID, int count)
{
    public int itemID = itemID;
    public int count = count;

    public void Reset() => this = default;
}
