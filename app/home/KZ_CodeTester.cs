namespace Lanterns.App;

/// <summary>For testers: opens screens that otherwise take days or many steps to reach.</summary>
public sealed class KZ_CodeTester : Component
{
    public void EventItemEditButtonClick() => KZ_MainButtonBarClass.ToItemEdit();

    public void ShowWelcomeBack() => KZ_WelcomeBackBonusClass.CreateUI()?.Show();
}
