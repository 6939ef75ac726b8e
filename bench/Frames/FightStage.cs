using Lanterns.App;
using Lanterns.Desktop;
using Lanterns.Desktop.Letters;
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>A game with all pictures and tables that a fight needs, and without a server.</summary>
internal abstract class FightStage : IStage
{
    private readonly string folder = Directory.CreateTempSubdirectory("lanterns-bench").FullName;
    private readonly SystemFonts fonts = new();

    protected FightStage()
    {
        string root = Start.RootFolder(), baked = Path.Combine(root, "baked");
        Folder pictures = new(Path.Combine(baked, "builtin"), Path.Combine(baked, "bundles"), Path.Combine(root, "content"));
        Game = new(new(new(new(folder), new(Path.Combine(baked, "data")), pictures))
        {
            Fonts = fonts,
            Rooms = [typeof(KZ_BattleMainClass).Assembly, typeof(KZ_GlobalData).Assembly],
        });
        new Node("GlobalData", Game.World.Root).Add<KZ_GlobalData>();
        FightHall.Open(Game);
    }

    public Game Game { get; }

    public abstract void Begin();

    public void Dispose()
    {
        Game.Dispose();
        fonts.Dispose();
        Directory.Delete(folder, recursive: true);
    }
}
