namespace Lanterns.App;

/// <summary>
/// Enters the game without title, download and greetings, to look at one screen or one battle. The server has to have the
/// account already.
/// </summary>
public sealed partial class DirectStart : Component
{
    private StartPoint? start;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The next quest of the story; its first one when all are won.</summary>
    private static int NextQuest => KZ_QuestInfoTable.Instance.questMap.Keys.OrderBy(Data.CheckQuestClear).FirstOrDefault();

    /// <summary>Whether some feature has a screen of this name.</summary>
    public static bool Reaches(HomeTarget screen) => new Features().Has(screen);

    /// <summary>The sample account that shows this screen best.</summary>
    public static string AccountFor(HomeTarget screen) => new Features().AccountFor(screen);

    /// <summary>Starts the game that has just been made.</summary>
    public static void Begin(StartPoint start)
    {
        Game game = Game.Current;
        game.Layouts.Make("Start/ShortWay", game.World.SceneRoot)!.Find<DirectStart>("ShortWay")!.start = start;
    }

    protected override void OnStart()
    {
        if (start != null)
        {
            StartTask(Go(start));
        }
    }

    private IEnumerator Go(StartPoint start)
    {
        yield return new Func<bool>(static () => Data.started && KZ_StringTable.Instance.loaded && KZ_QuestInfoTable.Instance.loaded);
        if (Data.playerData.UID != start.Uid)
        {
            (Data.playerData.UID, Data.playerData.checksum) = (start.Uid, start.Checksum);
            Data.ChangeAccount();
        }
        var login = new Login(this);
        yield return login.Run();
        if (!login.IsOver)
        {
            yield break;
        }
        (Data.monthLoginCount, Data.welcomeBackDayCount, Data.eventLoginCount) =
            (Data.newMonthLoginCount, Data.welcomeBackDayCountNew, Data.eventLoginCountNew);
        Data.noticeFlag = true;
        if (start.Quest != 0)
        {
            yield return EnterQuest(start);
        }
        else
        {
            yield return KZ_MainButtonBarClass.AskForEvents().Run();
            Data.SelectQuest = NextQuest;
            if (Game.Own<Features>().FindClosingSwitch(start.Screen) is { } closed)
            {
                Game.Log.Error($"{start.Screen.Name} is closed for this account: {closed} is off. To open it, add " +
                    $"\"rooms\": [\"{closed}\"] to the account's file in content/samples.");
            }
            if (Game.Own<Features>().FindScreen(start.Screen)?.Prepare is { } prepare)
            {
                yield return prepare();
            }
            Game.Own<FirstScreen>().LeadsTo = start.Screen;
            if (start.EnemyShip != 0)
            {
                new Node("EnemyAhead", Game.World.Root).Add<EnemyAhead>().Enemy = start.EnemyShip;
            }
            Data.nextScene = KZ_NextScene.ENTER_GAME;
            Game.World.LoadScene(Scenes.Home);
        }
    }
}
