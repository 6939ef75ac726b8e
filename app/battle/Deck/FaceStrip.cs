namespace Lanterns.App;

/// <summary>A character's face, from the strip that is shown with their skill. The eyes are in the middle.</summary>
public sealed class FaceStrip : Component
{
    private static readonly Vector2 Whole = new(512, 128);

    [Child] private readonly TextureQuad picture = null!;

    private float aside, size = 1;
    private Vector2 middle;

    public TextureQuad Picture => picture;

    public void Show(KZ_CharacterDefine one)
    {
        var loader = Node.GetOrAdd<KZ_AssetsBundleLoaderClass>();
        loader.CharCutInFace(one.ID);
        picture.Texture = loader.texture;
        loader.Reset();
        aside = one.cutInOffsetX;
        Fit(size, middle);
    }

    /// <param name="size">the scale of the strip</param>
    public void Fit(float size, Vector2 middle)
    {
        (this.size, this.middle) = (size, middle);
        picture.Size = Whole * size;
        Node.Position = new(middle - new Vector2(aside * size, 0), 0);
    }
}
