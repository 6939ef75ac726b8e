namespace Lanterns.App;

/// <content>Tells the phone's social network that the game was opened.</content>
public sealed partial class KZ_TitleClass
{
    private void OpenSocialNetwork()
    {
        if (Game.SocialNetwork is { } network && !Data.socialNetworkInit)
        {
            Data.socialNetworkInit = true;
            network.Initialize(() => SetInit(network));
        }
    }

    private static void SetInit(ISocialNetwork network)
    {
        KZ_Log.Log("SetInit");
        if (network.IsInitialized)
        {
            network.ActivateApp();
            network.GetAppLink(DeepLinkCallback);
        }
    }

    private static void DeepLinkCallback(SocialAnswer answer) => KZ_Log.Log(answer.Report(nameof(DeepLinkCallback)));
}
