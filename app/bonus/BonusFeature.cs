namespace Lanterns.App;

internal sealed class BonusFeature : Feature
{
    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public override IEnumerable<LoginStep> LoginSteps =>
    [
        new LoginStep<KZ_ClientGetLoginGiftTable>(LoginTurn.Gifts, static request => request.Execute())
        {
            IsDue = static _ => KZ_LoginGiftTable.Instance is var table &&
                (table.loginGift.month != Data.curMonth || table.md5 != Data.md5LoginGift),
        },
        new LoginStep<KZ_ClientGetWelcomeBackGiftTable>(LoginTurn.WelcomeBack, static request => request.Execute())
        {
            IsDue = static _ => Data.md5WelcomeBackGift.Length > 0 &&
                Data.md5WelcomeBackGift != KZ_WelcomeBackGiftTable.Instance.md5,
        },
    ];
}
