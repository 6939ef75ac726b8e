namespace Lanterns.App;

/// <summary>A character's full picture, which is downloaded first if necessary.</summary>
public sealed class CharacterPicture : Component
{
    /// <summary>Pictures of this height are placed lower than others.</summary>
    private const int Large = 1024;

    private const float LargeDepth = 100, FadeSeconds = 0.2f;

    [Child] private readonly TextureLoaderClass loader = null!;
    [Child] private readonly JX_DownLoadPatchClass download = null!;
    [Child("CharFull")] private readonly Node holder = null!;
    [Child("CharFull/CharFull")] private readonly TextureQuad CharFull = null!;

    private Vector3 usualPlace, usualSize;
    private float rise;

    public void Show(KZ_CharacterDefine design)
    {
        StopTask(nameof(LoadCharFull));
        StartTask(LoadCharFull(design));
    }

    /// <summary>Moves the picture up, to make room for a higher page.</summary>
    public void Rise(float by, float seconds)
    {
        float from = rise;
        Game.Tweens.Add(this, seconds, done => rise = float.Lerp(from, by, done));
    }

    protected override void OnCreated() => (usualPlace, usualSize) = (Node.Position, holder.Scale);

    /// <summary>In a low window the head is at the upper edge already, so the page covers more of the body instead.</summary>
    protected override void OnFrame()
    {
        const float Lowest = Screen.LowestHeight, Highest = Screen.UsualHeight;
        float room = (Game.Screen.UnitsHigh - Lowest) / (Highest - Lowest);
        Node.Y = usualPlace.Y + rise * room;
    }

    private IEnumerator LoadCharFull(KZ_CharacterDefine design)
    {
        CharFull.Texture = null;
        int pictureID = KZ_CharacterTable.Instance.ResolveCharFullPicAlias(design);
        yield return download.DownLoad([$"CharFull/Mon_{pictureID:D4}_n"]);
        loader.CharFull(design.ID);
        yield return new Func<bool>(() => loader.Loaded);
        if (loader.texture is { } texture)
        {
            (CharFull.Texture, CharFull.Size) = (texture, new(texture.Width, texture.Height));
            Place(pictureID, texture.Height == Large ? -LargeDepth : 0);
            CharFull.Get<UIEffectColor>()!.FadeIn(FadeSeconds);
        }
        loader.Reset();
    }

    /// <summary>The table has positions for pictures that don't fit the usual one.</summary>
    private void Place(int pictureID, float height)
    {
        KZ_CharPosDefine? place = KZ_CharacterFullPosTable.Instance.PosTable.GetValueOrDefault(pictureID);
        holder.Position = place != null && place.Pos != Vector3.Zero ? place.Pos with { Z = 0 } : new(0, height, 0);
        holder.Scale = place?.Scale ?? usualSize;
    }
}
