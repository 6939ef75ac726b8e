using Lanterns.Desktop;
using Lanterns.Platform;

namespace Lanterns.Ordeal;

/// <summary>A player's device, and a record of what was paid for on it.</summary>
internal sealed class Device(string folder)
{
    private readonly HashSet<string> paid = [];
    private readonly List<string> faults = [];
    private int first = -1, stones, open;

    public string Folder => folder;

    /// <summary>How many games were killed while they wrote a file.</summary>
    public int HalfWritten { get; private set; }

    /// <summary>Records what a game prints until it ends, and which receipts it leaves unconfirmed.</summary>
    /// <param name="isHome">called when the game has reached home</param>
    public void Listen(Victim game, Action? isHome = null)
    {
        while (game.Read() is { } line)
        {
            string words = line[(line.IndexOf(' ') + 1)..];
            switch (line[..^words.Length])
            {
                case Buyer.Has:
                    stones = int.Parse(words);
                    first = first < 0 ? stones : first;
                    isHome?.Invoke();
                    break;
                case Buyer.Paid:
                    paid.Add(words);
                    break;
                case Buyer.Open:
                    open = int.Parse(words);
                    break;
                case Buyer.Fault:
                    faults.Add(words);
                    break;
            }
        }
        paid.UnionWith(Buyer.Pending(folder));
        HalfWritten += Directory.EnumerateFiles(folder, "*.new").Any() ? 1 : 0;
    }

    public bool IsRight()
    {
        Dictionary<string, int> packs = Json.Parse(new Folder(Path.Combine(Start.RootFolder(), "baked", "data")).Read("KZ_ShopDefine.json"))
            ["ShopGoods"].Objects.ToDictionary(static pack => pack["id"].Word, static pack => pack["count"].Int);
        int bought = paid.Sum(receipt => packs[Json.Parse(receipt)["Payload"]["productId"].Word]);
        Console.WriteLine($"{first} stones and {paid.Count} packs with {bought} make {stones}, {open} still on their way");
        foreach (string fault in faults.Distinct().Take(3))
        {
            Console.WriteLine(fault);
        }
        return first + bought == stones && open == 0 && faults.Count == 0;
    }
}
