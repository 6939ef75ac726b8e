namespace Lanterns.App;

/// <summary>A price, in red when the player can't pay it.</summary>
public sealed class Price : Component
{
    private Color? usual;

    /// <summary>On dark ground a lighter red is easier to read.</summary>
    public Color TooDear { get; set; } = new(1, 0, 0);

    /// <param name="have">what the player has of it</param>
    public void Show(int price, int have)
    {
        Text text = Get<Text>()!;
        usual ??= text.Color;
        text.Write($"{price:#,0}");
        text.Color = have < price ? TooDear : usual.Value;
    }
}
