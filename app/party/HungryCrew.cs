namespace Lanterns.App;

/// <summary>
/// Before the first masters, somebody says so when the party is too weak: nothing else tells new captains that people grow by eating,
/// and where there is something to eat. Once for each master in an evening; then they may try.
/// </summary>
internal sealed class HungryCrew
{
    private const int Aidan = 1, LetUsEat = 1303275, LetUsDrill = 1303276;

    /// <summary>The average level from which on a party that calls on its skills wins more often than not.</summary>
    private static readonly Dictionary<int, int> Masters = new() { [10125] = 9, [10135] = 15 };

    private readonly List<int> warned = [];

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <returns>whether somebody speaks, and the party waits</returns>
    public bool Warn(Component owner, KZ_PartyData party, int quest)
    {
        if (Data.CheckQuestClear(quest) || warned.Contains(quest) || !Masters.TryGetValue(quest, out int level) ||
            party.charUID.Select(Data.FindCharByUID).OfType<KZ_CharData>().Average(static one => one.level) >= level)
        {
            return false;
        }
        warned.Add(quest);
        owner.StartTask(KZ_TutorialClass.ThereIsFood()
            ? RoomDialog.Propose(Aidan, LetUsEat, static () => KZ_MainButtonBarClass.To(HomeTarget.CharUpgrade))
            : RoomDialog.Propose(Aidan, LetUsDrill, KZ_MainButtonBarClass.ToDrill));
        return true;
    }
}
