namespace Lanterns.App;

/// <summary>Chooses help for a quest: one of the two leaders of another player, or nobody.</summary>
public sealed class KZ_AssistsClass : QuestScreen<KZ_AssistsClass>, IWindow
{
    /// <summary>The list can't be refreshed more often than this.</summary>
    private const float SecondsBetween = 1.75f;

    [Child("AssistsList/List")] private readonly ListView list = null!;
    [Child("RefButton")] private readonly UIFadeInOut refButton = null!;

    private PartyCheck quest = null!;
    private bool waitRef;

    public static string Layout => "AssistLayer";

    /// <summary>The party has already been chosen, so the back button leads to it.</summary>
    public static bool FromParty
    {
        get => Game.Own<Way>().IsFromParty;
        set => Game.Own<Way>().IsFromParty = value;
    }

    private static float Outside => ScreenCmd.Outside(800);

    public override void Show()
    {
        base.Show();
        quest = new(ChosenQuest);
        BuildeList();
        KZ_TutorialClass.Quest(3);
    }

    public override void BackButton()
    {
        if (FromParty)
        {
            KZ_MainButtonBarClass.ToBattleParty();
        }
        else
        {
            KZ_MainButtonBarClass.ToBattleEntrance();
        }
    }

    /// <param name="slot">0 for the first leader, 1 for the second</param>
    public void Select(KZ_AssistData assist, KZ_CharData leader2, int slot)
    {
        Data.curAssist = new() { data = assist.data, @friend = assist.friend, pointAdd = assist.pointAdd, leaderChar2 = leader2 };
        Data.assistLeaderSelect = leader2.UID != 0 ? slot : 0;
        KZ_MainButtonBarClass.ToBattleParty();
    }

    public void NoAssistClick()
    {
        Data.curAssist = null;
        KZ_MainButtonBarClass.ToBattleParty();
    }

    public void RefButton()
    {
        if (!waitRef)
        {
            StartTask(ClientGetQuestAssist());
        }
    }

    protected override void Enter() => refButton.MoveEffect(Outside, 0, 3000, false);

    protected override IEnumerator Leave()
    {
        refButton.MoveEffect(0, Outside, 3000, false);
        yield return list.Leave();
        yield return base.Leave();
    }

    /// <summary>Whoever calls the player to a boss has a fight of their own.</summary>
    private void BuildeList()
    {
        KZ_AssistData?[] helpers = [.. Data.assistData.Where(static assist => assist.data.UID != 0 && assist.data.UID != Data.ownerUID), null];
        list.Show(helpers, Fill);
    }

    private void Fill(Cell cell, KZ_AssistData? assist)
    {
        KZ_FriendButtonClass row = cell.Part<KZ_FriendButtonClass>("Player");
        Button alone = cell.Part<Button>("Alone");
        (row.Node.Active, alone.Node.Active) = (assist != null, assist == null);
        alone.Clicked = NoAssistClick;
        if (assist != null)
        {
            row.SetInfo(assist);
            row.Admit(quest);
            row.Chosen = slot => Select(assist, row.Leader2, slot);
            row.Get<Button>()!.Clicked = () => Select(assist, row.Leader2, row.Foremost);
        }
    }

    private IEnumerator ClientGetQuestAssist()
    {
        waitRef = true;
        var ask = new Ask<KZ_ClientGetQuestAssist>(static request => request.Execute())
        {
            IsStep = true,
            Refused = static _ => KZ_Log.Error("KZ_ClientGetQuestAssist Fail"),
        };
        yield return ask.Run();
        if (ask.Reply != null)
        {
            yield return list.Leave();
            BuildeList();
        }
        if (ask.IsAnswered)
        {
            yield return SecondsBetween;
        }
        waitRef = false;
    }

    private sealed class Way
    {
        public bool IsFromParty { get; set; }
    }
}
