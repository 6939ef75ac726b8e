namespace Lanterns.App;

/// <summary>What there is to achieve, in three lists, and what it pays.</summary>
public sealed class KZ_AchievementsClass : FeatureScreen<KZ_AchievementsClass>, IWindow
{
    private const int InPresentBox = 1255, Yours = 969, FreeDraw = 1256, NothingToDo = 1254, NothingAchieved = 1257;

    /// <summary>Where the tab of the events hangs when that of the crew is there.</summary>
    private const float BesideCrew = 345;

    private static readonly IReadOnlyList<int> Groups =
        [KZ_AchievementType.GROUP_N, KZ_AchievementType.GROUP_T, KZ_AchievementType.GROUP_E];

    [Child("ScrollableArea")] private readonly ListView RewardList = null!;
    [Child("Top/Tabs")] private readonly Tabs tabs = null!;
    [Child("Top/Complete/ButtonGraphic/Icon")] private readonly Sprite completeIcon = null!;
    [Child("Top/Complete/ButtonGraphic/Text")] private readonly Sprite completeText = null!;

    [Child("ScrollableArea/Empty/EmptyText")] private readonly Text nothing = null!;

    private List<KZ_AchievementDefine> shown = [];
    private bool isShowComplete, isUpdateAchievement;

    public static string Layout => "AchievementsLayer";

    private int Group => Groups[tabs.Chosen];

    public override void Show()
    {
        bool hasCrew = KZ_AchievementsTable.Instance.CharLimit.Count > 0;
        tabs.Node.Find("TimeLimit")!.Active = hasCrew;
        tabs.Node.Find("Event")!.X = hasCrew ? BesideCrew : 0;
        base.Show();
        StartTask(CheckAchievement());
    }

    /// <summary>Turns from what is to be done to what was achieved, and back.</summary>
    public void ShowCompleteClick()
    {
        if (!isUpdateAchievement)
        {
            isShowComplete = !isShowComplete;
            completeIcon.Picture = Game.Layouts.PictureOf(isShowComplete ? "log" : "achievement");
            completeText.Picture = Game.Layouts.PictureOf(
                isShowComplete ? "Achievement/uitext_processing" : "Achievement/uitext_record");
            StartTask(SwitchList());
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        tabs.Changed = _ => StartTask(SwitchList());
        RewardList.OnTap("Row/Take", i => StartTask(ClientGainReward(shown[i])));
        RewardList.OnTap("Row/StatusButton", i => CharButton(shown[i]));
    }

    /// <summary>Tells who or what a reward is that doesn't speak for itself.</summary>
    private static void CharButton(KZ_AchievementDefine define)
    {
        if (define.gift.type == KZ_LoginGiftType.CHARACTER)
        {
            KZ_CharStatusClass.Introduce(define.gift.number);
        }
        else if (define.playerTitle > 0)
        {
            KZ_MessageDialogClass.Show($"{ST.s(2500000 + define.playerTitle)}\n{ST.s(2600000 + define.playerTitle)}", closeOK: true);
        }
        else if (define.freeGacha > 0)
        {
            KZ_MessageDialogClass.Show(ST.sys(FreeDraw), closeOK: true);
        }
    }

    private IEnumerator CheckAchievement()
    {
        isUpdateAchievement = true;
        yield return new KZ_AchievementState().Recount();
        isUpdateAchievement = false;
        BuildList();
    }

    private IEnumerator SwitchList()
    {
        using (Game.Input.Lock(this))
        {
            yield return RewardList.Leave();
        }
        if (!isUpdateAchievement)
        {
            BuildList();
        }
    }

    private void BuildList()
    {
        shown = isShowComplete ? AchievementPages.Achieved(Group) : AchievementPages.UnderWay(Group);
        nothing.Id = ST.SYSTEM + (isShowComplete ? NothingAchieved : NothingToDo);
        bool showTime = Group == KZ_AchievementType.GROUP_E;
        RewardList.Show(shown, (cell, define) => cell.Get<KZ_AchievementButtonClass>()!.SetData(define, showTime));
        TellWhereRewardsWait();
    }

    /// <summary>The dot at home leads here, but perhaps to another tab than the first.</summary>
    private void TellWhereRewardsWait()
    {
        for (int i = 0; i < Groups.Count; i++)
        {
            tabs.ShowBadge(i, AchievementPages.UnderWay(Groups[i]).Count(static define => define.IsReached));
        }
    }

    private IEnumerator ClientGainReward(KZ_AchievementDefine define)
    {
        KZ_AchievementButtonClass row = RewardList.Cells.First(cell => shown.ElementAtOrDefault(cell.Index) == define)
            .Get<KZ_AchievementButtonClass>()!;
        Tween opened = row.Wrapped.Open();
        var ask = new Ask<KZ_ClientGetAchievementReward>(request => request.Execute(define.id, define.version))
        {
            Refused = static request => KZ_MessageClass.Show(request.promptMsg),
        };
        yield return ask.Run();
        if (ask.Reply == null)
        {
            row.Wrapped.Tie();
            if (ask.IsAnswered)
            {
                // The reward belongs to a week that has ended meanwhile.
                yield return CheckAchievement();
            }
            yield break;
        }
        using (Game.Input.Lock(this))
        {
            yield return opened;
            if (ask.Reply.achievementGain && define is not { freeGacha: 0, playerTitle: 0 })
            {
                KZ_MessageClass.ShowSys(Yours);
            }
            else if (ask.Reply.achievementGain && KZ_MessageClass.ShowSys(InPresentBox, "present") is { } box)
            {
                row.Wrapped.FlyInto(box);
            }
            yield return row.Leave();
        }
        RemoveAchievement(define);
    }

    private void RemoveAchievement(KZ_AchievementDefine define)
    {
        int index = shown.IndexOf(define);
        shown.Remove(define);
        RewardList.Refresh();
        TellWhereRewardsWait();
        foreach (Cell cell in RewardList.Cells.Where(cell => cell.Index >= index))
        {
            cell.Get<KZ_AchievementButtonClass>()!.RiseFrom(-RewardList.Step.Y);
        }
    }
}
