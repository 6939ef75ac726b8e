namespace Lanterns.App;

/// <summary>The fight waits while the player reads, or thinks about giving up.</summary>
public sealed class KZ_BattleMenuClass : Window<KZ_BattleMenuClass>, IWindow
{
    private const int QuestName = 500000;

    [Child("Name")] private readonly Text name = null!;
    [Child("Count")] private readonly Text count = null!;
    [Child("Help")] private readonly Node help = null!;

    public static string Layout => "BattleMenuLayer";

    public KZ_BattleMainClass BattleMain { get; set; } = null!;

    protected override bool KeepsBackKey => true;

    public void Show() => Node.Active = true;

    public void SetName(int questID) => name.Id = QuestName + questID;

    public void SetStage(int stage, int max) => count.Words = $"{stage} / {max}";

    public void BackToGameButton()
    {
        BattleMain.isTimeStop = false;
        DestroyUI();
    }

    public void BackHomeButton() => BattleMain.Outcome.BackHome();

    /// <summary>Opens it, or closes it again.</summary>
    public void HelpButton() => help.Active = !help.Active;
}
