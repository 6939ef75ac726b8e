namespace Lanterns.Logic;

/// <summary>A number of one item. Copied by value.</summary>
public struct KZ_ItemData(int itemID, int count)
{
    public int itemID = itemID;
    public int count = count;

    public void Reset() => this = default;
}
