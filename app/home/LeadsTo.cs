namespace Lanterns.App;

/// <summary>
/// Makes a button lead to one of home's screens. It sleeps while that screen isn't built: touched, it says that this will come.
/// </summary>
public sealed class LeadsTo : Component
{
    private const int NotYet = 1303201;

    private static readonly string[] Badges = ["Himts", "CountBG"];

    public HomeTarget Target { get; set; }

    /// <summary>For a button that opens a panel of such buttons by its own handler: it sleeps while all of them do.</summary>
    public Node? Panel { get; set; }

    private bool IsAwake =>
        Panel?.GetAll<LeadsTo>().Any(static button => button.IsAwake) ?? Game.Own<Features>().FindScreen(Target) != null;

    public static void SayNotYet() => KZ_MessageClass.Show(NotYet);

    protected override void OnCreated()
    {
        Button button = Get<Button>()!;
        if (!IsAwake)
        {
            Asleep(button);
        }
        else if (Panel == null)
        {
            button.Clicked = () => KZ_MainButtonBarClass.To(Target);
        }
    }

    /// <summary>It looks like something for later, and nothing waits behind it, whoever switches its badge on.</summary>
    private static void Asleep(Button button)
    {
        (button.Clicked, button.ClickHandler, button.Sound) = (SayNotYet, "", null);
        // Tiles of paper fade into the paper below, charms and wood lose their light.
        Color veil = button.Graphic?.Get<Sprite>() != null ? new(1, 1, 1, 0.45f) : new(0.76f, 0.71f, 0.82f);
        // A label's colour is that of its sprite.
        foreach (Visual part in button.Node.GetAll<Visual>().Where(static part => part is not Text))
        {
            part.Color *= veil;
        }
        foreach (Visual part in Badges.SelectMany(name => button.Node.Find(name)?.GetAll<Visual>() ?? []))
        {
            part.Enabled = false;
        }
    }
}
