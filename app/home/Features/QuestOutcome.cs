namespace Lanterns.App;

/// <summary>What features tell each other after a quest. The figures are in <see cref="KZ_GlobalData"/>.</summary>
internal sealed class QuestOutcome
{
    /// <summary>The player has asked the helper for friendship.</summary>
    public bool HasNewFriend { get; set; }
}
