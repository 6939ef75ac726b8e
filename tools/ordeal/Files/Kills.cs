using Lanterns.Logic;

namespace Lanterns.Ordeal;

/// <summary>
/// Starts a game that saves all the time, kills it at a random moment, and checks that its last finished save is still there,
/// complete.
/// </summary>
internal static class Kills
{
    public const string Saver = "save-for-ever";

    public static int Run(int count)
    {
        string root = Directory.CreateTempSubdirectory("lanterns-kills").FullName;
        var place = new Place(root);
        place.WriteSettings();
        KZ_GlobalData first = place.Start();
        Place.Fill(first);
        first.Save();
        int lost = 0, halfWritten = 0;
        for (int i = 0; i < count; i++)
        {
            int finished = KillOne(root);
            halfWritten += Directory.EnumerateFiles(place.Folders.Saved.Root, "*.new").Any() ? 1 : 0;
            KZ_GlobalData left = place.Start();
            if (!left.loaded || !left.baseLoaded || left.playerData.playerMoney < finished || left.charData.Count != 40)
            {
                lost++;
                Console.WriteLine($"kill {i}: {finished} was saved, {left.playerData.playerMoney} is left");
            }
            left.Game.Dispose();
        }
        Directory.Delete(root, recursive: true);
        Console.WriteLine($"{count} kills, {halfWritten} of them in the middle of a file, {lost} lost a save");
        return lost == 0 ? 0 : 1;
    }

    /// <summary>Runs in the process that gets killed. Each save has one more coin than the one before.</summary>
    public static int SaveForEver(string root)
    {
        Victim.DieWithTheOther();
        KZ_GlobalData data = new Place(root).Start();
        while (true)
        {
            data.playerData.playerMoney++;
            data.Game.Pause(true);
            Console.WriteLine(data.playerData.playerMoney);
        }
    }

    /// <summary>The last save that the victim reported.</summary>
    private static int KillOne(string root)
    {
        using var victim = new Victim(Saver, root);
        int finished = int.Parse(victim.Read()!);
        victim.KillWithin(20);
        while (victim.Read() is { } line)
        {
            // The last line may have been cut off.
            finished = int.TryParse(line, out int money) && money == finished + 1 ? money : finished;
        }
        return finished;
    }
}
