namespace Lanterns.App;

/// <summary>A character's full picture, which is downloaded first if necessary, and its shadow if the layout has one.</summary>
public sealed class CharacterPicture : Component
{
    /// <summary>Pictures of this height are placed lower than others.</summary>
    private const int Large = 1024;

    private const float LargeDepth = 100, FadeSeconds = 0.2f;

    /// <summary>How high the shadow of a usual picture stands, and that of a large one.</summary>
    private const float ShadowHeight = 57, LargeShadowHeight = 10;

    [Child] private readonly TextureLoaderClass loader = null!;
    [Child] private readonly JX_DownLoadPatchClass download = null!;
    [Child("CharFull")] private readonly Node holder = null!;
    [Child("CharFull/CharFull")] private readonly TextureQuad CharFull = null!;

    [Child("CharFullShadow", Optional = true)] private readonly Node? shadowHolder = null;
    [Child("CharFullShadow/CharFullShadow", Optional = true)] private readonly TextureQuad? shadow = null;

    private Vector3 usualPlace, usualSize;
    private Color shadowColor;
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

    protected override void OnCreated() => (usualPlace, usualSize, shadowColor) = (Node.Position, holder.Scale, shadow?.Color ?? default);

    /// <summary>In a low window the head is at the upper edge already, so the page covers more of the body instead.</summary>
    protected override void OnFrame()
    {
        const float Lowest = Screen.LowestHeight, Highest = Screen.UsualHeight;
        float room = (Game.Screen.UnitsHigh - Lowest) / (Highest - Lowest);
        Node.Y = usualPlace.Y + rise * room;
    }

    private IEnumerator LoadCharFull(KZ_CharacterDefine design)
    {
        CharFull.Texture = shadow?.Texture = null;
        int pictureID = KZ_CharacterTable.Instance.ResolveCharFullPicAlias(design);
        yield return download.DownLoad([$"CharFull/Mon_{pictureID:D4}_n"]);
        loader.CharFull(design.ID);
        yield return new Func<bool>(() => loader.Loaded);
        if (loader.texture is { } texture)
        {
            (CharFull.Texture, CharFull.Size) = (texture, new(texture.Width, texture.Height));
            Place(pictureID, texture.Height == Large);
            CharFull.Get<UIEffectColor>()!.FadeIn(FadeSeconds);
            if (shadow != null)
            {
                (shadow.Texture, shadow.Size, shadow.Color) = (texture, CharFull.Size, shadowColor with { A = 0 });
                Game.Tweens.Color(shadow, shadowColor, FadeSeconds);
            }
        }
        loader.Reset();
    }

    /// <summary>The table has positions for pictures that don't fit the usual one.</summary>
    private void Place(int pictureID, bool isLarge)
    {
        KZ_CharPosDefine? place = KZ_CharacterFullPosTable.Instance.PosTable.GetValueOrDefault(pictureID);
        bool isPlaced = place != null && (place.Pos != Vector3.Zero || place.PosShd != Vector3.Zero);
        holder.Position = isPlaced ? place!.Pos with { Z = 0 } : new(0, isLarge ? -LargeDepth : 0, 0);
        holder.Scale = place?.Scale ?? usualSize;
        if (shadowHolder != null)
        {
            shadowHolder.Position = (isPlaced ? place!.PosShd : new(0, isLarge ? LargeShadowHeight : ShadowHeight, 0)) with { Z = shadowHolder.Z };
            shadowHolder.Scale = place?.ScaleShd ?? usualSize;
        }
    }
}
