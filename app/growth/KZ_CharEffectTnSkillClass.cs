namespace Lanterns.App;

/// <summary>
/// The result of an area-skill lesson: the teacher turns into light, and the new skill appears beside the old one. The player takes one
/// of them, the server is told, and the chosen page stays in sight for a moment.
/// </summary>
public sealed class KZ_CharEffectTnSkillClass : ResultScene<KZ_CharEffectTnSkillClass>, IWindow
{
    private const int GrownByALevel = 412, IsNew = 413, Take = 414, OldIsForgotten = 415, Keep = 416, Taken = 417, Kept = 418,
        CantGrow = 419, NowStronger = 420;

    private const int HighestLevel = 5;

    /// <summary>Seconds for the teacher's animation; how far the new page slides out from behind the old one.</summary>
    private const float Lesson = 5.1f, Between = 375;

    [Child("Sky/Window/Place")] private readonly PlaceView sky = null!;
    [Child("Stage/Char")] private readonly ClipPlayer CharLayer = null!;
    [Child("Stage/Char/CharFull")] private readonly FullPicture CharFull = null!;
    [Child("Stage/Char/CharIcon/Face")] private readonly CharacterFace CharIcon = null!;
    [Child("Stage/OldSkill")] private readonly AreaSkillPaper OldSkillLayer = null!;
    [Child("Stage/NewSkill")] private readonly AreaSkillPaper NewSkillLayer = null!;
    [Child("Stage/LevelUp")] private readonly UIFadeInOut Levelup = null!;
    [Child("Stage/rankingUp")] private readonly Node rankingUp = null!;
    [Child("Stage/Confirm/Confirm")] private readonly UIFadeInOut Confirm = null!;
    [Child("Stage/Confirm/Confirm1")] private readonly UIFadeInOut Confirm1 = null!;
    [Child("Stage/Confirm/Confirm2")] private readonly UIFadeInOut Confirm2 = null!;

    private int CharUID, NewSkillID, TimeStamp;
    private bool UseNewSkill;

    public static string Layout => "CharEffectTnSkillLayer";

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <param name="UID">the character who learns</param>
    /// <param name="StuffID">the teacher's design</param>
    /// <param name="newSkill">the skill that the server offers</param>
    /// <param name="timeStamp">identifies the offer; 0 if there is nothing to decide</param>
    /// <param name="callBack">runs when the scene closes</param>
    public static void ShowTerrainSkill(int UID, int StuffID, int newSkill, int timeStamp, Action callBack)
    {
        if (Data.FindCharByUID(UID) is not { } self)
        {
            KZ_Log.Log("no find Char UID" + UID);
            callBack();
        }
        else if (CreateUI() is { } scene)
        {
            (scene.CharUID, scene.NewSkillID, scene.TimeStamp) = (UID, newSkill, timeStamp);
            scene.Begin(scene.StartTerrainSkill(self, StuffID), callBack);
        }
    }

    public void UseNewSkillButton() => AskAgain(true, Take, ST.sys(OldIsForgotten));

    public void UseOldSkillButton() => AskAgain(false, Keep, "");

    /// <summary>Back to the choice.</summary>
    public void CancelButton()
    {
        Confirm2.Node.Active = false;
        PopUp(Confirm, IsNew);
    }

    public void ConfirmButton() => Decide();

    public void SkillLevelUpButton()
    {
        UseNewSkill = true;
        Decide();
    }

    private IEnumerator StartTerrainSkill(KZ_CharData self, int teacher)
    {
        KZ_CharacterDefine design = KZ_CharacterTable.Instance.GetCharDefine(self.ID);
        sky.Place = Game.Assets.Place(ElementSky.PathOf((int)design.element1));
        ElementSky.MakeEffect((int)design.element1, sky.Node);
        CharIcon.Show(teacher);
        yield return CharFull.Load(self.ID);
        CharFull.Picture.Enabled = true;
        CharLayer.Play("Lesson");
        yield return 1.4f;
        sound.Play("light");
        yield return Lesson - 1.4f;

        bool isSame = NewSkillID == self.terrainSkillID, grows = isSame && self.terrainSkillLevel < HighestLevel;
        OldSkillLayer.Show(self.terrainSkillID, self.terrainSkillLevel);
        NewSkillLayer.Show(NewSkillID, isSame ? Math.Min(self.terrainSkillLevel + 1, HighestLevel) : 0);
        yield return PopIn(OldSkillLayer);
        yield return 0.5f;
        if (grows)
        {
            sound.Play("LevelUp");
            Levelup.Node.Active = true;
            Levelup.ScaleEffect(0.3f, 1.15f, 5);
            yield return 1.2f;
        }
        yield return SlideOut();
        if (!grows)
        {
            rankingUp.Active = true;
            sound.Play("Comp_Normal");
            yield return 2f;
        }
        LetTouch();
        PopUp(isSame ? Confirm1 : Confirm, grows ? GrownByALevel : isSame ? CantGrow : IsNew);
    }

    private static IEnumerator PopIn(AreaSkillPaper page)
    {
        page.Node.Active = true;
        UIFadeInOut effect = page.Get<UIFadeInOut>()!;
        effect.ScaleEffect(0.1f, 1.1f, 4.5f);
        yield return new Func<bool>(effect.IsScaleEnd);
    }

    /// <summary>The new page comes out from behind the old one.</summary>
    private IEnumerator SlideOut()
    {
        UIFadeInOut slide = NewSkillLayer.Get<UIFadeInOut>()!;
        NewSkillLayer.Node.Active = true;
        slide.MoveEffectV(OldSkillLayer.Node.Y, OldSkillLayer.Node.Y - Between, UIFadeInOut.DefSpeed, false);
        yield return new Func<bool>(slide.IsMoveEnd);
    }

    private static void PopUp(UIFadeInOut panel, int text)
    {
        panel.Node.Find<Text>("Text")!.Words = ST.sys(text);
        panel.Node.Active = true;
        panel.ScaleEffect(0.1f, 1.08f, 5);
    }

    private void AskAgain(bool useNew, int question, string warning)
    {
        UseNewSkill = useNew;
        Confirm.Node.Active = false;
        Confirm2.Node.Find<Text>("Text2")!.Words = warning;
        PopUp(Confirm2, question);
    }

    private void Decide()
    {
        if (TimeStamp == 0)
        {
            CloseButtonClick();
        }
        else
        {
            StartTask(ClientTerrainSkill());
        }
    }

    /// <summary>Tells the server. The connecting overlay keeps the buttons from being pressed twice.</summary>
    private IEnumerator ClientTerrainSkill()
    {
        int old = Data.FindCharByUID(CharUID)?.terrainSkillID ?? 0;
        int chosen = UseNewSkill ? NewSkillID : old;
        // The server may have noted the choice already. It would refuse another one, and the player could never leave.
        var ask = new Ask<KZ_ClientCharConfirmTerrain>(request => request.Execute(CharUID, TimeStamp, chosen)) { IsMust = true };
        yield return ask.Run();
        if (ask.Reply == null)
        {
            yield break;
        }
        using Hold input = Game.Input.Lock(this);
        Confirm1.Node.Active = Confirm2.Node.Active = rankingUp.Active = Levelup.Node.Active = false;
        // At the highest level, the panel before has said it all.
        if (old != NewSkillID || Data.FindCharByUID(CharUID)?.terrainSkillLevel < HighestLevel)
        {
            KZ_MessageClass.ShowSys(old == NewSkillID ? NowStronger : UseNewSkill ? Taken : Kept);
        }
        sound.Play(UseNewSkill ? "Comp_Good" : "Comp_Normal");
        (AreaSkillPaper stays, AreaSkillPaper goes) = UseNewSkill ? (NewSkillLayer, OldSkillLayer) : (OldSkillLayer, NewSkillLayer);
        Game.Stage.FadeOut(goes.Node);
        goes.Node.Active = false;
        stays.Get<UIFadeInOut>()!.ScaleEffect(0.8f, 1.1f, 4);
        yield return 1.6f;
        CloseButtonClick();
    }
}
