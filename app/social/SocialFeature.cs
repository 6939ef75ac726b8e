namespace Lanterns.App;

internal sealed class SocialFeature : Feature
{
    public override IEnumerable<(HomeTarget Target, HomeScreen Screen)> Screens =>
    [
        (HomeTarget.Present, new HomeScreen<KZ_PresentClass>()),
        (HomeTarget.Assist, new HomeScreen<KZ_AssistsClass> { Room = HomeRoom.Quest, KeepsIcons = true }),
    ];

    public override IEnumerable<LoginStep> LoginSteps =>
        [new LoginStep<KZ_ClientGetAllFriend>(LoginTurn.Friends, static request => request.Execute())];
}
