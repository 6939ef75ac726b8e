namespace Lanterns.App;

/// <summary>A large word in a fight, such as "CRITICAL". Each language has its own pictures.</summary>
public sealed class ShoutedWord : Component
{
    [Child] private readonly Sprite sprite = null!;

    /// <summary>All words of the player's language. They are made from <c>words.tsv</c>.</summary>
    public static SpriteCollection? Pictures =>
        Game.Current.Assets.Sprites(KZ_Define.GetLocalizationPath() + "/UI/ShoutedWordSpriteCollection");

    public string Word
    {
        get;
        set
        {
            field = value;
            // The layout sets it before the sprite is bound.
            sprite?.Picture = Pictures?[value];
        }
    } = "";

    protected override void OnCreated() => sprite.Picture = Pictures?[Word];
}
