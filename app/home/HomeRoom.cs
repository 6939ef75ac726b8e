namespace Lanterns.App;

/// <summary>The buttons of the lower bar, by their numbers there. The one whose room the player is in stands out.</summary>
public enum HomeRoom
{
    Home = 1,
    Characters = 2,
    Quest = 3,
    Gacha = 4,
    Shop = 5,
    Friends = 6,
}
