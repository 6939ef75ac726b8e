using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Rooms;

/// <summary>A room with quests that cost stamina.</summary>
internal abstract class QuestRoom(Player player) : Room(player)
{
    public override bool HasSign => Choice != null;

    /// <summary>The quests that the player wants to play, the most wanted first.</summary>
    protected abstract IEnumerable<KZ_QuestInfo> Wishes { get; }

    private KZ_QuestInfo? Choice => Wishes.FirstOrDefault(Player.Battles.IsPossible);

    public override bool Visit() => Player.Battles.Play(Choice!);
}
