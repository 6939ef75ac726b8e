namespace Lanterns.App;

/// <summary>How strong somebody is, in figures; what kind of fighter; and the charms by which the player does something.</summary>
public sealed class StatusPage : Component
{
    private const float CharmStep = 120;

    /// <summary>How fast the gained figures take turns: each has 2.</summary>
    private const float Pace = 0.75f;

    [Child("Charms/LockButton")] private readonly Node LockButton = null!;
    [Child("Charms/LockButton/ButtonGraphic/Lock")] private readonly Sprite Lock = null!;
    [Child("Charms/HeartLayer")] private readonly Node HeartLayer = null!;
    [Child("Charms/ShareButton")] private readonly Node shareButton = null!;
    [Child("Paper/Level")] private readonly Text Level = null!;
    [Child("Paper/LevelMax")] private readonly Text LevelMax = null!;
    [Child("Paper/ExpBar")] private readonly Gauge ExpBar = null!;
    [Child("Paper/Stat{0}/Value")] private readonly Text[] Value = null!;
    [Child("Paper/Stat{0}/SyncRate")] private readonly Text[] SyncRate = null!;
    [Child("Paper/Stat{0}/SyncRateBreak")] private readonly Text[] SyncRateBreak = null!;
    [Child("Paper/TypeButton/ButtonGraphic/Grade")] private readonly Sprite Grade = null!;
    [Child("Paper/TypeButton/ButtonGraphic/TypeName")] private readonly Text TypeName = null!;
    [Child("Paper/RaceIcon")] private readonly Sprite RaceIcon = null!;
    [Child("Paper/Series")] private readonly Text Series = null!;
    [Child("Paper/SyncRateBG")] private readonly Node SyncRateBG = null!;
    [Child("Paper/SyncRateBG/Point{0}")] private readonly Sprite[] Points = null!;
    [Child("Paper/TypeExp")] private readonly Node TypeExp = null!;
    [Child("Paper/TypeExp/Exp")] private readonly Text Exp = null!;

    private bool takesTurns;
    private float turn;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public void Fill(KZ_CharData character, KZ_CharacterDefine design, KZ_SyncRateDefine growth)
    {
        ShowLevel(character, design);
        ShowKind(design);
        KZ_LevelStat stat = KZ_LevelTable.Instance.GetLevelTable(design.ID).stat[Math.Clamp(character.level, 0, KZ_Define.MAX_LEVEL)];
        int[] values = [stat.HP, stat.ATK, stat.DEF, stat.HEL];
        for (int i = 0; i < values.Length; i++)
        {
            Value[i].Words = $"{values[i]:#,0}";
        }
        (SyncRateBG.Active, TypeExp.Active) = (Data.syncRateUIEnabled && growth.breakLimit > 0, !Data.syncRateUIEnabled);
        ShowGained(character, growth);
        ShowBreaks(character.breakMaxSync, growth.breakLimit);
    }

    /// <param name="uid">0 for somebody whom the player doesn't own</param>
    public void ShowLock(int uid)
    {
        LockButton.Active = HeartLayer.Active = uid > 0;
        Lock.Picture = Game.Layouts.PictureOf(Data.GetLockChar(uid) ? "Icon_Lock" : "Icon_Unlock");
        shareButton.Y = uid > 0 ? -2 * CharmStep : 0;
        shareButton.Active = KZ_ProjectSetting.Instance.localization != KZ_Localization.Japanese;
    }

    /// <summary>What came by breaks of the limit and what came by feeding stand in the same place.</summary>
    protected override void OnFrame()
    {
        if (takesTurns)
        {
            turn = (turn + Pace * Delta) % 4;
            float t = turn % 2, alpha = MathF.Min(2 * (2 * t - t * t), 1);
            Fade(SyncRateBreak, turn < 2 ? alpha : 0);
            Fade(SyncRate, turn < 2 ? 0 : alpha);
        }
    }

    private void ShowLevel(KZ_CharData character, KZ_CharacterDefine design)
    {
        KZ_CharacterExpTable.ExpInfo exp =
            KZ_CharacterExpTable.Instance.GetExpInfo(design.expTableID, character.level, character.exp);
        bool isTop = character.level >= design.maxLevel || exp.StartOfNextLevel < 1;
        Level.Words = $"{character.level}";
        LevelMax.Words = $"/ {design.maxLevel}";
        LevelMax.Node.X = Level.Node.X + Level.Extent.X + 20;
        ExpBar.Value = isTop ? 1 : exp.LevelProgress;
        Exp.Words = isTop ? "0" : $"{exp.RemainingToLevelUp:#,0}";
    }

    private void ShowKind(KZ_CharacterDefine design)
    {
        Grade.Picture = Game.Layouts.PictureOf($"Icon_Type{(int)design.type1}");
        TypeName.Words = TypeWindow.NameOf(design.type1);
        RaceIcon.Picture = Races.SignOf(design.race);
        string race = ST.s(ST.RACE + design.race);
        Series.Words = design.race2 > 0 ? $"{race} / {ST.s(ST.RACE + design.race2)}" : race;
    }

    private void ShowGained(KZ_CharData character, KZ_SyncRateDefine growth)
    {
        (int First, int Second, int Most, int Break)[] gained =
        [
            (character.addHp, character.addHp2, growth.maxAddHp + growth.maxAddHp2, growth.breakHp),
            (character.addAtk, character.addAtk2, growth.maxAddAtk + growth.maxAddAtk2, growth.breakAtk),
            (character.addDef, character.addDef2, growth.maxAddDef + growth.maxAddDef2, growth.breakDef),
            (character.addHel, character.addHel2, growth.maxAddHel + growth.maxAddHel2, growth.breakHel),
        ];
        bool hasEaten = Data.syncRateUIEnabled && gained.Any(static stat => stat.First + stat.Second > 0);
        bool hasBroken = Data.syncRateUIEnabled && character.breakMaxSync > 0;
        for (int i = 0; i < gained.Length; i++)
        {
            (int first, int second, int most, int added) = gained[i];
            Gained.Write(SyncRate[i], first, second, most);
            SyncRateBreak[i].Words = $"+{character.breakMaxSync * added}";
            (SyncRate[i].Node.Active, SyncRateBreak[i].Node.Active) = (hasEaten, hasBroken);
        }
        (takesTurns, turn) = (hasEaten && hasBroken, 0);
        Fade(SyncRate, takesTurns ? 0 : 1);
        Fade(SyncRateBreak, takesTurns ? 0 : 1);
    }

    private void ShowBreaks(int breaks, int limit)
    {
        const float Closest = 58, Room = 232;
        float step = Math.Min(Closest, Room / Math.Max(1, limit));
        for (int i = 0; i < Points.Length; i++)
        {
            Points[i].Node.Active = i < limit;
            Points[i].Node.X = Points[0].Node.X + i * step;
            Points[i].Picture = Game.Layouts.PictureOf(
                i >= breaks ? "synchronism_gridbg" : breaks == limit ? "synchronism_grid_2" : "synchronism_grid_1");
        }
    }

    private static void Fade(Text[] texts, float alpha) => Array.ForEach(texts, text => text.Color = text.Color with { A = alpha });
}
