namespace Lanterns.App;

/// <summary>
/// Makes a button open one of home's screens. The button is hidden while the screen is closed to the player, unless tapping it
/// tells how to open that.
/// </summary>
public sealed class LeadsTo : Component
{
    /// <summary>The dot on a button that has news.</summary>
    internal const string Dot = "Himts";

    public HomeTarget Target { get; set; } = HomeTarget.Home;

    /// <summary>For a button that opens a panel of such buttons: it shows a dot if one of them has news.</summary>
    public Node? Panel { get; set; }

    protected override void OnCreated()
    {
        if (Panel == null)
        {
            Get<Button>()!.Clicked = () => KZ_MainButtonBarClass.To(Target);
            Node.Active &= Game.Own<Features>().FindOpenable(Target) != null;
        }
    }

    protected override void OnEnabled()
    {
        // A button that opens a panel has news when one of the panel's buttons does.
        IEnumerable<LeadsTo> ways = Panel?.GetAll<LeadsTo>() ?? [this];
        Func<bool>[] news = [.. ways.Select(static way => Game.Own<Features>().FindScreen(way.Target)?.HasNews).OfType<Func<bool>>()];
        if (news.Length > 0 && Node.Find(Dot) is { } dot)
        {
            StartTask(Follow(() => news.Any(static hasNews => hasNews()), dot));
        }
    }

    /// <summary>Shows the dot while there is something new.</summary>
    internal static IEnumerator Follow(Func<bool> hasNews, Node dot)
    {
        while (true)
        {
            dot.Active = hasNews();
            yield return 0.5f;
        }
    }
}
