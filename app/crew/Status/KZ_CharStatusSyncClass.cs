namespace Lanterns.App;

/// <summary>
/// What a character has gained by feeding, and the most that they can gain. The longer page also shows the second way to grow.
/// </summary>
public sealed class KZ_CharStatusSyncClass : Component
{
    private const int Ways = 4;

    private static readonly Color Missing = Color.Parse("7C7690"), MissingStar = Color.Parse("9C96A8");

    [Child("Paper/Row{0}/Text")] private readonly Text[] values = null!;
    [Child("Paper/Row{0}/TextMax")] private readonly Text[] caps = null!;
    [Child("Paper/Row{0}/ColorBar")] private readonly Gauge[] bars = null!;
    [Child("Paper/SkillBG", Optional = true)] private readonly Sprite? SkillBG = null;
    [Child("Paper/Icon", Optional = true)] private readonly Sprite? Icon = null;
    [Child("Paper/SkillName", Optional = true)] private readonly Text? SkillName = null;
    [Child("Paper/SkillDes", Optional = true)] private readonly Text? SkillDes = null;

    public void SetInfo(KZ_CharData character, KZ_CharacterDefine design, KZ_SyncRateDefine growth)
    {
        (int Value, int Cap)[] rows =
        [
            (character.addHp, growth.maxAddHp), (character.addAtk, growth.maxAddAtk),
            (character.addDef, growth.maxAddDef), (character.addHel, growth.maxAddHel),
            (character.addHp2, growth.maxAddHp2), (character.addAtk2, growth.maxAddAtk2),
            (character.addDef2, growth.maxAddDef2), (character.addHel2, growth.maxAddHel2),
        ];
        for (int i = 0; i < values.Length; i++)
        {
            Show(i, rows[i].Value, rows[i].Cap);
        }
        ShowAbility(design.syncAbilityList.FirstOrDefault(), rows[Ways..].All(static row => row.Value >= row.Cap));
    }

    private void Show(int row, int value, int cap)
    {
        bool isSecond = row >= Ways;
        values[row].Words = value > 0 ? $"+{value:#,0}" : "0";
        values[row].Color = Gained.ColorOf(value, cap, isSecond);
        caps[row].Words = $"/ {cap}";
        bars[row].Value = value > 0 && cap > 0 ? (float)value / cap : 0;
        bars[row].Fill!.Picture = Game.Layouts.PictureOf(isSecond ? "fill-skill" : value == cap ? "bar color" : "bar color2");
    }

    /// <summary>The ability is grey until the character has gained everything in the second way.</summary>
    private void ShowAbility(int ability, bool isWon)
    {
        if (SkillName == null || SkillDes == null || Icon == null || SkillBG == null)
        {
            return;
        }
        SkillName.Words = ability > 0 ? ST.s(ST.ABILITY_NAME + ability) : "";
        SkillDes.Words = ability > 0 ? ST.s(ST.ABILITY_DESC + ability) : "";
        SkillName.Color = SkillDes.Color = isWon ? Gained.ColorOf(0, 0, false) : Missing;
        Icon.Color = isWon ? Color.White : MissingStar;
        SkillBG.Picture = Game.Layouts.PictureOf(isWon ? "row-gold" : "row-grey");
    }
}
