namespace Lanterns.App;

/// <summary>A closer look at a boss: who has fought it, and two ways to fight it. Helping another player costs half.</summary>
public sealed class KZ_RaidBossUIInfoClass : Window<KZ_RaidBossUIInfoClass>, IWindow
{
    private const int Quiet = 30, Loud = 90, IsFelled = 828, HasLeft = 825;

    [Child("Window/InfoLayer")] private readonly UIFadeInOut popIn = null!;
    [Child("Window/InfoLayer/Whale")] private readonly Whale whale = null!;
    [Child("Window/InfoLayer/Figures")] private readonly BossFigures figures = null!;
    [Child("Window/InfoLayer/Energy")] private readonly Node Energy = null!;
    [Child("Window/InfoLayer/Energy/Use30Button/ButtonGraphic/Text")] private readonly Text quiet = null!;
    [Child("Window/InfoLayer/Energy/Use90Button/ButtonGraphic/Text")] private readonly Text loud = null!;
    [Child("Window/InfoLayer/Over")] private readonly Text over = null!;
    [Child("Window/InfoLayer/List")] private readonly FighterList fighters = null!;

    private KZ_RaidBossInfo info = new();

    public static string Layout => "RaidBossInfoLayer";

    protected override bool KeepsBackKey => true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The energy is divided by this: helping another player costs half.</summary>
    private int Part => BossFigures.IsOwn(info) ? 1 : 2;

    /// <param name="index">in the server's list of bosses</param>
    public void Show(int index)
    {
        info = KZ_RaidBossInfoTable.Instance.bossList[index];
        Data.energyUse = Quiet;
        Node.Active = true;
        popIn.ScaleEffect(0.2f, false);
        whale.Show(Whale.SleepOf(info.bossHP, info.bossMaxHP));
        figures.Ended = () =>
        {
            info.timeLeft = 0;
            ShowWays();
        };
        figures.Show(info);
        (quiet.Words, loud.Words) = ($"{Quiet / Part}", $"{Loud / Part}");
        fighters.Show(info);
        ShowWays();
    }

    public void Use30Button() => Fight(Quiet);

    public void Use90Button() => Fight(Loud);

    public void CancelButton() => DestroyUI();

    private void ShowWays()
    {
        bool isThere = BossFigures.IsThere(info);
        (Energy.Active, over.Node.Active) = (isThere, !isThere);
        over.Words = ST.sys(info.bossHP <= 0 ? IsFelled : HasLeft);
    }

    private void Fight(int energy)
    {
        if (!BossFigures.IsThere(info))
        {
            KZ_MessageClass.ShowSys(info.bossHP <= 0 ? IsFelled : HasLeft);
        }
        else if (KZ_MessageDialog2Class.Stops())
        {
            DestroyUI();
        }
        else if (Data.playerData.energy < energy / Part)
        {
            DestroyUI();
            EnergyDialog.Show();
        }
        else
        {
            (Data.SelectQuest, Data.buyQuestID, Data.energyUse) = (info.questID, 0, energy);
            (Data.ownerUID, Data.raidUID) = (info.ownerUID, info.raidUID);
            StartTask(ClientGetQuestAssist());
        }
    }

    private static IEnumerator ClientGetQuestAssist()
    {
        var ask = new Ask<KZ_ClientGetQuestAssist>(static request => request.Execute())
        {
            Refused = static _ => KZ_Log.Error("KZ_ClientGetQuestAssist Fail"),
        };
        yield return ask.Run();
        if (ask.IsAnswered)
        {
            KZ_AssistsClass.FromParty = false;
            DestroyUI();
            KZ_MainButtonBarClass.ToAssist();
        }
    }
}
