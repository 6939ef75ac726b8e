namespace Lanterns.App;

/// <summary>Charts of things to achieve. Their button hangs at home while one of them is open.</summary>
internal sealed class RoutesFeature : Feature
{
    public override string Switch => "TicTacToeEnabled";

    public override IEnumerable<IGameTable> Tables => [KZ_TicTacToeTable.Instance];

    public override IEnumerable<LoginStep> LoginSteps => [new SeenPlacesStep()];

    /// <summary>What was done before this login counts as seen.</summary>
    private sealed class SeenPlacesStep : LoginStep
    {
        public SeenPlacesStep() => Turn = LoginTurn.DailyAchievements;

        public override IEnumerator Run()
        {
            yield return new Func<bool>(static () => KZ_TicTacToeTable.Instance.loaded);
            KZ_TicTacToeTable.Instance.AchievementClear();
            IsOver = true;
        }
    }
}
