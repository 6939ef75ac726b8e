using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Rooms;

/// <summary>On to the next island, as long as it can be won.</summary>
internal sealed class Story(Player player) : QuestRoom(player)
{
    public override int Turn => 100;

    protected override IEnumerable<KZ_QuestInfo> Wishes => Player.Next is { } next ? [next] : [];
}
