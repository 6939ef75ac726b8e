using Lanterns.App;
using Lanterns.Desktop;
using Lanterns.Desktop.Letters;
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>3,000 characters in a list that never stops scrolling, down and up again.</summary>
internal sealed class ListStage : IDisposable
{
    private readonly string folder = Directory.CreateTempSubdirectory("lanterns-bench").FullName;
    private readonly SystemFonts fonts = new();
    private readonly ListView list;

    public ListStage()
    {
        string root = Start.RootFolder();
        string baked = Path.Combine(root, "baked"), content = Path.Combine(root, "content");
        Folder pictures = new(Path.Combine(baked, "builtin"), Path.Combine(baked, "bundles"), content);
        Game = new(new(new(new(folder), new(Path.Combine(baked, "data")), pictures))
        {
            Fonts = fonts,
            Rooms = [typeof(KZ_CharacterBoxButtonClass).Assembly, typeof(KZ_GlobalData).Assembly],
        });
        new Node("Camera", Game.World.SceneRoot).Add<Camera>();
        Node page = Game.Layouts.Make("Workbench/Crew", Game.World.SceneRoot)!;
        Game.Step(0.1f);
        int[] known = [.. KZ_CharacterTable.Instance.characterTable.Keys.Where(KZ_LevelTable.Instance.levelTable.ContainsKey)];
        KZ_CharData[] crew = [.. Enumerable.Range(1, 3000).Select(uid => new KZ_CharData
        {
            UID = uid,
            ID = known[uid * 7 % known.Length],
            level = 1 + uid * 13 % 60,
        })];
        list = page.Find<ListView>("List")!;
        list.Show(crew, (cell, character) =>
        {
            KZ_CharacterBoxButtonClass face = cell.Get<KZ_CharacterBoxButtonClass>()!;
            face.SetInfo(character, page, static _ => { });
            face.PartyNSelMarkEnable(character.UID % 50 == 0);
        });
        list.Node.Add<Scrolling>();
        // The first time round each picture is read and each word is written.
        for (int i = 0; i < 2 * Scrolling.Frames; i++)
        {
            Step();
        }
    }

    public Game Game { get; }

    public void Step()
    {
        Game.Step(1 / 60f);
        Game.Stage.Draw();
    }

    public void Dispose()
    {
        Game.Dispose();
        fonts.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    /// <summary>Half a row a frame: as fast as anybody can throw it.</summary>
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
