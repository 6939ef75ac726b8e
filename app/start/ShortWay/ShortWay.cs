namespace Lanterns.App;

/// <summary>
/// Enters the game without title, download and greetings, to look at one screen or one battle. The server has to have the
/// account already.
/// </summary>
public sealed partial class ShortWay : Component
{
    private Passage? passage;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The next quest of the story; its first one when all are won.</summary>
    private static int NextQuest => KZ_QuestInfoTable.Instance.questMap.Keys.OrderBy(Data.CheckQuestClear).FirstOrDefault();

    /// <summary>Whether some feature has a screen of this name.</summary>
    public static bool Reaches(HomeTarget screen) => new Features().Has(screen);

    /// <summary>The sample account that shows this screen best.</summary>
    public static string AccountFor(HomeTarget screen) => new Features().AccountFor(screen);

    /// <summary>Starts the game that has just been made.</summary>
    public static void Take(Passage passage)
    {
        Game game = Game.Current;
        game.Layouts.Make("Start/ShortWay", game.World.SceneRoot)!.Find<ShortWay>("ShortWay")!.passage = passage;
    }

    protected override void OnStart()
    {
        if (passage != null)
        {
            StartTask(Go(passage));
        }
    }

    private IEnumerator Go(Passage passage)
    {
        yield return new Func<bool>(static () => Data.started && KZ_StringTable.Instance.loaded && KZ_QuestInfoTable.Instance.loaded);
        if (Data.playerData.UID != passage.Uid)
        {
            (Data.playerData.UID, Data.playerData.checksum) = (passage.Uid, passage.Checksum);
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
        if (passage.Quest != 0)
        {
            yield return EnterQuest(passage);
        }
        else
        {
            yield return new Ask<KZ_ClientGetAllEventInfo>(static request => request.Execute(0)) { IsStep = true }.Run();
            Data.SelectQuest = NextQuest;
            if (Game.Own<Features>().FindScreen(passage.Screen)?.Prepare is { } prepare)
            {
                yield return prepare();
            }
            Game.Own<HomeDoor>().LeadsTo = passage.Screen;
            if (passage.EnemyShip != 0)
            {
                new Node("EnemyAhead", Game.World.Root).Add<EnemyAhead>().Enemy = passage.EnemyShip;
            }
            Data.nextScene = KZ_NextScene.ENTER_GAME;
            Game.World.LoadScene(Scenes.Home);
        }
    }
}
