using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>An activity with quests that cost stamina.</summary>
internal abstract class QuestActivity(Player player) : Activity(player)
{
    public override bool HasSign => Choice != null;

    /// <summary>The quests that the player wants to play, the most wanted first.</summary>
    protected abstract IEnumerable<KZ_QuestInfo> Wishes { get; }

    private KZ_QuestInfo? Choice => Wishes.FirstOrDefault(Player.Battles.IsPossible);

    public override bool Visit() => Player.Battles.Play(Choice!);
}
