namespace Lanterns.Server;

/// <summary>Nine slots, three by three; one of them is kept for a friend's character.</summary>
internal sealed class Party
{
    public const int Slots = 9;

    private const int MostMembers = 5;

    public int CharLeader { get; set; }

    public int FriendSlot { get; set; } = 8;

    /// <summary>0 is an empty slot.</summary>
    public int[] CharUid { get; set; } = new int[Slots];

    /// <summary>Nobody is in it twice, and there aren't too many.</summary>
    public static bool Allows(int[] members) =>
        members.Length <= MostMembers && members.Distinct().Count() == members.Length;
}
