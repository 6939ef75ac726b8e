namespace Lanterns.Platform;

/// <summary>Lets the player set a value from 0 to 1.</summary>
public sealed class Slider : TouchArea
{
    private float value;
    private Handler? change;

    public Slider() => TakesDrags = true;

    /// <summary>The part that the player drags.</summary>
    public Node? Knob { get; set; }

    /// <summary>The part of the track before the knob.</summary>
    public Sprite? Fill { get; set; }

    /// <summary>A method of a component here or above, which is called when the player changes the value.</summary>
    public string ChangeHandler { get => change?.Name ?? ""; set => change = Handler.Of(value); }

    /// <summary>Setting it doesn't call the handler.</summary>
    public float Value
    {
        get => value;
        set
        {
            this.value = Math.Clamp(value, 0, 1);
            Show();
        }
    }

    public override IEnumerable<Handler> Handlers => change == null ? [] : [change];

    protected internal override void OnCreated() => Show();

    protected internal override void OnPress(Vector2 pixels)
    {
        base.OnPress(pixels);
        Follow(pixels);
    }

    protected internal override void OnDrag(Vector2 units, Vector2 pixels) => Follow(pixels);

    private void Follow(Vector2 pixels)
    {
        if (Picker.ToUnits(this, pixels) is not { } place || Size.X == 0)
        {
            return;
        }
        float before = value;
        Value = (place.X - Center.X) / Size.X + 0.5f;
        if (value != before)
        {
            change?.Call(this);
        }
    }

    private void Show()
    {
        if (Knob != null)
        {
            Knob.X = Center.X + (value - 0.5f) * Size.X;
        }
        if (Fill != null)
        {
            Fill.Window = new(0, 0, value, 1);
        }
    }
}
