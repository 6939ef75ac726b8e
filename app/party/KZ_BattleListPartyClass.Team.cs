namespace Lanterns.App;

/// <content>The choice of a party, and the reason if it can't go.</content>
public sealed partial class KZ_BattleListPartyClass
{
    private const int Empty = 201, TooDear = 302, NotAdmitted = 303;

    private const float SkillRoom = 930, Gap = 18;

    private static readonly Color Usual = Color.Parse("5E3F38"), TooMuch = Color.Parse("D2402E");

    [Child("Team/TeamButtonBar")] private readonly PartyTabs tabs = null!;
    [Child("Team/Members/Slot{0}")] private readonly KZ_CharacterBoxButtonClass[] members = null!;
    [Child("Team/Members/Leader")] private readonly Node leaderTag = null!;
    [Child("Team/Skill")] private readonly Node skill = null!;
    [Child("Team/Skill/LeaderSkillName")] private readonly Text LeaderSkillName = null!;
    [Child("Team/Skill/LeaderSkillDes")] private readonly Text LeaderSkillDes = null!;
    [Child("Team/Refused")] private readonly Node refused = null!;
    [Child("Team/Refused/Change/ButtonGraphic/Why")] private readonly Text why = null!;
    [Child("Team/Cost/TitleCost")] private readonly Text TitleCost = null!;
    [Child("Team/Cost/CostTotal")] private readonly Text CostTotal = null!;
    [Child("Team/Cost/CostMax")] private readonly Text CostMax = null!;
    [Child("Team/CostBar")] private readonly Gauge costBar = null!;

    /// <summary>For each party, whether it has any members.</summary>
    private bool[] TeamAcitve = [];

    /// <summary>The party that is shown; -1 before the screen opens.</summary>
    public int curTeam { get; private set; } = -1;

    /// <summary>The system text that says why the party can't go; 0 if it can.</summary>
    private int Reason =>
        !TeamAcitve[curTeam] ? Empty
        : !check.Condition[curTeam] || !check.ConditionAssist ? NotAdmitted
        : Data.PartyCost(curTeam) > Data.MostPartyCost ? TooDear
        : 0;

    protected override void OnCreated()
    {
        base.OnCreated();
        tabs.IsUsable = IsUsable;
        tabs.Touched = TeamButtonClick;
    }

    private bool IsUsable(int team) => team < TeamAcitve.Length && TeamAcitve[team] && check.Condition[team];

    /// <summary>Shows the last party used, or else the first one with members.</summary>
    private void ValiTeam()
    {
        TeamAcitve = [.. Enumerable.Range(0, check.Condition.Length).Select(static team => Data.PartySize(team) > 0)];
        int first = TeamAcitve.ElementAtOrDefault(Data.curParty) ? Data.curParty : Array.IndexOf(TeamAcitve, true);
        curTeam = Math.Max(0, first);
        if (first < 0)
        {
            KZ_MessageClass.ShowSys(Empty);
        }
        else
        {
            Data.curParty = first;
        }
        tabs.Choose(curTeam);
        tabs.TeamSetPage(0);
        LoadTeam();
    }

    private void TeamButtonClick(int team)
    {
        if (!IsUsable(team))
        {
            KZ_MessageClass.ShowSys(team < TeamAcitve.Length && TeamAcitve[team] ? NotAdmitted : Empty);
            return;
        }
        tabs.Choose(team);
        if (team != curTeam)
        {
            // Kept when the player edits the party, packs items or chooses another helper, and comes back.
            curTeam = Data.curParty = team;
            LoadTeam();
        }
    }

    private void LoadTeam()
    {
        KZ_PartyData party = Data.partyData[curTeam];
        KZ_CharData? leader = Data.FindCharByUID(party.charUID[party.charLeader]);
        KZ_CharData[] all = [.. party.charUID.Select(Data.FindCharByUID).OfType<KZ_CharData>().OrderBy(one => one != leader)];
        leaderTag.Active = leader != null;
        for (int i = 0; i < members.Length; i++)
        {
            members[i].Node.Active = i < all.Length;
            if (i < all.Length)
            {
                members[i].SetInfo(all[i], Node, null);
                members[i].CanSelectEnable(check.AdmitsCharacter(all[i].ID));
                members[i].ShowLevel();
            }
        }
        int leaderSkill = leader == null ? 0 : KZ_CharacterTable.Instance.GetCharDefine(leader.ID).leaderSkill;
        LeaderSkillName.Words = ST.s(ST.SKILL_NAME + leaderSkill);
        LeaderSkillDes.WriteLine(ST.s(ST.SKILL_DESC + leaderSkill), SkillRoom);
        ShowCost(Data.PartyCost(curTeam), Data.MostPartyCost);
        // If it's because of the helper, their own paper says so.
        int reason = check.Condition[curTeam] && !check.ConditionAssist ? 0 : Reason;
        (skill.Active, refused.Active) = (reason == 0, reason != 0);
        why.Words = reason == 0 ? "" : ST.sys(reason);
        ShowStart(Reason == 0);
    }

    private void ShowCost(int sum, int most)
    {
        CostTotal.Write($"{sum}");
        CostMax.Write($"/ {most}");
        CostTotal.Color = Reason == 0 ? Usual : TooMuch;
        CostTotal.Node.X = TitleCost.Extent.X + Gap;
        CostMax.Node.X = CostTotal.Node.X + CostTotal.Extent.X + Gap;
        costBar.Value = most <= 0 ? 1 : Math.Min(1, sum / (float)most);
        costBar.Fill!.Picture = Game.Layouts.PictureOf(sum > most ? "fill-danger" : "fill-teal");
    }
}
