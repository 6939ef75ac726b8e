namespace Lanterns.App;

/// <summary>The buttons of the lower bar, by their numbers there. The one that the current screen belongs to is highlighted.</summary>
public enum BarButton
{
    Home = 1,
    Characters = 2,
    Quest = 3,
    Gacha = 4,
    Shop = 5,
    Friends = 6,
}
