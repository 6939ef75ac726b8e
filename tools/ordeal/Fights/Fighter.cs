using Lanterns.App;
using Lanterns.Desktop;
using Lanterns.Logic;
using Lanterns.Platform;
using Lanterns.Server;

namespace Lanterns.Ordeal;

/// <summary>A device whose player has a strong crew, and lets it fight by itself.</summary>
internal sealed class Fighter : IDisposable
{
    /// <summary>Seconds after which nobody believes in an end.</summary>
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

    /// <summary>Whoever draws also makes letters and looks through the tree. It takes longer.</summary>
    public bool Draws { get; init; }

    /// <summary>Errors that nobody expected.</summary>
    public List<string> Faults { get; } = [];

    public static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The quests of the story, but for those that a crew sails only once: ours has them behind it.</summary>
    public static int[] Story => [.. KZ_QuestInfoTable.Instance.questMap.Values.Where(static quest => !quest.Once).Select(static quest => quest.ID).Order()];

    public string Scene => Tour.Game.World.Scene;

    /// <summary>An answer was lost, and the player is asked what to do.</summary>
    public static bool IsOffLine => KZ_ConnectingMsgClass.instance?.Node.Find("FailLayer")!.Active == true;

    /// <summary>The fight as it can be taken up again; empty when there is none.</summary>
    public string Saved => Tour.Game.Folders.Saved.Has(BattleField.SNAPSHOT_FILENAME)
        ? KZ_Protect.Decrypt(
            Tour.Game.Folders.Saved.ReadText(BattleField.SNAPSHOT_FILENAME)!, Settings.Current.SnapshotKey, Settings.Current.SnapshotVector)
        : "";

    public bool Has(string file) => Tour.Game.Folders.Saved.Has(file);

    /// <summary>From home into a quest, as far as the loading scene.</summary>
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
    /// <param name="until">leaves it before</param>
    /// <returns>whether it came to its end</returns>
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
            // Nobody here buys a defeat back.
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

    /// <summary>The device dies, and the player comes back.</summary>
    /// <returns>whether a fight goes on; otherwise home is open</returns>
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

    /// <summary>Home has opened, and whatever it has to say is closed.</summary>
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
            // After midnight this is the way on.
            dialog.CloseButtonClick();
        }
    }

    /// <summary>Closes whatever the ship's log tells, and makes no friends.</summary>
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
