namespace Lanterns.App;

/// <summary>A friend request in the list.</summary>
public sealed class KZ_FriendConfirmButtonClass : Component
{
    private const float Line = 50;

    [Child("Body/Captain")] private readonly CaptainFace captain = null!;
    [Child("Body/Wish")] private readonly Node wish = null!;

    public KZ_FriendData FriendData { get; private set; } = new();

    public void SetInfo(KZ_FriendData fdData)
    {
        FriendData = fdData;
        captain.Show(fdData);
        wish.Y = captain.RankY - Line;
    }
}
