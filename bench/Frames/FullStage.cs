using System.Numerics;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>A busy scene: 6,000 objects with 3,000 sprites and 100 texts, some of which move in every frame.</summary>
internal sealed class FullStage : IStage
{
    private readonly string folder = Directory.CreateTempSubdirectory("lanterns-bench").FullName;

    public FullStage()
    {
        Game = new(new(Folders.Below(folder)) { Fonts = new SquareLetters() });
        Node root = Game.World.SceneRoot;
        new Node("Camera", root).Add<Camera>();
        Texture[] sheets = [new("One", 2048, 2048), new("Two", 2048, 2048)];
        for (int i = 0; i < 3000; i++)
        {
            var holder = new Node("Holder", root) { Position = new(i % 50 * 20 - 500, i / 50 * 25 - 750, -i / 1000) };
            Sprite sprite = new Node("Sprite", holder).Add<Sprite>();
            sprite.Picture = new(sheets[i / 500 % 2]);
            sprite.Size = new(18, 22);
            if (i % 20 == 0)
            {
                holder.Add<Swaying>();
            }
        }
        for (int i = 0; i < 100; i++)
        {
            Text text = new Node("Text", root) { Position = new(0, i * 15 - 740, -5) }.Add<Text>();
            text.Words = $"Lantern number {i:000} is lit";
        }
    }

    public Game Game { get; }

    public void Dispose()
    {
        Game.Dispose();
        Directory.Delete(folder, recursive: true);
    }

    private sealed class Swaying : Component
    {
        protected override void OnFrame() => Node.Angles = new(0, 0, MathF.Sin((float)Game.Clock.Time) * 10);
    }

    private sealed class SquareLetters : IFonts
    {
        private readonly Glyph glyph = new(new("Letters", 1024, 1024), new(0, 0, 0.02f, 0.02f), new(0, -20), new(14, 20), 14);

        public Glyph Letter(int codePoint, float pixels, LetterStyle style) => glyph;
    }
}
