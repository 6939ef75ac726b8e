namespace Lanterns.App;

/// <content>
/// What was learned goes to the server before it is done: the button that was pressed hands itself over, and is pressed once more
/// when the server has noted it.
/// </content>
public sealed partial class KZ_TutorialClass
{
    /// <summary>The lesson that is being reported, and what follows.</summary>
    private int Flag;
    private Action? CallBack;

    public static void EvolveEnd(Action? callback) => End(Evolve(), KZ_Define.TUTORIAL_EVOLVE, "tutorialphase29", callback);

    public static void UpgradeEnd(Action? callback) => End(Upgrade(), KZ_Define.TUTORIAL_UPGRADE, "19_SynthesizeEnded", callback);

    public static void GachaEnd(Action? callback) => End(Gacha(), KZ_Define.TUTORIAL_GACHA, "23_GachaTutorialEnd", callback);

    public static void HeartEnd(Action? callback = null) => End(IsHeart(), KZ_Define.TUTORIAL_HEART, "tutorialphase35", callback);

    public static void Heart2End(Action? callback) => End(
        Data.charDramaEnabled && IsPending(KZ_Define.TUTORIAL_HEART2), KZ_Define.TUTORIAL_HEART2, "tutorialphase37", callback);

    private static void End(bool isPending, int lesson, string name, Action? callback)
    {
        if (isPending && CreateUI() is { } guide)
        {
            KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, name);
            (guide.Flag, guide.CallBack, guide.Node.Active) = (lesson, callback, true);
            guide.ClientSendTutorialFlag();
        }
    }

    /// <summary>All has been said. The player comes aboard again, and all that the first hour could do without comes along.</summary>
    private static void Heart2EndCallback()
    {
        Data.firstDownloadPatch = true;
        Data.nextScene = KZ_NextScene.ENTER_GAME;
        Game.Current.World.LoadScene(Scenes.Loading);
    }

    private void ClientSendTutorialFlag() => StartTask(SendTutorialFlag(Flag, CallBack));

    private IEnumerator SendTutorialFlag(int flag, Action? callback)
    {
        var ask = new Ask<KZ_ClientSetTutorialFlag>(request => request.Execute(flag));
        yield return ask.Run();
        if (ask.Reply != null)
        {
            Data.AddClearQuest(flag);
        }
        // Day breaks whatever was answered: nobody is held by a lesson that can't be noted.
        CloseAllLayer();
        night?.BlowOut();
        // After the last words the player goes on even if nobody answers.
        if (ask.Reply != null || (!ask.IsAnswered && flag == KZ_Define.TUTORIAL_HEART2))
        {
            callback?.Invoke();
        }
    }
}
