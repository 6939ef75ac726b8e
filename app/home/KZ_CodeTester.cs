namespace Lanterns.App;

/// <summary>For those who test the game: opens what otherwise takes days or a long way.</summary>
public sealed class KZ_CodeTester : Component
{
    public void EventItemEditButtonClick() => KZ_MainButtonBarClass.ToItemEdit();

    public void ShowWelcomeBack() => KZ_WelcomeBackBonusClass.CreateUI()?.Show();
}
