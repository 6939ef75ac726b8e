using System.Numerics;
using Lanterns.Desktop;
using Lanterns.Desktop.Letters;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>
/// The busiest moment of a fight, in 1,600 quads: 16 figures, 420 more pictures, 250 sparks, and 30 flying numbers that
/// count up, with a new one in each frame.
/// </summary>
internal sealed class MeleeStage : IStage
{
    private readonly string folder = Directory.CreateTempSubdirectory("lanterns-bench").FullName;
    private readonly SystemFonts fonts = new();

    public MeleeStage()
    {
        string baked = Path.Combine(Start.RootFolder(), "baked");
        Game = new(new(new(new(folder), new(Path.Combine(baked, "data")), new(Path.Combine(baked, "builtin")))) { Fonts = fonts });
        Node root = Game.World.SceneRoot;
        new Node("Camera", root).Add<Camera>();
        string[] figures = ["0003", "0007", "0011", "0022"];
        for (int i = 0; i < 16; i++)
        {
            new Node("Fighter", root) { Position = new(i % 4 * 250 - 400, i / 4 * 150, i) }.Add(new FigureView
            {
                Figure = Game.Assets.Figure($"BattleChar/BattleChar{figures[i % 4]}Prefab"),
                Repeats = true,
                Start = "Attack1",
            });
        }
        var dot = new Picture(new Texture("Dot", 16, 16));
        for (int i = 0; i < 420; i++)
        {
            new Node("Picture", root) { Position = new(i % 40 * 25 - 500, i / 40 * 30 - 900, 20) }.Add(new Sprite { Picture = dot });
        }
        for (int i = 0; i < 10; i++)
        {
            new Node("Sparks", root) { X = i * 90 - 400 }.Add(new Particles { Sprite = dot, Rate = 25, Loops = true });
        }
        root.Add<Numbers>();
        for (int i = 0; i < 60; i++)
        {
            Game.Step(1 / 60f);
        }
    }

    public Game Game { get; }

    public void Dispose()
    {
        Game.Dispose();
        fonts.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    private sealed class Numbers : Component
    {
        private Pool pool = null!;
        private int count;

        protected override void OnCreated()
        {
            var number = new Node("Number") { Z = -5 };
            number.Add(new Text { Size = 50, Bold = true, Outline = 5, Shadow = new(3, -5) });
            number.Add<Flying>();
            pool = new(number, Node);
        }

        protected override void OnFrame()
        {
            Node number = pool.Take();
            number.X = ++count * 37 % 800 - 400;
            number.Get<Flying>()!.Damage = count * 7919 % 100000;
        }
    }

    private sealed class Flying : Component
    {
        private int frames;

        public int Damage { get; set; }

        protected override void OnEnabled() => frames = 0;

        protected override void OnFrame()
        {
            float done = ++frames / 30f;
            Get<Text>()!.Write($"{Damage * done:#,0}");
            Node.Scale = new(1.5f - done * 0.5f);
            Node.Y = 300 * done;
            Node.Active = frames < 30;
        }
    }
}
