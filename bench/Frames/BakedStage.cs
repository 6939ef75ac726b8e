using Lanterns.App;
using Lanterns.Desktop;
using Lanterns.Desktop.Letters;
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>A game with its real pictures, tables and letters, which deletes its files at the end.</summary>
internal abstract class BakedStage : IStage
{
    private readonly SystemFonts fonts = new();

    /// <param name="hasAll">whether to include the files that players download</param>
    protected BakedStage(bool hasAll = true)
    {
        string root = Start.RootFolder(), content = Path.Combine(root, "content");
        Baked = Path.Combine(root, "baked");
        Folder pictures = new(Path.Combine(Baked, "builtin"), hasAll ? [Path.Combine(Baked, "bundles"), content] : [content]);
        Game = new(new(new(new(Own), new(Path.Combine(Baked, "data")), pictures))
        {
            Fonts = fonts,
            ComponentAssemblies = [typeof(KZ_HomeMainClass).Assembly, typeof(KZ_GlobalData).Assembly],
        });
    }

    public Game Game { get; }

    protected string Baked { get; }

    /// <summary>A temporary folder for its files.</summary>
    protected string Own { get; } = Directory.CreateTempSubdirectory("lanterns-bench").FullName;

    public virtual void Dispose()
    {
        Game.Dispose();
        fonts.Dispose();
        Directory.Delete(Own, recursive: true);
    }
}
