using Lanterns.App;
using Lanterns.Desktop;
using Lanterns.Logic;
using Lanterns.Platform;
using Lanterns.Server;

namespace Lanterns.Ordeal;

/// <summary>A device whose player has a strong crew, and lets it fight by itself.</summary>
internal sealed class Fighter : IDisposable
{
    /// <summary>A fight that takes longer than this many seconds is considered endless.</summary>
    private const int Longest = 1800;

    private const float EnoughStamina = 20;

    private readonly string folder = Directory.CreateTempSubdirectory("lanterns-fights").FullName;
    private readonly Start start;

    public Fighter()
    {
        start = new(Options.Read(["--tour", "fights", "--data", folder, "--language", "en", "--account", "champion"]));
        Crash.Report(start.Log, Faults.Add);
        Tour = new(clock => start.Game(new(1080, 1920), clock)) { Held = () => start.Server!.Held };
        ComeHome();
    }

    public Tour Tour { get; }

    public Mischief Mischief => start.Server!.Mischief;

    /// <summary>Also draws each frame, which includes laying out text. This is slower.</summary>
    public bool Draws { get; init; }

    /// <summary>Unexpected errors in the game's log.</summary>
    public List<string> Faults { get; } = [];

    public static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>
    /// The quests of the story, except those that can only be won once: the sample account has done them already.
    /// </summary>
    public static int[] Story => [.. KZ_QuestInfoTable.Instance.questMap.Values.Where(static quest => !quest.Once).Select(static quest => quest.ID).Order()];

    public string Scene => Tour.Game.World.Scene;

    /// <summary>An answer got lost, and the player is asked what to do.</summary>
    public static bool IsOffLine => KZ_ConnectingMsgClass.instance?.Node.Find("FailLayer")!.Active == true;

    /// <summary>The saved state from which the fight can be resumed; empty when there is none.</summary>
    public string Saved => Tour.Game.Folders.Saved.Has(BattleField.SNAPSHOT_FILENAME)
        ? KZ_Protect.Decrypt(
            Tour.Game.Folders.Saved.ReadText(BattleField.SNAPSHOT_FILENAME)!, Settings.Current.SnapshotKey, Settings.Current.SnapshotVector)
        : "";

    public bool Has(string file) => Tour.Game.Folders.Saved.Has(file);

    /// <summary>Starts a quest from home, up to the loading scene.</summary>
    public void Enter(int quest)
    {
        var entry = new QuickEntry(KZ_QuestInfoTable.Instance.questMap[quest]);
        GameTask task = Data.StartTask(GoIn(entry));
        Tour.Until(() => task.IsDone, () => $"{quest} gives no answer");
        if (!entry.IsIn)
        {
            throw new TourFault($"{quest} can't be entered: {entry.Refusal}");
        }
        QuestStart.Fight(quest);
        Tour.Until(() => Scene != Scenes.Home, () => "home stays open");
    }

    /// <summary>Lets the crew fight, until home is open again.</summary>
    /// <param name="until">stops before the end as soon as this is true</param>
    /// <returns>false if it was stopped</returns>
    public bool Fight(Func<bool>? until = null)
    {
        double end = Tour.Game.Clock.RealTime + Longest;
        while (Scene != Scenes.Home)
        {
            if (until?.Invoke() == true)
            {
                return false;
            }
            if (Tour.Game.Clock.RealTime > end)
            {
                throw new TourFault($"quest {KZ_QuestPrediction.Instance.ID} has no end");
            }
            if (Tour.Game.World.FindAny<KZ_BattleMainClass>() is { TakesOrders: true } battle)
            {
                battle.EnableAuto();
            }
            if (IsOffLine)
            {
                KZ_ConnectingMsgClass.instance!.TryAgainButtonClick();
            }
            // Never pay to go on after a defeat.
            KZ_ReviveDialogClass.instance?.CancelButtonClick();
            if (KZ_MessageDialogClass.instance is { } dialog && dialog.IsEnable())
            {
                Answer(dialog);
            }
            ReadLog();
            Tour.Frame();
            if (Draws)
            {
                Tour.Game.Stage.Draw();
            }
        }
        ComeHome();
        return true;
    }

    /// <summary>Kills the game and starts it again.</summary>
    /// <returns>true if the fight goes on, false if home has opened</returns>
    public bool StartAgain()
    {
        Tour.Run("kill\nscene KZ_TitleScene\nuntil StartButton");
        if (KZ_MessageDialogClass.instance?.IsEnable() == true)
        {
            KZ_MessageDialogClass.instance.OKButtonClick();
            return true;
        }
        Tour.Run("tap StartButton");
        ComeHome();
        return false;
    }

    /// <summary>Waits until home has opened.</summary>
    public void ComeHome()
    {
        Tour.Until(() => Scene == Scenes.Home && !Tour.Game.Stage.IsChanging, () => $"no way home from {Scene}");
        Tour.Wait(2);
    }

    public void Dispose()
    {
        Tour.Game.Dispose();
        start.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    private static void Answer(KZ_MessageDialogClass dialog)
    {
        if (dialog.Node.Find("OKButton")!.Active)
        {
            dialog.OKButtonClick();
        }
        else
        {
            // The message about a new day has only this button.
            dialog.CloseButtonClick();
        }
    }

    /// <summary>Closes the dialogs of the result screen without making friends, and goes home.</summary>
    private void ReadLog()
    {
        if (Tour.Game.World.FindAny<KZ_BattleResultClass>() is { } log)
        {
            KZ_PresentDialogClass.instance?.OKButtonClick();
            KZ_AchievementResultClass.instance?.CloseButton();
            FriendDialog.instance?.CancelButtonClick();
            if (log.Node.Find("CharSellLayer/Foot/HomeButton")!.Active)
            {
                log.BackHome();
            }
        }
    }

    private static IEnumerator<object?> GoIn(QuickEntry entry)
    {
        if (Data.playerData.stamina < EnoughStamina)
        {
            yield return new Ask<KZ_ClientRecoverStamina>(static request => request.Execute(1)).Run();
        }
        yield return entry.Run();
    }
}
