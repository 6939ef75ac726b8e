namespace Lanterns.App;

/// <summary>Dims the field, for example while a skill is announced.</summary>
public sealed class Shade : BattlePart
{
    public const float OVERLAY_TIME = 0.3f, OVERLAY_ALPHA = 0.5f;

    [Child] private readonly TextureQuad overlay = null!;

    protected override void OnFrame()
    {
        float step = Delta / OVERLAY_TIME * OVERLAY_ALPHA;
        Battle.overlayAlpha = Math.Clamp(Battle.overlayAlpha + (Battle.isOverlay ? step : -step), 0, OVERLAY_ALPHA);
        overlay.Color = Color.Black.Fade(Battle.overlayAlpha);
    }
}
