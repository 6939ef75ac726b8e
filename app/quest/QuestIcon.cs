namespace Lanterns.App;

/// <summary>A quest's picture, which appears as soon as it is loaded.</summary>
public sealed class QuestIcon : Component
{
    [Child] private readonly TextureQuad quad = null!;

    private AssetsBundleObj? awaited;

    /// <param name="icon">0 is a valid icon, too</param>
    public void Show(int icon)
    {
        (awaited, quad.Texture) = (KZ_AssetsBundleManageClass.instance.LoadQuestIcon(icon), null);
        OnFrame();
    }

    protected override void OnFrame()
    {
        if (awaited is { Loaded: true })
        {
            (quad.Texture, awaited) = (awaited.texture, null);
        }
    }
}
