namespace Lanterns.App;

internal sealed class SocialFeature : Feature
{
    public override IEnumerable<LoginStep> LoginSteps =>
        [new LoginStep<KZ_ClientGetAllFriend>(LoginTurn.Friends, static request => request.Execute())];
}
