namespace Lanterns.App;

/// <summary>
/// Makes a button lead to one of home's screens. It isn't there while that room is closed to the player, unless the way to it
/// tells what opens it.
/// </summary>
public sealed class LeadsTo : Component
{
    /// <summary>What a button with news shows.</summary>
    internal const string Dot = "Himts";

    public HomeTarget Target { get; set; } = HomeTarget.Home;

    /// <summary>For a button that opens a panel of such buttons by its own handler: it tells the news of all of them.</summary>
    public Node? Panel { get; set; }

    protected override void OnCreated()
    {
        if (Panel == null)
        {
            Get<Button>()!.Clicked = () => KZ_MainButtonBarClass.To(Target);
            Node.Active &= Game.Own<Features>().FindDoor(Target) != null;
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
