namespace Lanterns.App;

/// <summary>
/// A dark layer over a part of the screen. It is closed while anybody holds it, and opens by itself when the last holder lets go.
/// </summary>
public sealed class Curtain : Component
{
    private const float OpenSeconds = 0.5f;

    [Child("ButtonGraphic")] private readonly Visual cloth = null!;

    /// <summary>How much darker it gets in a second.</summary>
    private readonly HeldValue<float> pull = new(-1 / OpenSeconds);

    private float darkness;

    /// <param name="seconds">until all is dark</param>
    public Hold Close(object owner, float seconds = 0.2f) => pull.Set(owner, 1 / seconds);

    protected override void OnFrame()
    {
        float now = Math.Clamp(darkness + pull.Value * Delta, 0, 1);
        if (now != darkness)
        {
            Show(now);
        }
    }

    private void Show(float darkness)
    {
        this.darkness = darkness;
        cloth.Color = cloth.Color with { A = darkness * darkness };
        cloth.Node.Active = darkness > 0;
    }
}
