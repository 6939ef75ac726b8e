namespace Lanterns.App;

/// <summary>What a quest is about, as a picture. It comes within some frames.</summary>
public sealed class QuestIcon : Component
{
    [Child] private readonly TextureQuad quad = null!;

    private AssetsBundleObj? awaited;

    /// <param name="icon">0 is a sign like others</param>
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
