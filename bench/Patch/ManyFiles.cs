using Lanterns.App;
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>Small bundles in several folders, with the server's list of them.</summary>
internal sealed class ManyFiles : IDisposable
{
    private const int Folders = 20, Size = 2000;

    private readonly string root = Directory.CreateTempSubdirectory("lanterns-bench").FullName;

    /// <param name="where">the folder to write them to, such as "saved" or "content/bundles"</param>
    public ManyFiles(int count, string where)
    {
        var folder = new Folder(Path.Combine(root, where));
        var table = new PatchTable();
        for (int i = 0; i < count; i++)
        {
            var bytes = new byte[Size];
            BitConverter.TryWriteBytes(bytes, i);
            string name = $"Folder{i % Folders}", file = $"Picture_{i:D5}";
            folder.Write($"{name}/{file}{Bundle.Extension}", bytes, isPrecious: false);
            table.Of(name).Add(file, KZ_Define.CalculateMD5(bytes));
        }
        List = table.Write();
        folder.Write("KZ_PatchTCAndroid.json", List);
        folder.Write("KZ_PatchTCAndroidVer.txt", "1");
    }

    public string List { get; }

    public string Root => root;

    public Game Start()
    {
        var game = new Game(new(Platform.Folders.Below(root)));
        new Node("GlobalData", game.World.SceneRoot).Add<KZ_GlobalData>();
        return game;
    }

    public void Dispose() => Directory.Delete(root, recursive: true);
}
