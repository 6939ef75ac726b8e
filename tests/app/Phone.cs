namespace Lanterns.Tests.App;

/// <summary>A phone with a game centre and a social network. It writes down what it was asked.</summary>
internal sealed class Phone : IGameCentre, ISocialNetwork
{
    private bool wasAsked;

    public Phone(Game game) => (game.GameCentre, game.SocialNetwork) = (this, this);

    public List<string> Asked { get; } = [];

    /// <summary>Photos are refused.</summary>
    public bool IsFull { get; init; }

    public bool IsInitialized { get; set; }

    public bool IsLoggedIn { get; set; }

    public bool IsSignedIn => IsLoggedIn;

    public string UserId => "7";

    public void Initialize(Action done)
    {
        IsInitialized = true;
        done();
    }

    /// <summary>The first time the player refuses.</summary>
    public void LogIn(IReadOnlyList<string> permissions, Action<SocialAnswer> done)
    {
        (IsLoggedIn, wasAsked) = (wasAsked, true);
        done(IsLoggedIn ? new("{}") : new("No.", IsError: true));
    }

    public void SignIn(Action<bool> done)
    {
        LogIn([], static _ => { });
        done(IsLoggedIn);
    }

    public void ShowAchievements() => Asked.Add("achievements");

    public void ActivateApp() => Asked.Add("activated");

    public void LogEvent(string name) => Asked.Add(name);

    public void GetAppLink(Action<SocialAnswer> done) => done(new("{}"));

    public void ShareFeed(FeedPost post, Action<SocialAnswer> done)
    {
        Asked.Add($"feed {post.Caption}");
        done(new("{}"));
    }

    public void PostPhoto(string name, byte[] png, string message, Action<SocialAnswer> done)
    {
        Asked.Add($"photo {message}");
        done(IsFull ? new("No room.", IsError: true) : new("""{"id":"9"}"""));
    }

    public void Request(string path, Action<SocialAnswer> done) =>
        done(new("""{"data":[{"id":"11","installed":true},{"id":"12"},{"id":"13","installed":true}]}"""));

    public void AskFriends(string message, IReadOnlyList<string> friends, string title) => Asked.Add($"friends {string.Join(' ', friends)}");
}
