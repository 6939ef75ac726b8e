namespace Lanterns.App;

/// <summary>A word that a fight shouts, as it is painted in the player's language.</summary>
public sealed class ShoutedWord : Component
{
    [Child] private readonly Sprite sprite = null!;

    /// <summary>All of them; they stand in <c>words.tsv</c>.</summary>
    public static SpriteCollection? Pictures =>
        Game.Current.Assets.Sprites(KZ_Define.GetLocalizationPath() + "/UI/ShoutedWordSpriteCollection");

    public string Word
    {
        get;
        set
        {
            field = value;
            // While the layout is read there is nothing yet to show it.
            sprite?.Picture = Pictures?[value];
        }
    } = "";

    protected override void OnCreated() => sprite.Picture = Pictures?[Word];
}
