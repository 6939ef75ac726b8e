namespace Lanterns.App;

/// <content>Fills the panels: the eater, the food, the price and the expected result.</content>
public sealed partial class KZ_CharUpgradeMainClass
{
    private const int MaxLevel = 99;

    private static readonly Color Better = Color.Parse("3E8F3A"), Usual = Color.Parse("8A6A58");

    [Child("Panels/Info")] private readonly GrowthCard card = null!;
    [Child("Panels/Info/Stats")] private readonly GrowthFigures figures = null!;
    [Child("Panels/Info/SyncRateBG")] private readonly Node SyncRateBG = null!;
    [Child("Panels/Info/SyncRateBG/Points")] private readonly BondGems gems = null!;
    [Child("Panels/Info/SkillName")] private readonly Text SkillName = null!;
    [Child("Panels/Info/SkillLevel")] private readonly Text SkillLevel = null!;
    [Child("Panels/Info/Level/LevelNext")] private readonly Node LevelNext = null!;
    [Child("Panels/Info/Level/LevelNext/Next")] private readonly Text next = null!;
    [Child("Panels/Info/Level/Most")] private readonly Text most = null!;
    [Child("Panels/Info/ExpButton/ButtonGraphic/ExpBar")] private readonly Gauge ExpBar = null!;
    [Child("Panels/Info/ExpButton/ButtonGraphic/Exp")] private readonly Text Exp = null!;
    [Child("Panels/Info/ExpButton/ButtonGraphic/TypeExp")] private readonly Node TypeExp = null!;
    [Child("Panels/Pay/GetExp/Value")] private readonly Text GetExp = null!;
    [Child("Panels/Pay/Cost/Expense")] private readonly Price Expense = null!;
    [Child("Panels/Pay/BasicButton/ButtonGraphic")] private readonly Sprite start = null!;

    /// <summary>Switches between the experience gained in this level and the experience still missing.</summary>
    public void OnCharExpDispStyleChange()
    {
        Data.NextCharExpDisplayStyle();
        if (Self is { } self)
        {
            ShowExp(self, KZ_CharacterTable.Instance.GetCharDefine(self.ID));
        }
    }

    private void Preview()
    {
        KZ_CharData[] food = [.. Food];
        for (int i = 0; i < slots.Length; i++)
        {
            slots[i].Show(food.ElementAtOrDefault(i));
        }
        if (Self is not { } self)
        {
            KZ_Log.Log("no find Char UID" + Data.CharUIDSelect);
            return;
        }
        KZ_CharacterDefine design = KZ_CharacterTable.Instance.GetCharDefine(self.ID);
        int exp = food.Length > 0 ? KZ_CharacterUpgrade.Exp(self.UID, Data.CharUIDsSelect) : 0;
        TotalExpense = food.Length > 0 ? KZ_CharacterUpgrade.Expense(self.UID, Data.CharUIDsSelect) : 0;

        card.Show(design, self.level);
        ShowExp(self, design);
        ShowNext(self, design, exp);
        var feast = new Feast(self, food);
        ShowSkill(self, design, feast.Lessons);
        figures.Show(self, feast);
        int limit = KZ_SyncRateTable.Instance.Find(self.ID).breakLimit;
        SyncRateBG.Active = Data.syncRateUIEnabled && limit > 0;
        gems.Show(self.breakMaxSync, limit, feast.Breaks);

        GetExp.Words = exp > 0 ? $"+{exp:#,0}" : "0";
        Expense.Show(TotalExpense, Data.playerData.playerMoney);
        bool isReady = food.Length > 0 && TotalExpense <= Data.playerData.playerMoney;
        start.Picture = Game.Layouts.PictureOf(isReady ? "button-gold" : "button-disabled");
    }

    private void ShowExp(KZ_CharData self, KZ_CharacterDefine design)
    {
        KZ_CharacterExpTable.ExpInfo exp = KZ_CharacterExpTable.Instance.GetExpInfo(design.expTableID, self.level, self.exp);
        bool isTop = self.level >= design.maxLevel, isRest = Data.charExpDispStyle != KZ_ExpDisplayStyle.PORTION;
        ExpBar.Value = isTop ? 1 : exp.LevelProgress;
        Exp.Words = isTop ? "" : isRest ? $"{exp.RemainingToLevelUp:#,0}" : $"{exp.EarnedThisLevel:#,0} / {exp.RequiredToLevelUp:#,0}";
        TypeExp.Active = isRest && !isTop;
    }

    private void ShowNext(KZ_CharData self, KZ_CharacterDefine design, int exp)
    {
        LevelNext.Active = exp > 0 && self.level < MaxLevel;
        LevelNext.X = most.Node.X + most.Extent.X + 24;
        int level = KZ_CharacterExpTable.Instance.FindNextLevel(design.expTableID, self.level, self.exp + exp);
        next.Words = level < design.maxLevel ? $"{level}" : "MAX";
    }

    private void ShowSkill(KZ_CharData self, KZ_CharacterDefine design, int lessons)
    {
        int level = Math.Max(self.skillLevel, Math.Min(self.skillLevel + lessons, design.maxSkillLevel));
        SkillName.Id = ST.SUPER_SKILL_NAME + design.skill;
        string step = level < design.maxSkillLevel ? $"{level}/{design.maxSkillLevel}" : "MAX";
        SkillLevel.Words = design.SP < 1 ? "" : $"{step}   SP {design.SP - level + 1}";
        SkillLevel.Color = level > self.skillLevel ? Better : Usual;
    }
}
