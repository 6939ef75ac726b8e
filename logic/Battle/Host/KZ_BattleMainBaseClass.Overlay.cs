namespace Lanterns.Logic;

/// <content>The veil that dims the background while somebody does something grand.</content>
public abstract partial class KZ_BattleMainBaseClass
{
    public bool isOverlay;

    /// <summary>Since it came or went.</summary>
    public float overlayTime;
    public float overlayAlpha;

    /// <summary>How many want it. More ends than starts leave it below 0.</summary>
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
