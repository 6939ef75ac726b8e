using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>The next quest of the story, as long as it can be won.</summary>
internal sealed class Story(Player player) : QuestActivity(player)
{
    public override int Order => 100;

    protected override IEnumerable<KZ_QuestInfo> Wishes => Player.Next is { } next ? [next] : [];
}
