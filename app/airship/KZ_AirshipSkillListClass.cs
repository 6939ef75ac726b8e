namespace Lanterns.App;

/// <summary>Lists the skills of the ship and of its captains.</summary>
public sealed class KZ_AirshipSkillListClass : Window<KZ_AirshipSkillListClass>, IWindow
{
    /// <summary>How far the paper moves up without tabs.</summary>
    private const float WithoutTabs = 118;

    [Child("Tabs")] private readonly Tabs tabs = null!;
    [Child("Sheet")] private readonly Node sheet = null!;
    [Child("List")] private readonly ListView list = null!;
    [Child] private readonly UIFadeInOut slide = null!;

    public static string Layout => "AirshipSkillLayer";

    protected override bool KeepsBackKey => true;

    protected override string OpeningSound => "Tab";

    private static IEnumerable<KZ_AirShipSkillDefine> Skills =>
        KZ_AirShipSkillTable.Instance.dataMap.Values.Where(static skill => skill.slot <= KZ_AirShipSkillDefine.CaptainSlot);

    public void Show()
    {
        Node.Active = true;
        slide.MoveEffect(ScreenCmd.Outside(1100), 0, UIFadeInOut.DefSpeed, false);
        tabs.Choose(0);
        Fill(0);
    }

    public void OnBackButtonClick() => DestroyUI();

    protected override void OnCreated()
    {
        base.OnCreated();
        tabs.Changed = Fill;
        if (Skills.All(static skill => skill.slot != KZ_AirShipSkillDefine.CaptainSlot))
        {
            tabs.Node.Active = false;
            sheet.Y += WithoutTabs;
            list.Node.Y += WithoutTabs;
        }
    }

    /// <param name="tab">0: the ship's own skills</param>
    private void Fill(int tab)
    {
        list.Show(
            Skills.Where(skill => skill.charList.Count == 0 == (tab == 0)).ToArray(),
            static (cell, skill) => cell.Get<KZ_AirshipSkillButtonClass>()!.SetInfo(skill));
        list.Area.Value = 0;
    }
}
