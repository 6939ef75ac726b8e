namespace Lanterns.App;

/// <summary>Tabs for the parties: five of them or, if the server allows more parties, pages of three.</summary>
public sealed class PartyTabs : Component
{
    public const int TEAM_PER_PAGE = 3;

    private static readonly Color Dark = Color.Parse("9C8C8C"), DarkWords = Color.Parse("C9B8A8"), Words = Color.Parse("FFF8E6");

    [Child("Team{0}")] private readonly Node[] Team = null!;
    [Child("TeamEx{0}")] private readonly Node[] TeamEx = null!;
    [Child("BackButton")] private readonly Node BackButton = null!;
    [Child("NextButton")] private readonly Node NextButton = null!;

    /// <summary>The first party, which other players see, has a crown.</summary>
    public bool CrownsFirst { get; set; }

    /// <summary>Whether a party can be used. If not, its tab is dark.</summary>
    public Func<int, bool> IsUsable { get; set; } = static _ => true;

    /// <summary>Runs when the player taps a tab, even that of the open party.</summary>
    public Action<int>? Touched { get; set; }

    /// <summary>The open party.</summary>
    public int Chosen { get; private set; }

    public int TeamPageOffset { get; private set; }

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static int LastPage => (Data.playerData.partyTeamLimit - 1) / TEAM_PER_PAGE;

    /// <summary>Marks a party's tab as open.</summary>
    public void Choose(int party)
    {
        Chosen = party;
        Refresh();
    }

    /// <param name="value">how many pages to go on, in a circle; 0 shows the page with the current party</param>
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
