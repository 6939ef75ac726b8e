namespace Lanterns.Platform;

/// <summary>A bar that shows how much there is, from 0 to 1.</summary>
public sealed class Gauge : Component
{
    private float value = 1;

    /// <summary>What grows and shrinks; its right end stays round.</summary>
    public Sprite? Fill { get; set; }

    /// <summary>How long the bar is when it is full.</summary>
    public float Length { get; set; }

    public float Value
    {
        get => value;
        set
        {
            this.value = Math.Clamp(value, 0, 1);
            Show();
        }
    }

    protected internal override void OnCreated() => Show();

    private void Show()
    {
        if (Fill != null)
        {
            Fill.Size = Fill.Size with { X = Length * value };
            Fill.Enabled = value > 0;
        }
    }
}
