namespace Lanterns.Content.Painting;

/// <summary>A place is made for a height: screens are 1440 to 1920 high, battlefields end at their panel.</summary>
/// <param name="Name">folder and file name as the game asks for it</param>
internal sealed record PlaceRecipe(string Name, string Title, Func<float, Place> Make, float Height = PlaceRecipe.ScreenHeight)
{
    public const float ScreenHeight = 1920;

    /// <summary>Comes with the program.</summary>
    public bool Ships { get; init; }

    /// <summary>Is also kept as one flat picture, for those who ask for no more.</summary>
    public bool Flat { get; init; }
}
