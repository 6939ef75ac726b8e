namespace Lanterns.App;

/// <summary>A friend request in the list.</summary>
public sealed class KZ_FriendConfirmButtonClass : Component
{
    [Child("Body/Captain")] private readonly CaptainFace captain = null!;

    public KZ_FriendData FriendData { get; private set; } = new();

    public void SetInfo(KZ_FriendData fdData)
    {
        FriendData = fdData;
        captain.Show(fdData);
    }
}
