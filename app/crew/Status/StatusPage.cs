namespace Lanterns.App;

/// <summary>The first page: the character's values and type, and the buttons on the right.</summary>
public sealed class StatusPage : Component
{
    private const float CharmStep = 120;

    [Child("Charms/LockButton")] private readonly Node LockButton = null!;
    [Child("Charms/LockButton/ButtonGraphic/Lock")] private readonly Sprite Lock = null!;
    [Child("Charms/HeartLayer")] private readonly Node HeartLayer = null!;
    [Child("Charms/HeartLayer/ButtonGraphic/HeartText")] private readonly Text HeartText = null!;
    [Child("Charms/ShareButton")] private readonly Node shareButton = null!;
    [Child("Paper")] private readonly StrengthLines strength = null!;
    [Child("Paper/Level")] private readonly Text Level = null!;
    [Child("Paper/LevelMax")] private readonly Text LevelMax = null!;
    [Child("Paper/ExpBar")] private readonly Gauge ExpBar = null!;
    [Child("Paper/TypeButton/ButtonGraphic/Grade")] private readonly Sprite Grade = null!;
    [Child("Paper/TypeButton/ButtonGraphic/TypeName")] private readonly Text TypeName = null!;
    [Child("Paper/RaceIcon")] private readonly Sprite RaceIcon = null!;
    [Child("Paper/Series")] private readonly Text Series = null!;
    [Child("Paper/SyncRateBG")] private readonly Node SyncRateBG = null!;
    [Child("Paper/SyncRateBG/Point{0}")] private readonly Sprite[] Points = null!;
    [Child("Paper/TypeExp")] private readonly Node TypeExp = null!;
    [Child("Paper/TypeExp/Exp")] private readonly Text Exp = null!;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public void Fill(KZ_CharData character, KZ_CharacterDefine design, KZ_SyncRateDefine growth)
    {
        ShowLevel(character, design);
        ShowKind(design);
        strength.Fill(character);
        (SyncRateBG.Active, TypeExp.Active) = (Data.syncRateUIEnabled && growth.breakLimit > 0, !Data.syncRateUIEnabled);
        ShowBreaks(character.breakMaxSync, growth.breakLimit);
    }

    /// <param name="uid">0 for a character whom the player doesn't own</param>
    public void ShowLock(int uid)
    {
        (LockButton.Active, HeartLayer.Active) = (uid > 0, uid > 0 && Data.charHeartEnabled);
        Lock.Picture = Game.Layouts.PictureOf(Data.GetLockChar(uid) ? "Icon_Lock" : "Icon_Unlock");
        shareButton.Y = uid == 0 ? 0 : HeartLayer.Active ? -2 * CharmStep : -CharmStep;
        shareButton.Active = KZ_ProjectSetting.Instance.localization != KZ_Localization.Japanese;
    }

    /// <returns>the level of affection for these points</returns>
    public int ShowHeart(int points)
    {
        KZ_CharacterExpTable.ExpInfo heart = JX_CharHeartSettingTable.Instance.GetExpInfo(points);
        HeartText.Words = heart.StartOfNextLevel == 0 ? "MAX" : $"{(int)(heart.LevelProgress * 100)}%";
        return heart.CurrentLevel;
    }

    public void ShowPaper(bool isShown) => strength.Node.Active = isShown;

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
}
