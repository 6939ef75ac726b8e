namespace Lanterns.Logic;

/// <content>Dims the background during strong actions.</content>
public abstract partial class KZ_BattleMainBaseClass
{
    public bool isOverlay;

    /// <summary>Seconds since this last changed.</summary>
    public float overlayTime;
    public float overlayAlpha;

    /// <summary>How many actions need it. Below 0 if there were more ends than starts.</summary>
    public int overlayCount;

    public void StartOverlay()
    {
        if (overlayCount++ == 0)
        {
            isOverlay = true;
            overlayTime = 0;
        }
    }

    public void EndOverlay()
    {
        if (--overlayCount <= 0)
        {
            isOverlay = false;
            overlayTime = 0;
        }
    }
}
