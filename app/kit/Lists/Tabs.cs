namespace Lanterns.App;

/// <summary>Of the buttons below it, all <see cref="ButtonBaseClass"/>, one is chosen.</summary>
public sealed class Tabs : Component
{
    private ButtonBaseClass[] tabs = [];

    /// <summary>Of these only the chosen tab's is shown.</summary>
    public Node[] Pages { get; set; } = [];

    /// <summary>The player has chosen another one.</summary>
    public Action<int>? Changed { get; set; }

    public int Chosen { get; private set; } = -1;

    /// <summary>Shows this one as the chosen one, and tells nobody.</summary>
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

    /// <summary>This many wait behind this tab. It has a "Shared/Badge" called "Badge".</summary>
    public void Tell(int tab, int waiting) => tabs[tab].Node.Find<Badge>("ButtonGraphic/Badge")!.Show(waiting);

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
