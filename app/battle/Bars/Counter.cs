namespace Lanterns.App;

/// <summary>Counts one kind of loot. It pops up when there is more.</summary>
public sealed class Counter : Component
{
    /// <summary>The length of that animation, in seconds.</summary>
    public const float SHOW_ADD_EFFECT_TIME = 0.2f;

    [Child("Pill")] private readonly Sprite pill = null!;
    [Child("Icon")] private readonly Node icon = null!;
    [Child("Text")] private readonly Text text = null!;

    private float jumped = SHOW_ADD_EFFECT_TIME;

    public void Set(int value) => text.Write($"{value:#,0}");

    public void SetTime(int seconds) => text.Write($"{seconds / 60}:{seconds % 60:D2}");

    /// <summary>Shows a higher number, with the animation.</summary>
    public void Raise(int value)
    {
        Set(value);
        jumped = 0;
    }

    protected override void OnCreated() =>
        (icon.X, text.Node.X) = (20 - (pill.Size.X / 2), (pill.Size.X / 2) - 24);

    protected override void OnFrame()
    {
        jumped = Math.Min(jumped + Delta, SHOW_ADD_EFFECT_TIME);
        float more = MathF.Sin(jumped * MathF.PI / SHOW_ADD_EFFECT_TIME);
        icon.Scale = new(1 + more, 1 + more, 1);
        text.Node.Scale = new(1 + (more / 2), 1 + (more / 2), 1);
    }
}
