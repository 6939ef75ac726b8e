namespace Lanterns.Platform;

/// <summary>
/// In lower windows, makes its list or sprite shorter by the same amount, so that everything below stays visible.
/// </summary>
public sealed class Shrinks : Component
{
    private float given;

    protected internal override void OnCreated() => Follow();

    protected internal override void OnFrame() => Follow();

    private void Follow()
    {
        float missing = Enabled ? Screen.UsualHeight - Game.Screen.UnitsHigh : 0, more = given - missing;
        if (more == 0)
        {
            return;
        }
        given = missing;
        if (Get<ScrollArea>() is { } area)
        {
            area.VisibleLength += more / Node.Scale.Y;
        }
        else if (Get<Sprite>() is { } sprite)
        {
            sprite.Size += new Vector2(0, more);
        }
    }
}
