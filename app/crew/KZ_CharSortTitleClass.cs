namespace Lanterns.App;

/// <summary>The bar above a list of characters. It shows the list's order, and opens <see cref="KZ_SortMenuClass"/>.</summary>
public sealed class KZ_CharSortTitleClass : Component
{
    [Child("Text")] private readonly Sprite text = null!;

    public void Show(int sortType) =>
        text.Picture = Game.Layouts.PictureOf("CharSort/" + KZ_SortMenuClass.GetSortSpriteName(sortType));
}
