namespace Lanterns.App;

/// <summary>Describes a ship's skill.</summary>
public sealed class KZ_AirshipSkillInfoClass : Window<KZ_AirshipSkillInfoClass>, IWindow
{
    /// <summary>How much taller the paper is with the button.</summary>
    private const float RoomForButton = 160;

    [Child] private readonly UIFadeInOut fade = null!;
    [Child("Panel")] private readonly Sprite panel = null!;
    [Child("SkillIcon/Icon")] private readonly JX_SlotIconClass SkillIcon = null!;
    [Child("SkillName")] private readonly Text SkillName = null!;
    [Child("SkillDes")] private readonly Text SkillDes = null!;
    [Child("Element")] private readonly Sprite Element = null!;
    [Child("TextLevel")] private readonly Text TextLevel = null!;
    [Child("UpgradeButton")] private readonly Node UpgradeButton = null!;

    private KZ_AirShipSkillDefine SkillDefine = null!;
    private Action? CallBack;

    public static string Layout => "AirshipSkillInfoLayer";

    protected override bool KeepsBackKey => true;

    /// <param name="callBack">called after an upgrade; without it, there is no upgrade button</param>
    public void Show(KZ_AirShipSkillDefine def, Action? callBack)
    {
        (SkillDefine, CallBack) = (def, callBack);
        Node.Active = true;
        fade.ScaleEffect(0.2f, false);
        UpgradeButton.Active = callBack != null;
        if (callBack != null)
        {
            panel.Size += new Vector2(0, RoomForButton);
            panel.Node.Y -= RoomForButton / 2;
        }
        SkillIcon.SetItemIcon(def.icon);
        SkillName.Words = AirshipSkillTexts.NameOf(def);
        SkillDes.Words = AirshipSkillTexts.DescriptionOf(def);
        AirshipSkillTexts.ShowElement(Element, def);
        TextLevel.Write($"LV {AirshipSkillTexts.LevelOf(def)}");
    }

    public void SkillLevelUpButtonClick()
    {
        KZ_AirshipSkillUpgradeDlgClass.CreateUI()?.Show(SkillDefine.id, SkillDefine.icon, CallBack);
        DestroyUI();
    }

    public void OnBackButtonClick() => DestroyUI();
}
