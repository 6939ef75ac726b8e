namespace Lanterns.App;

/// <summary>Changes what a sprite shows. A child or a sprite that isn't there changes nothing.</summary>
public static class KZ_EditorSetSprite
{
    /// <summary>The sprite of the same name from another collection.</summary>
    public static void SetSprite(Node go, string path, SpriteCollection? data)
    {
        if (go.Find<Sprite>(path)?.Picture is { } shown)
        {
            SetSprite(go, path, data, shown.Name);
        }
    }

    public static void SetSprite(Node go, string path, SpriteCollection? data, string sp2)
    {
        if (go.Find<Sprite>(path) is { } sprite && data?[sp2] is { } picture)
        {
            sprite.Picture = picture;
        }
    }
}
