using Lanterns.App;
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>A scrolling list of 3,000 characters, whose pictures are already loaded.</summary>
internal sealed class ListStage : BakedStage
{
    public ListStage()
    {
        new Node("Camera", Game.World.SceneRoot).Add<Camera>();
        KZ_GlobalData data = new Node("GlobalData", Game.World.SceneRoot).Add<KZ_GlobalData>();
        Game.Layouts.Make("Start/Tables", new("Tables", Game.World.Root));
        Game.Step(0.1f);
        int[] known = [.. KZ_CharacterTable.Instance.characterTable.Keys.Where(KZ_LevelTable.Instance.levelTable.ContainsKey)];
        data.charData = [.. Enumerable.Range(1, 3000).Select(uid => new KZ_CharData
        {
            UID = uid,
            ID = known[uid * 7 % known.Length],
            level = 1 + uid * 13 % 60,
        })];
        data.partyData[0].charUID = [50, 500, 1000, 1500, 2000, 0, 0, 0, 0];
        Open().Add<Scrolling>();
        // During the first round, pictures are read and texts are laid out.
        for (int i = 0; i < 2 * Scrolling.Frames; i++)
        {
            Step();
        }
    }

    /// <summary>Makes the list and shows it, without flying in.</summary>
    public static Node Open()
    {
        KZ_CharacterListMainClass screen = KZ_CharacterListMainClass.CreateUI()!;
        screen.Show();
        screen.StopTasks();
        screen.Node.X = 0;
        return screen.Node.GetAll<ListView>().First().Node;
    }

    public void Step()
    {
        Game.Step(1 / 60f);
        Game.Stage.Draw();
    }

    /// <summary>Scrolls down and up again by half a row in each frame, which is as fast as a player can.</summary>
    private sealed class Scrolling : Component
    {
        public const int Frames = 1200;

        private int frame;

        protected override void OnFrame()
        {
            frame = (frame + 1) % (2 * Frames);
            Get<ScrollArea>()!.Value = (frame < Frames ? frame : 2 * Frames - frame) / (float)Frames;
        }
    }
}
