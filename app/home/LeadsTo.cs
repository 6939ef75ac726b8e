namespace Lanterns.App;

/// <summary>
/// Makes a button lead to one of home's screens. It sleeps while that screen isn't built: touched, it says that this will come.
/// </summary>
public sealed class LeadsTo : Component
{
    private const string Dot = "Himts";

    private static readonly string[] Badges = [Dot, "CountBG"];

    public HomeTarget Target { get; set; } = HomeTarget.Home;

    /// <summary>For a button that opens a panel of such buttons by its own handler: it sleeps while all of them do.</summary>
    public Node? Panel { get; set; }

    private bool IsAwake =>
        Panel?.GetAll<LeadsTo>().Any(static button => button.IsAwake) ?? Game.Own<Features>().FindScreen(Target) != null;

    protected override void OnCreated()
    {
        Button button = Get<Button>()!;
        if (!IsAwake)
        {
            PutToSleep(button);
        }
        else if (Panel == null)
        {
            button.Clicked = () => KZ_MainButtonBarClass.To(Target);
        }
    }

    protected override void OnEnabled()
    {
        // News behind a button of a panel is told by the button that opens it, too.
        IEnumerable<LeadsTo> ways = Panel?.GetAll<LeadsTo>() ?? [this];
        Func<bool>[] news = [.. ways.Select(static way => Game.Own<Features>().FindScreen(way.Target)?.HasNews).OfType<Func<bool>>()];
        if (news.Length > 0 && Node.Find(Dot) is { } dot)
        {
            StartTask(Follow(() => news.Any(static hasNews => hasNews()), dot));
        }
    }

    private static IEnumerator Follow(Func<bool> hasNews, Node dot)
    {
        while (true)
        {
            dot.Active = hasNews();
            yield return 0.5f;
        }
    }

    /// <summary>Nothing waits behind it, whoever switches its badge on.</summary>
    private static void PutToSleep(Button button)
    {
        button.Node.Add<Asleep>();
        foreach (Visual part in Badges.SelectMany(name => button.Node.Find(name)?.GetAll<Visual>() ?? []))
        {
            part.Enabled = false;
        }
    }
}
