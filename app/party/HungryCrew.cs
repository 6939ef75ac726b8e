namespace Lanterns.App;

/// <summary>
/// Warns new players when their party is too weak for one of the first bosses, and shows where to get stronger: nothing else
/// tells them that characters grow by eating. It warns once for each boss, until the game is closed.
/// </summary>
internal sealed class HungryCrew
{
    private const int Aidan = 1, LetUsEat = 1303275, LetUsDrill = 1303276;

    /// <summary>For each boss, the average level at which a party that uses its skills usually wins.</summary>
    private static readonly Dictionary<int, int> Masters = new() { [10125] = 9, [10135] = 15 };

    private readonly List<int> warned = [];

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <returns>whether there was a warning, so that the quest doesn't start</returns>
    public bool Warn(Component owner, KZ_PartyData party, int quest)
    {
        if (Data.CheckQuestClear(quest) || warned.Contains(quest) || !Masters.TryGetValue(quest, out int level) ||
            party.charUID.Select(Data.FindCharByUID).OfType<KZ_CharData>().Average(static one => one.level) >= level)
        {
            return false;
        }
        warned.Add(quest);
        owner.StartTask(KZ_TutorialClass.ThereIsFood()
            ? CharacterDialog.Propose(Aidan, LetUsEat, static () => KZ_MainButtonBarClass.To(HomeTarget.CharUpgrade))
            : CharacterDialog.Propose(Aidan, LetUsDrill, KZ_MainButtonBarClass.ToDrill));
        return true;
    }
}
