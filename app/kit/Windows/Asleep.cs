namespace Lanterns.App;

/// <summary>
/// For a button to something that isn't built yet: it looks like something for later, and touched, it says that this will come.
/// </summary>
public sealed class Asleep : Component
{
    private const int NotYet = 1303201;

    public static void SayNotYet() => KZ_MessageClass.Show(NotYet);

    protected override void OnCreated()
    {
        Button button = Get<Button>()!;
        (button.Clicked, button.ClickHandler, button.Sound) = (SayNotYet, "", null);
        // Tiles of paper fade into the paper below, charms and wood lose their light.
        Color veil = button.Graphic?.Get<Sprite>() != null ? new(1, 1, 1, 0.45f) : new(0.76f, 0.71f, 0.82f);
        // A label's colour is that of its sprite.
        foreach (Visual part in button.Node.GetAll<Visual>().Where(static part => part is not Text))
        {
            part.Color *= veil;
        }
    }
}
