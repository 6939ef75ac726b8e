namespace Lanterns.App;

internal sealed class GrowthFeature : Feature
{
    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
    [
        (HomeTarget.CharUpgrade, new HomeScreen<KZ_CharUpgradeMainClass> { Button = BarButton.Characters, KeepsIcons = true }),
        (HomeTarget.CharEvolve, new HomeScreen<KZ_CharEvolveClass> { Button = BarButton.Characters, KeepsIcons = true }),
        (HomeTarget.CharTerrainSkill, new HomeScreen<KZ_CharTerrainSkillClass> { Button = BarButton.Characters, KeepsIcons = true }),
    ];

    public override IEnumerable<LoginStep> LoginSteps =>
    [
        new LoginStep<KZ_ClientGetHeartValue>(LoginTurn.Affection, static request => request.Execute())
        {
            IsDue = static _ => KZ_GlobalData.Instance.charHeartEnabled,
        },
    ];
}
