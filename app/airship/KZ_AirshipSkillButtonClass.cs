namespace Lanterns.App;

/// <summary>A ship's skill in the list. A captain's skill also shows who has it.</summary>
public sealed class KZ_AirshipSkillButtonClass : Component
{
    private const float GleamSeconds = 0.35f, Jump = 1.4f;

    [Child("InfoButton/ButtonGraphic/SkillIcon")] private readonly JX_SlotIconClass SkillIcon = null!;
    [Child("InfoButton/ButtonGraphic/SkillName")] private readonly Text SkillName = null!;
    [Child("InfoButton/ButtonGraphic/Element")] private readonly Sprite Element = null!;
    [Child("InfoButton/ButtonGraphic/TextLevel")] private readonly Text TextLevel = null!;
    [Child("MemberButton")] private readonly Node MemberButton = null!;

    private KZ_AirShipSkillDefine SkillDefine = null!;

    public void SetInfo(KZ_AirShipSkillDefine def)
    {
        SkillDefine = def;
        MemberButton.Active = def.slot == KZ_AirShipSkillDefine.CaptainSlot;
        SkillIcon.SetItemIcon(def.icon);
        SkillName.Words = AirshipSkillTexts.NameOf(def);
        AirshipSkillTexts.ShowElement(Element, def);
        TextLevel.Write($"LV {AirshipSkillTexts.LevelOf(def)}");
    }

    public void SkillLevelUpButtonClick() => KZ_AirshipSkillUpgradeDlgClass.CreateUI()?.Show(SkillDefine.id, SkillDefine.icon, Refrech);

    public void SkillInfoButtonClick() => KZ_AirshipSkillInfoClass.CreateUI()?.Show(SkillDefine, null);

    public void MemberButtonClick() => KZ_AirshipSkillCaptainListClass.CreateUI()?.Show(SkillDefine.id);

    /// <summary>Called after an upgrade: shows the new level.</summary>
    public void Refrech()
    {
        TextLevel.Write($"LV {AirshipSkillTexts.LevelOf(SkillDefine)} / {SkillDefine.rate.Count}");
        TextLevel.Node.Scale = new(Jump, Jump, 1);
        Game.Tweens.Scale(TextLevel.Node, Vector3.One, GleamSeconds).With(Ease.SineOut);
    }
}
