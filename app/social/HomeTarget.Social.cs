namespace Lanterns.App;

public sealed partial record HomeTarget
{
    public static HomeTarget Assist => new(nameof(Assist));

    public static HomeTarget Friend => new(nameof(Friend));

    public static HomeTarget FriendFind => new(nameof(FriendFind));

    public static HomeTarget FriendRequest => new(nameof(FriendRequest));

    public static HomeTarget Mail => new(nameof(Mail));

    public static HomeTarget Present => new(nameof(Present));

    public static HomeTarget PlayerInfo => new(nameof(PlayerInfo));
}
