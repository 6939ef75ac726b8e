namespace Lanterns.App;

/// <summary>A friend in the list, with their ship.</summary>
public sealed class FriendRow : Component
{
    private const int Days = 3, Hours = 4, Minutes = 5;

    private static readonly Color Favourite = Color.Parse("FFE4DA"), Free = Color.Parse("6A5A7A90");

    [Child("ButtonGraphic/BG")] private readonly Sprite background = null!;
    [Child("ButtonGraphic/Captain")] private readonly CaptainFace captain = null!;
    [Child("ButtonGraphic/Sky")] private readonly ShipWindow sky = null!;
    [Child("ButtonGraphic/Time")] private readonly Text time = null!;
    [Child("ButtonGraphic/Fav")] private readonly Sprite heart = null!;

    public KZ_FriendData FriendData { get; private set; } = new();

    /// <summary>Such as "12 min ago". Empty if they are online.</summary>
    public static string TimeSince(int seconds)
    {
        (int count, int unit) = seconds switch
        {
            >= 86400 => (seconds / 86400, Days),
            >= 3600 => (seconds / 3600, Hours),
            _ => (seconds / 60, Minutes),
        };
        return count > 0 ? count + ST.sys(unit) : "";
    }

    /// <param name="isChoosing">the player is choosing favourites, so every row shows a heart</param>
    public void SetInfo(KZ_FriendData friend, bool isChoosing)
    {
        FriendData = friend;
        captain.Show(friend);
        sky.Sail(friend.leaderChar, friend.onlineTimeDiff);
        time.Words = TimeSince(friend.onlineTimeDiff);
        heart.Node.Active = friend.isFavourite || isChoosing;
        heart.Color = friend.isFavourite ? Color.White : Free;
        background.Color = friend.isFavourite ? Favourite : Color.White;
    }

    /// <summary>Animates a new friend's ship, and then its heart.</summary>
    public IEnumerator Arrive()
    {
        time.Words = "";
        sky.Sail(FriendData.leaderChar, 0);
        heart.Node.Active = false;
        yield return sky.Arrive();
        (heart.Node.Active, heart.Color, heart.Node.Scale) = (true, Color.White, new(0.2f));
        yield return Game.Tweens.Scale(heart.Node, new(1.3f), 0.15f);
        yield return Game.Tweens.Scale(heart.Node, Vector3.One, 0.1f);
    }

    protected override void OnCreated() => captain.Tapped = Get<Button>()!.Click;
}
