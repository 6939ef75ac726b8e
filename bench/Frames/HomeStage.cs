using Lanterns.App;
using Lanterns.Logic;
using Lanterns.Platform;
using Lanterns.Server;

namespace Lanterns.Bench;

/// <summary>A new player's home screen with its real pictures and letters, after everything has flown in.</summary>
internal sealed class HomeStage : BakedStage
{
    private const int SecondsUntilQuiet = 12;

    private readonly GameServer server;

    public HomeStage()
        : base(hasAll: false)
    {
        server = GameServer.Start(new() { Data = Path.Combine(Own, "server"), Content = Baked });
        new Node("ProjectSetting", Game.World.SceneRoot).Add<KZ_ProjectSetting>();
        KZ_GlobalData data = new Node("GlobalData", Game.World.SceneRoot).Add<KZ_GlobalData>();
        Game.Layouts.Make("Start/Tables", new("Tables", Game.World.Root));
        (data.serverPath, data.patchPath) = (server.Url + "/kzserver", server.Url + "/resources");
        data.eventDataPath = server.Url + "/kzevent";
        var account = new Ask<KZ_ClientNewPlayer>(static request => request.Execute("Ann", 1, "")) { IsQuiet = true };
        data.StartTask(account.Run());
        Run(1);

        (data.noticeFlag, data.nextScene) = (true, KZ_NextScene.BACK_HOME);
        Game.World.LoadScene(Scenes.Home);
        Run(SecondsUntilQuiet);
    }

    public override void Dispose()
    {
        server.Dispose();
        base.Dispose();
    }

    private void Run(int seconds)
    {
        for (int i = 0; i < seconds * 45; i++)
        {
            Game.Web.WaitForAnswers(static () => 0);
            Game.Step(1 / 45f);
            Game.Stage.Draw();
        }
    }
}
