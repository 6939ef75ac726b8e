namespace Lanterns.App;

/// <summary>Makes a button lead to one of home's screens. It sleeps while that screen isn't built.</summary>
public sealed class LeadsTo : Component
{
    public HomeTarget Target { get; set; }

    protected override void OnCreated()
    {
        Button button = Get<Button>()!;
        if (Game.Own<Features>().FindScreen(Target) != null)
        {
            button.Clicked = () => KZ_MainButtonBarClass.To(Target);
        }
        else
        {
            Asleep(button);
        }
    }

    /// <summary>It still covers what lies behind it, but looks like something for later.</summary>
    private static void Asleep(Button button)
    {
        button.Sound = null;
        // Tiles of paper fade into the paper below, charms and wood lose their light.
        Color veil = button.Graphic?.Get<Sprite>() != null ? new(1, 1, 1, 0.45f) : new(0.76f, 0.71f, 0.82f);
        // A label's colour is that of its sprite.
        foreach (Visual part in button.Node.GetAll<Visual>().Where(static part => part is not Text))
        {
            part.Color *= veil;
        }
    }
}
