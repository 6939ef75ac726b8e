namespace Lanterns.App;

/// <summary>A list of characters that <see cref="KZ_SortMenuClass"/> sorts and filters.</summary>
public interface ISortedList
{
    /// <summary>The player has chosen another order, or other characters to see.</summary>
    void UpdateCharListBySort();
}
