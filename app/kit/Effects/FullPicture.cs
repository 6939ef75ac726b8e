namespace Lanterns.App;

/// <summary>A character's full picture, for scenes that colour and move it. It stands on its object's position.</summary>
public sealed class FullPicture : Component
{
    [Child] private readonly TextureLoaderClass loader = null!;
    [Child] private readonly JX_DownLoadPatchClass download = null!;
    [Child("Picture")] private readonly TextureQuad picture = null!;

    /// <summary>The scale at which the picture is shown.</summary>
    public float Zoom { get; set; } = 1;

    public TextureQuad Picture => picture;

    /// <summary>Fetches it. It stays hidden until <see cref="Picture"/> is switched on.</summary>
    public IEnumerator Load(int charID)
    {
        picture.Enabled = false;
        int pictureID = KZ_CharacterTable.Instance.ResolveCharFullPicAlias(charID);
        yield return download.DownLoad([$"CharFull/Mon_{pictureID:D4}_n"]);
        loader.CharFull(charID);
        yield return new Func<bool>(() => loader.Loaded);
        picture.Texture = loader.texture;
        if (loader.texture is { } texture)
        {
            picture.Size = new Vector2(texture.Width, texture.Height) * Zoom;
        }
        loader.Reset();
    }
}
