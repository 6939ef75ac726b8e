namespace Lanterns.App;

/// <summary>Changes a sprite's picture. If the child or the picture doesn't exist, nothing happens.</summary>
public static class KZ_EditorSetSprite
{
    /// <summary>Uses the picture of the same name from another collection.</summary>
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
