namespace Lanterns.App;

/// <summary>A row of tabs: its buttons, all <see cref="ButtonBaseClass"/>, of which one is always chosen.</summary>
public sealed class Tabs : Component
{
    private ButtonBaseClass[] tabs = [];

    /// <summary>A page for each tab, if there are any. Only the chosen tab's page is visible.</summary>
    public Node[] Pages { get; set; } = [];

    /// <summary>Runs when the player has chosen another tab.</summary>
    public Action<int>? Changed { get; set; }

    public int Chosen { get; private set; } = -1;

    /// <summary>Chooses a tab without calling <see cref="Changed"/>.</summary>
    public void Choose(int tab)
    {
        Chosen = tab;
        for (int i = 0; i < tabs.Length; i++)
        {
            tabs[i].SetSelect(i == tab, true);
        }
        for (int i = 0; i < Pages.Length; i++)
        {
            Pages[i].Active = i == tab;
        }
    }

    /// <summary>Shows on a tab how many things wait behind it. The tab needs a "Shared/Badge" called "Badge".</summary>
    public void ShowBadge(int tab, int waiting) => tabs[tab].Node.Find<Badge>("ButtonGraphic/Badge")!.Show(waiting);

    protected override void OnCreated()
    {
        tabs = [.. Node.GetAll<ButtonBaseClass>()];
        for (int i = 0; i < tabs.Length; i++)
        {
            int tab = i;
            tabs[i].Get<TouchArea>()!.Clicked += () => Tap(tab);
        }
        Choose(Math.Max(0, Chosen));
    }

    private void Tap(int tab)
    {
        if (tab != Chosen)
        {
            Choose(tab);
            Changed?.Invoke(tab);
        }
    }
}
