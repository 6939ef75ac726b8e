using System.Diagnostics;
using Lanterns.App;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>
/// Checking that 20,000 downloaded files are unchanged, as at each login, compared to listing them with their sizes.
/// </summary>
internal sealed class PatchCheckBench : IBench
{
    public string Name => "patch-check";

    public string Aim => "at most 2 times listing them with their sizes";

    public double Measure()
    {
        using var files = new ManyFiles(20000, "saved");
        new Folder(Path.Combine(files.Root, "saved")).Write("KZ_PatchTCAndroidLocal.json", files.List);
        double check = double.MaxValue, list = double.MaxValue;
        for (int i = 0; i < 7; i++)
        {
            using Game game = files.Start();
            _ = KZ_PatchListClass.Instance;
            long start = Stopwatch.GetTimestamp();
            if (!JX_PatchCheckClass.PatchExist(all: true))
            {
                throw new InvalidDataException("Files are missing.");
            }
            check = Math.Min(check, Stopwatch.GetElapsedTime(start).TotalSeconds);

            start = Stopwatch.GetTimestamp();
            _ = new DirectoryInfo(Path.Combine(files.Root, "saved")).EnumerateFiles("*", SearchOption.AllDirectories).Sum(static file => file.Length);
            list = Math.Min(list, Stopwatch.GetElapsedTime(start).TotalSeconds);
        }
        return check / list;
    }
}
