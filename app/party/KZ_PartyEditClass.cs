namespace Lanterns.App;

/// <summary>
/// Edits the player's parties: who stands in which cell, and who leads. Changes go into the player's data at once, and to the
/// server when the player leaves the screen.
/// </summary>
public sealed partial class KZ_PartyEditClass : FeatureScreen<KZ_PartyEditClass>, IWindow
{
    private const int TooDear = 302;

    private static readonly Color Enough = Color.White, TooMuch = Color.Parse("FF8A78");

    [Child("Cost_BG")] private readonly UIFadeInOut cost = null!;
    [Child("Cost_BG/TextPartyCost")] private readonly Text textCost = null!;
    [Child("Cost_BG/TextMax")] private readonly Text textMax = null!;
    [Child("Member3x3")] private readonly UIFadeInOut grid = null!;
    [Child("PartyCardInfo")] private readonly UIFadeInOut card = null!;
    [Child("PartyCardInfo")] private readonly KZ_PartyEditInfoClass info = null!;
    [Child("TeamButtonBar")] private readonly UIFadeInOut bar = null!;
    [Child("TeamButtonBar/Paper/Tabs")] private readonly PartyTabs tabs = null!;
    [Child("TeamButtonBar/Paper/Title/Crown")] private readonly Node crown = null!;
    [Child("TeamButtonBar/Paper/Title/LeaderSkillName")] private readonly Text LeaderSkillName = null!;
    [Child("TeamButtonBar/Paper/Words/LeaderSkillDes")] private readonly Text LeaderSkillDes = null!;
    [Child] private readonly KZ_AssetsBundleBattleCharLoaderClass loader = null!;
    [Child] private readonly JX_DownLoadPatchClass download = null!;

    private bool isFromQuest;

    public static string Layout => "PartyEditLayer";

    /// <summary>The party that is shown.</summary>
    public int m_CurTeam { get; private set; }

    /// <summary>The chosen cell.</summary>
    public int m_CurSlot { get; private set; }

    /// <summary>False while another party is being shown. The card then still belongs to the last one.</summary>
    public bool Loaded { get; private set; } = true;

    protected override Action? Back => isFromQuest ? static () => KZ_MainButtonBarClass.To(HomeTarget.BattleParty) : null;

    private static float Outside => ScreenCmd.Outside(800);

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private KZ_PartyData Party => Data.partyData[m_CurTeam];

    private UIFadeInOut[] Panels => [grid, card, cost, bar];

    /// <summary>Opens it from the last screen before a quest, to which the back button then leads.</summary>
    public void ShowFromQuest()
    {
        isFromQuest = true;
        Show();
    }

    public override void Show()
    {
        base.Show();
        Data.PartyVali();
        m_CurTeam = Math.Clamp(Data.curParty, 0, Data.partyData.Count - 1);
        tabs.Choose(m_CurTeam);
        tabs.TeamSetPage(0);
        StartTask(LoadTeam());
    }

    /// <summary>Makes the selected member the leader.</summary>
    public void LeaderChange()
    {
        if (Loaded && Party.charLeader != m_CurSlot)
        {
            Party.charLeader = m_CurSlot;
            Data.partyChanges++;
            StartTask(LeaderFollows());
            ShowCard();
            ValiLeaderSkill();
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        tabs.Touched = TeamButtonClick;
        BindPlaces();
    }

    protected override void Enter()
    {
        (grid.Node.X, card.Node.X) = (-Outside, Outside);
        ShowBars();
    }

    protected override IEnumerator Leave()
    {
        StopTask(nameof(LoadTeam));
        KZ_PartyChangeClass.SendSetParty();
        if (Data.PartySize(m_CurTeam) > 0)
        {
            Data.curParty = m_CurTeam;
        }
        if (KZ_CharacterListPartyClass.instance is { Node.Active: true } list)
        {
            yield return list.FlyOut();
            yield break;
        }
        SendOut();
        bar.MoveEffectV(0, -700, 3000, false);
        cost.MoveEffect(0, Outside, 3000, false);
        yield return new Func<bool>(() => Panels.All(static panel => panel.IsMoveEnd()));
    }

    protected override void OnDisabled()
    {
        loader.Reset();
        KZ_GlobalData.instance?.Save();
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        KZ_CharacterListPartyClass.DestroyUI();
    }

    private void TeamButtonClick(int team)
    {
        if (!WaitFadeOut && Loaded && team != m_CurTeam && team < Data.partyData.Count)
        {
            m_CurTeam = team;
            tabs.Choose(team);
            StartTask(LoadTeam());
        }
    }

    /// <summary>Slides the old party out, and the new one in when its figures are loaded.</summary>
    private IEnumerator LoadTeam()
    {
        Loaded = false;
        if (grid.Node.X == 0)
        {
            SendOut();
            yield return new Func<bool>(grid.IsMoveEnd);
        }
        RefreshTotalCost(warning: false);
        LeaderSkillName.Words = LeaderSkillDes.Words = "";
        m_CurSlot = Party.charUID[Party.charLeader] > 0 ? Party.charLeader : 0;
        yield return FetchFigures();
        for (int slot = 0; slot < places.Length; slot++)
        {
            LoadSlot(slot);
            // One row in each frame, or the game would stutter.
            if (slot % 3 == 2)
            {
                yield return null;
            }
        }
        LoadLeaderMark();
        ValiLeaderSkill();
        ShowCard();
        RefreshFrames();
        Game.Assets.ReleaseUnused();
        Loaded = true;
        ComeIn();
    }

    private void SendOut()
    {
        grid.MoveEffect(-Outside, false);
        card.MoveEffect(Outside, false);
    }

    private void ComeIn()
    {
        grid.MoveEffect(-Outside, 0, true);
        card.MoveEffect(Outside, 0, true);
    }

    private void ShowBars()
    {
        bar.MoveEffectV(-700, 0, 1500, true);
        cost.MoveEffect(Outside, 0, UIFadeInOut.DefSpeed, true);
    }

    private void ShowCard() => info.LoadCardInfo(Party, m_CurSlot);

    private void ValiLeaderSkill()
    {
        int skill = Data.FindCharByUID(Party.charUID[Party.charLeader]) is { } leader
            ? KZ_CharacterTable.Instance.GetCharDefine(leader.ID).leaderSkill
            : 0;
        crown.Active = skill > 0;
        LeaderSkillName.Words = skill > 0 ? ST.s(ST.SKILL_NAME + skill) : "";
        LeaderSkillDes.Words = skill > 0 ? ST.s(ST.SKILL_DESC + skill) : "";
    }

    /// <summary>Here a party that is too expensive only causes a warning. It is refused when a quest starts.</summary>
    private void RefreshTotalCost(bool warning)
    {
        int sum = Data.PartyCost(m_CurTeam), most = Data.MostPartyCost;
        textCost.Write($"{sum}");
        textCost.Color = sum > most ? TooMuch : Enough;
        textMax.Write($"/ {most}");
        if (warning && sum > most)
        {
            KZ_MessageClass.ShowSys(TooDear);
        }
    }
}
