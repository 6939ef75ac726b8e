namespace Lanterns.App;

/// <summary>A list of characters that <see cref="KZ_SortMenuClass"/> sorts and filters.</summary>
public interface ISortedList
{
    /// <summary>Called when the player has changed the order or the filters.</summary>
    void UpdateCharListBySort();
}
