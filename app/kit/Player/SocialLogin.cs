namespace Lanterns.App;

/// <summary>What the game posts for a player on a phone's social network, it posts in their name: they have to be logged in.</summary>
public static class SocialLogin
{
    private static readonly string[] Permissions = ["email", "publish_actions", "user_friends", "user_likes"];

    /// <summary>Goes on once the player is logged in. If they refuse, or the network isn't ready, nothing happens.</summary>
    public static void Then(Action<ISocialNetwork> post)
    {
        if (Game.Current.SocialNetwork is not { IsInitialized: true } network)
        {
            return;
        }
        if (network.IsLoggedIn)
        {
            post(network);
            return;
        }
        Hold overlay = KZ_ConnectingMsgClass.Show(KZ_GlobalData.Instance);
        network.LogIn(Permissions, answer =>
        {
            KZ_Log.Log(answer.Report("LoginCallback"));
            overlay.Dispose();
            if (network.IsLoggedIn)
            {
                KZ_Log.Log("Logged in. ID: " + network.UserId);
                post(network);
            }
        });
    }
}
