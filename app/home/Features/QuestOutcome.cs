namespace Lanterns.App;

/// <summary>What those who speak after a quest have to know of each other. The figures are in <see cref="KZ_GlobalData"/>.</summary>
internal sealed class QuestOutcome
{
    /// <summary>Whoever helped was asked for friendship.</summary>
    public bool HasNewFriend { get; set; }
}
