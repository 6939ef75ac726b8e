namespace Lanterns.App;

/// <summary>Upgrades a ship's skill.</summary>
public sealed class KZ_AirshipSkillUpgradeDlgClass : LevelUpDialog<KZ_AirshipSkillUpgradeDlgClass>, IWindow
{
    [Child("SkillIcon/Icon")] private readonly JX_SlotIconClass SkillIcon = null!;

    private Action? RefrechCallback;

    public static string Layout => "AirshipSkillUpgradeDlgLayer";

    public int SkillID { get; private set; }

    protected override int AtTheTop => 96;

    /// <param name="refrechCallback">called after the upgrade</param>
    public void Show(int skillID, int icon, Action? refrechCallback)
    {
        (SkillID, RefrechCallback) = (skillID, refrechCallback);
        SkillIcon.SetItemIcon(icon);
        int levels = KZ_AirShipSkillTable.Instance.Find(skillID)?.rate.Count ?? 0;
        Open(Data.airshipData.shipSkillExp.GetValueOrDefault(skillID), levels, $"Lv {{0}}/{levels}");
    }

    protected override void ShowLevels(int level, int? target)
    {
    }

    protected override IEnumerator Buy()
    {
        int skill = SkillID, target = TargetLevelIndex;
        Ask<KZ_ClientAirshipSkillLevelUp> ask = ShipAsk.For<KZ_ClientAirshipSkillLevelUp>(
            "ClientAirshipSkillLevelUp Fail", request => request.Execute(skill, target));
        yield return ask.Run();
        if (ask.Reply != null)
        {
            Action? refresh = RefrechCallback;
            DestroyUI();
            Chime.Play("BuffUp");
            refresh?.Invoke();
            KZ_AirshipClass.instance?.RefeshCount();
        }
    }
}
