namespace Lanterns.App;

/// <summary>A character gets a new area skill, and another one is used up for it. Which skill it is turns out afterwards.</summary>
public sealed class KZ_CharTerrainSkillClass : GrowthScreen<KZ_CharTerrainSkillClass, KZ_CharacterListTnSkillClass>, IWindow
{
    private const int TooPoor = 301, NobodyChosen = 401, ChooseSomebody = 411, WhatTheyTeach = 1600000;

    [Child("Panels/Info")] private readonly UIFadeInOut InfoFade = null!;
    [Child("Panels/InfoSkill")] private readonly UIFadeInOut InfoSkillFade = null!;
    [Child("Panels/StuffSlot")] private readonly UIFadeInOut StuffSlotFade = null!;
    [Child("Panels/Pay")] private readonly UIFadeInOut PayFade = null!;
    [Child("Panels/Info")] private readonly GrowthCard card = null!;
    [Child("Panels/Info/Stats")] private readonly GrowthFigures figures = null!;
    [Child("Panels/InfoSkill/Skill")] private readonly AreaSkillPaper skill = null!;
    [Child("Panels/StuffSlot/SlotButton/ButtonGraphic/Guest")] private readonly CharacterFace guest = null!;
    [Child("Panels/StuffSlot/SlotButton/ButtonGraphic/Des")] private readonly Text Des = null!;
    [Child("Panels/Pay/Cost/Expense")] private readonly Price TextMeshExpense = null!;
    [Child("Panels/Pay/StartButton/ButtonGraphic")] private readonly Sprite start = null!;

    public int TotalExpense { get; private set; }

    public static string Layout => "CharTerrainSkillLayer";

    protected override (UIFadeInOut[] Left, UIFadeInOut[] Right) Sides => ([InfoFade, StuffSlotFade], [InfoSkillFade, PayFade]);

    public void SlotButtonClick()
    {
        KZ_CharacterListTnSkillClass list = KZ_CharacterListTnSkillClass.CreateUI()!;
        HidePanels(list.ButtonBack);
        list.Mode(true, StuffUIDSelectCallBack);
    }

    public void ExecuteTerrainSkill()
    {
        if (TotalExpense > Data.playerData.playerMoney)
        {
            KZ_MessageClass.ShowSys(TooPoor);
        }
        else if (Data.CharUIDsSelect[0] == 0)
        {
            KZ_MessageClass.ShowSys(NobodyChosen);
        }
        else
        {
            StartTask(SendClientTerrainSkill());
        }
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        Data.CharUIDsSelect = new int[KZ_Define.MAX_SELECT];
    }

    protected override void AskWho() => KZ_CharacterListTnSkillClass.CreateUI()!.Mode(false, UIDSelectCallBack);

    private void UIDSelectCallBack()
    {
        KZ_CharacterListTnSkillClass list = KZ_CharacterListTnSkillClass.instance!;
        if (list.CancelSelect || list.charUIDSelected == 0)
        {
            KZ_MainButtonBarClass.ToHome();
            return;
        }
        Data.CharUIDSelect = list.charUIDSelected;
        Fill();
    }

    private void StuffUIDSelectCallBack()
    {
        KZ_CharacterListTnSkillClass list = KZ_CharacterListTnSkillClass.instance!;
        int chosen = list.CancelSelect ? Data.CharUIDsSelect[0] : list.charUIDSelected;
        // Characters that were locked in the meantime can't be used up.
        Data.CharUIDsSelect[0] = chosen == Data.CharUIDSelect || Data.IsNeeded(chosen) ? 0 : chosen;
        Fill();
    }

    private void Fill()
    {
        if (Data.FindCharByUID(Data.CharUIDSelect) is { } self)
        {
            card.Show(KZ_CharacterTable.Instance.GetCharDefine(self.ID), self.level);
            figures.Show(self.ID, self.level);
            skill.Show(self.terrainSkillID, self.terrainSkillLevel);
        }
        KZ_CharData? teacher = Data.FindCharByUID(Data.CharUIDsSelect[0]);
        guest.Show(teacher);
        Des.Words = teacher == null ? ST.sys(ChooseSomebody) : ST.s(WhatTheyTeach + teacher.ID);
        TotalExpense = teacher == null ? 0 : KZ_CharacterUpgrade.Expense(Data.CharUIDSelect, Data.CharUIDsSelect);
        TextMeshExpense.Show(TotalExpense, Data.playerData.playerMoney);
        bool isReady = teacher != null && TotalExpense <= Data.playerData.playerMoney;
        start.Picture = Game.Layouts.PictureOf(isReady ? "button-gold" : "button-disabled");
        ShowPanels();
    }

    private IEnumerator SendClientTerrainSkill()
    {
        int self = Data.CharUIDSelect, food = Data.CharUIDsSelect[0], teacher = Data.FindCharByUID(food)?.ID ?? 0;
        // The teacher may have left already, and only this answer tells what they have taught: so the player can only try again.
        var ask = new Ask<KZ_ClientCharExchangeTerrain>(request => request.Execute(self, food)) { Unless = BeginsAnew, IsMust = true };
        yield return ask.Run();
        if (ask.Reply is { } offer)
        {
            Data.CharUIDsSelect[0] = 0;
            HidePanels();
            KZ_CharEffectTnSkillClass.ShowTerrainSkill(self, teacher, offer.newTerrainSkillID, offer.timestamp, EffectCallBack);
        }
    }

    /// <summary>The same character stays chosen for another lesson.</summary>
    private void EffectCallBack()
    {
        Fill();
        StartTask(SendAchievement());
    }

    private static IEnumerator SendAchievement()
    {
        var state = new KZ_AchievementState();
        yield return state.Report(static group => KZ_AchievementsCheck.getUpdateByAdd(group, KZ_AchievementType.TERRAIN));
        state.Show();
    }
}
