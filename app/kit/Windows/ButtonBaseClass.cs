namespace Lanterns.App;

/// <summary>A button that stays chosen: tabs, filters.</summary>
public sealed class ButtonBaseClass : Component
{
    public bool IsSelect { get; private set; }

    /// <summary>How it looks normally, and how when it is pressed or chosen.</summary>
    public Node? ButtonUp { get; set; }

    public Node? ButtonDown { get; set; }

    /// <param name="canClick">whether it still answers to a finger</param>
    public void SetSelect(bool sel, bool canClick)
    {
        IsSelect = sel;
        Show(sel);
        if (Get<TouchArea>() is { } area)
        {
            area.Enabled = canClick;
        }
    }

    protected override void OnCreated()
    {
        if (Get<TouchArea>() is { } area)
        {
            area.Pressed += () => Show(true);
            area.Released += () => Show(IsSelect);
        }
    }

    private void Show(bool isDown)
    {
        if (ButtonUp != null)
        {
            ButtonUp.Active = !isDown;
        }
        if (ButtonDown != null)
        {
            ButtonDown.Active = isDown;
        }
    }
}
