namespace Lanterns.App;

/// <summary>A number that rises from somebody who was struck or healed, and fades.</summary>
public sealed class KZ_HitNumber : Component
{
    public const float LIFE_TIME = 1, SCALE_TIME = 0.8f, FADEOUT_TIME = 0.2f, Y_MOVE = 2;

    private const float StartScale = 0.2f;

    [Child("Text")] private readonly Text text = null!;

    private Vector3 originalPos;
    private Color color;
    private float curTime, endScale;

    /// <summary>On its way; a free one can be shown again.</summary>
    public bool isActive => Node.Active;

    /// <param name="endScale">how large it gets</param>
    public void Show(int number, Vector3 place, Color color, float endScale)
    {
        (originalPos, this.color, this.endScale, curTime) = (place, color, endScale, 0);
        text.Write($"{number}");
        Node.Active = true;
        Fit();
    }

    protected override void OnFrame()
    {
        curTime += Delta;
        Fit();
        Node.Active = curTime < LIFE_TIME;
    }

    private void Fit()
    {
        float grown = MathF.Sin(Math.Min(curTime / SCALE_TIME, 1) * MathF.PI / 2);
        float left = Math.Clamp((LIFE_TIME - curTime) / FADEOUT_TIME, 0, 1);
        Node.WorldPosition = originalPos + new Vector3(0, grown * Y_MOVE, 0);
        Node.Scale = new(float.Lerp(StartScale, endScale, grown), float.Lerp(StartScale, endScale, grown), 1);
        text.Color = color.Fade(MathF.Sin(left * MathF.PI / 2));
    }
}
