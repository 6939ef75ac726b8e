namespace Lanterns.Platform;

/// <summary>
/// The social network on the player's phone. It always answers, and does so on the game's thread. Until it is initialized,
/// nothing else can be asked of it.
/// </summary>
public interface ISocialNetwork
{
    bool IsInitialized { get; }

    bool IsLoggedIn { get; }

    /// <summary>Who is logged in.</summary>
    string UserId { get; }

    /// <summary>Can be tried again at any time.</summary>
    /// <param name="done">is also called if the network can't be reached</param>
    void Initialize(Action done);

    /// <summary>Asks the player to log in, and to grant the game these permissions.</summary>
    void LogIn(IReadOnlyList<string> permissions, Action<SocialAnswer> done);

    /// <summary>Reports that the player has opened the game, or returned to it.</summary>
    void ActivateApp();

    /// <summary>Counts something that players do.</summary>
    void LogEvent(string name);

    /// <summary>Asks for the link in the network that has opened the game.</summary>
    void GetAppLink(Action<SocialAnswer> done);

    /// <summary>Offers the player to post this on their own page.</summary>
    void ShareFeed(FeedPost post, Action<SocialAnswer> done);

    /// <summary>Posts a picture among the player's photos.</summary>
    void PostPhoto(string name, byte[] png, string message, Action<SocialAnswer> done);

    /// <summary>Asks what the network knows.</summary>
    /// <param name="path">"/me/friends?fields=id"</param>
    /// <param name="done">is told a JSON object</param>
    void Request(string path, Action<SocialAnswer> done);

    /// <summary>Lets the player ask these friends to play, too.</summary>
    void AskFriends(string message, IReadOnlyList<string> friends, string title);
}

/// <param name="Text">what the network has answered, or what went wrong</param>
public sealed record SocialAnswer(string Text, bool IsError = false)
{
    /// <summary>For the log.</summary>
    /// <param name="callback">who was told</param>
    public string Report(string callback) => $"{callback} {(IsError ? "Error" : "Success")} Response:\n{Text}";
}

/// <param name="Picture">its address on the web, like that of the link</param>
public sealed record FeedPost(string Link, string Title, string Caption, string Description, string Picture);
