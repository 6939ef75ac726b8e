namespace Lanterns.App;

/// <summary>The face of a letter's sender on a stamp. Players who aren't friends have an envelope instead.</summary>
public sealed class Stamp : Component
{
    /// <summary>The character who runs the post office.</summary>
    private const int Pelham = 24;

    [Child("Face")] private readonly JX_SlotIconClass face = null!;
    [Child("Stranger")] private readonly Node stranger = null!;

    /// <param name="player">0 for the harbour</param>
    public void Show(int player)
    {
        KZ_FriendData? friend = KZ_GlobalData.Instance.friendData.Find(friend => friend.UID == player);
        Show(player == 0 ? Pelham : friend?.leaderChar.ID ?? 0, player);
    }

    public void Show(KZ_FriendData captain) => Show(captain.leaderChar.ID, captain.UID);

    private void Show(int character, int player)
    {
        stranger.Active = character == 0 && player != 0;
        face.SetIcon(character);
    }
}
