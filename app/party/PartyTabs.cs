namespace Lanterns.App;

/// <summary>The parties to choose from: five tabs, or three a page with arrows to the others, as the server wants it.</summary>
public sealed class PartyTabs : Component
{
    public const int TEAM_PER_PAGE = 3;

    private static readonly Color Dark = Color.Parse("9C8C8C"), DarkWords = Color.Parse("C9B8A8"), Words = Color.Parse("FFF8E6");

    [Child("Team{0}")] private readonly Node[] Team = null!;
    [Child("TeamEx{0}")] private readonly Node[] TeamEx = null!;
    [Child("BackButton")] private readonly Node BackButton = null!;
    [Child("NextButton")] private readonly Node NextButton = null!;

    /// <summary>The first party has a crown: it stands for the player before others.</summary>
    public bool CrownsFirst { get; set; }

    /// <summary>Whether a party can be used here; the tabs of others are dark.</summary>
    public Func<int, bool> IsUsable { get; set; } = static _ => true;

    /// <summary>The player has touched a party, maybe the one that is open already.</summary>
    public Action<int>? Touched { get; set; }

    /// <summary>The party that is open.</summary>
    public int Chosen { get; private set; }

    public int TeamPageOffset { get; private set; }

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static int LastPage => (Data.playerData.partyTeamLimit - 1) / TEAM_PER_PAGE;

    /// <summary>Opens a party's tab, on the page that is shown.</summary>
    public void Choose(int party)
    {
        Chosen = party;
        Refresh();
    }

    /// <param name="value">how many pages on, in a circle; 0 shows the page of the party that quests use</param>
    public void TeamSetPage(int value)
    {
        int page = TeamPageOffset + value;
        TeamPageOffset = value == 0 ? Data.curParty / TEAM_PER_PAGE : page < 0 ? LastPage : page > LastPage ? 0 : page;
        Refresh();
    }

    public void TeamButtonClick(int index) => Touched?.Invoke(index);

    public void TeamExButtonClick(int index) => Touched?.Invoke(TEAM_PER_PAGE * TeamPageOffset + index);

    private void Refresh()
    {
        bool hasPages = Data.partyTeamLimitEnabled;
        BackButton.Active = NextButton.Active = hasPages && LastPage > 0;
        for (int i = 0; i < Team.Length; i++)
        {
            Show(Team[i], i, !hasPages);
        }
        for (int i = 0; i < TeamEx.Length; i++)
        {
            int party = TEAM_PER_PAGE * TeamPageOffset + i;
            Show(TeamEx[i], party, hasPages && party < Data.playerData.partyTeamLimit);
        }
    }

    private void Show(Node tab, int party, bool isShown)
    {
        tab.Active = isShown;
        Node free = tab.Find("ButtonGraphic/SelectButton")!, open = tab.Find("ButtonGraphic/Check")!;
        (free.Active, open.Active) = (party != Chosen, party == Chosen);
        bool isUsable = IsUsable(party);
        free.Find<Sprite>("Face")!.Color = isUsable ? Color.White : Dark;
        free.Find<Text>("No")!.Color = isUsable ? Words : DarkWords;
        foreach (Node side in new[] { free, open })
        {
            Node number = side.Find("No")!, crown = side.Find("Crown")!;
            number.Get<Text>()!.Write($"{party + 1}");
            crown.Active = CrownsFirst && party == 0;
            number.X = crown.Active ? 26 : 0;
        }
    }
}
