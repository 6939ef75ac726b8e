namespace Lanterns.App;

/// <summary>The player's own page: their name and title, and who invited them.</summary>
public sealed class KZ_PlayerInfoClass : FeatureScreen<KZ_PlayerInfoClass>, IWindow
{
    private const int WearIt = 180, Renamed = 703;

    [Child("Info")] private readonly UIFadeInOut PlayerInfoFadeInOut = null!;
    [Child("Info/TextID")] private readonly Text id = null!;
    [Child("Info/TextRank")] private readonly Text rank = null!;
    [Child("Info/TextName")] private readonly Text playerName = null!;
    [Child("Info/TitleName")] private readonly Text TextMeshTitleName = null!;
    [Child("Info/TitleIcon")] private readonly Node titleIcon = null!;
    [Child("Info/Figure")] private readonly FullPicture figure = null!;
    [Child("Info/Char")] private readonly Node photograph = null!;
    [Child("Info/Char/Icon")] private readonly JX_SlotIconClass icon = null!;
    [Child("Info/Char/Element")] private readonly Sprite element = null!;
    [Child("Info/Char/Level")] private readonly Text level = null!;
    [Child("Parts/PlayerTitle")] private readonly UIFadeInOut PlayerTitleLayer = null!;
    [Child("Parts/PlayerTitle/List")] private readonly ListView TitleList = null!;
    [Child("Parts/EntertainFriend")] private readonly UIFadeInOut EntertainFadeInOut = null!;
    [Child("Fade")] private readonly Node fade = null!;
    [Child("Parts/Tabs")] private readonly Tabs tabs = null!;
    [Child("Rename")] private readonly UIFadeInOut RenameFadeInOut = null!;
    [Child("Rename/Input")] private readonly TextField TextMeshInput = null!;

    public static string Layout => "PlayerInfoLayer";

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public void RemaneButtonClick()
    {
        RenameFadeInOut.Node.Active = true;
        RenameFadeInOut.ScaleEffect(0.2f, false);
        Opens();
    }

    public void RenameComfirmClick()
    {
        if (TextMeshInput.Words.Length > 0)
        {
            string name = TextMeshInput.Words;
            RenameCancelClick();
            StartTask(ClientPlayerRename(name));
        }
    }

    public void RenameCancelClick()
    {
        TextMeshInput.HasFocus = false;
        if (RenameFadeInOut.Node.Active)
        {
            Game.Stage.ShrinkOut(RenameFadeInOut.Node);
            RenameFadeInOut.Node.Active = false;
        }
    }

    /// <summary>Shares a short message in Japanese, or where there is no social network; otherwise posts there.</summary>
    public void ShareClick()
    {
        if (Game.SocialNetwork == null || KZ_ProjectSetting.Instance.localization == KZ_Localization.Japanese)
        {
            TwtClick();
        }
        else
        {
            FBClick();
        }
    }

    public void TwtClick()
    {
        KZ_Statistics.SendEvent(KZ_StatisticsType.BOTH, "sharesend");
        Invitation.Share();
    }

    public void FBClick() => SocialLogin.Then(static network =>
    {
        KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, "sharesend");
        Invitation.Post(network);
    });

    protected override void OnCreated()
    {
        base.OnCreated();
        tabs.Changed = Turn;
        TitleList.Tapped = i => UseButtonClick(KZ_PlayerTitleTable.Instance.dataList[i]);
        TitleList.OnTap("ButtonGraphic/Row/Info", static i => InfoButtonClick(KZ_PlayerTitleTable.Instance.dataList[i]));
    }

    protected override void Enter()
    {
        RenameFadeInOut.Node.Active = false;
        PlayerInfoFadeInOut.MoveEffect(Away, 0, false);
        ShowParts();
        id.Write($"{Data.playerData.UID}");
        rank.Write($"{Data.playerData.playerRank}");
        playerName.Words = Data.playerData.playerName;
        ShowLeader();
    }

    protected override IEnumerator Leave()
    {
        RenameCancelClick();
        PlayerInfoFadeInOut.MoveEffect(-Away, false);
        EntertainFadeInOut.MoveEffect(Away, false);
        PlayerTitleLayer.MoveEffect(-Away, false);
        yield return new Func<bool>(PlayerInfoFadeInOut.IsMoveEnd);
    }

    /// <summary>Explains a title.</summary>
    private static void InfoButtonClick(KZ_PlayerTitleDefine title) =>
        TradeDialog.Tell(ST.s(TitleRow.Names + title.id))?.Shows("crown").Note(ST.s(TitleRow.Descriptions + title.id));

    /// <summary>Shows one of the two parts at the bottom. The tabs are hidden if there is only one.</summary>
    private void ShowParts()
    {
        bool hasTitles = Data.PlayerTitleEnabled, hasInvitation = Data.inviteCodeEnabled;
        tabs.Node.Find("Titles")!.Active = hasTitles;
        tabs.Node.Find("Invitation")!.Active = hasInvitation;
        tabs.Choose(hasTitles ? 0 : 1);
        PlayerTitleLayer.Node.Active = fade.Active = hasTitles;
        EntertainFadeInOut.Node.Active = hasInvitation && !hasTitles;
        (hasTitles ? PlayerTitleLayer : EntertainFadeInOut).MoveEffect(-Away, 0, false);
        TextMeshTitleName.Node.Active = titleIcon.Active = hasTitles;
        if (hasTitles)
        {
            ReflechTitle();
        }
    }

    private void Turn(int tab)
    {
        (PlayerTitleLayer.Node.Active, EntertainFadeInOut.Node.Active, fade.Active) = (tab == 0, tab == 1, tab == 0);
        (tab == 0 ? PlayerTitleLayer : EntertainFadeInOut).MoveEffect(tab == 0 ? -Away : Away, 0, false);
    }

    private void ReflechTitle()
    {
        int worn = Data.playerData.playerTitle;
        TextMeshTitleName.Words = ST.s(TitleRow.Names + worn);
        TitleList.Show(KZ_PlayerTitleTable.Instance.dataList, (cell, title) =>
        {
            bool isOwned = Data.playerGainTitle.Contains(title.id);
            cell.CanTap = isOwned && !title.hideFromPlayer;
            cell.Get<TitleRow>()!.SetInfo(title, isOwned, title.id == worn);
        }, stays: true);
    }

    private void ShowLeader()
    {
        KZ_CharData? leader = Data.partyData.FirstOrDefault() is { } party ? Data.FindCharByUID(party.charUID[party.charLeader]) : null;
        photograph.Active = leader != null;
        if (leader == null)
        {
            return;
        }
        icon.SetIcon(leader.ID);
        element.Picture = Game.Layouts.PictureOf(KZ_Define.ElementSpriteName[(int)KZ_CharacterTable.Instance.GetCharDefine(leader.ID).element1]);
        level.Words = $"Lv {leader.level}";
        StartTask(ShowFigure(leader.ID));
    }

    private IEnumerator ShowFigure(int character)
    {
        yield return figure.Load(character);
        figure.Picture.Enabled = true;
        figure.Picture.Get<UIEffectColor>()!.FadeIn(0.2f);
    }

    private void UseButtonClick(KZ_PlayerTitleDefine title)
    {
        string skill = TitleRow.SkillOf(title);
        TradeDialog.Ask(ST.s(TitleRow.Names + title.id), "Common/YES", () => StartTask(ClientUseTitle(title.id)))?
            .Shows("crown").Note((skill.Length > 0 ? skill + "\n\n" : "") + ST.sys(WearIt));
    }

    private IEnumerator ClientUseTitle(int title)
    {
        var ask = new Ask<KZ_ClientSetPlayerTitle>(request => request.Execute(title));
        yield return ask.Run();
        if (ask.Reply != null)
        {
            Data.playerData.playerTitle = title;
            ReflechTitle();
        }
    }

    private IEnumerator ClientPlayerRename(string name)
    {
        var ask = new Ask<KZ_ClientRenamePlayer>(request => request.Execute(name));
        yield return ask.Run();
        if (ask.Reply != null)
        {
            KZ_MessageClass.ShowSys(Renamed);
            playerName.Words = Data.playerData.playerName;
        }
    }
}
