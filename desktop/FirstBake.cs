using System.Diagnostics;

namespace Lanterns.Desktop;

/// <summary>Bakes the content when the project was built but never baked, so that a plain "dotnet run" shows a whole game.</summary>
internal static class FirstBake
{
    /// <param name="root">the project's folder; elsewhere the program comes with baked content</param>
    public static void RunIfNeeded(string root)
    {
        if (!File.Exists(Path.Combine(root, "Lanterns.slnx")))
        {
            return;
        }
        using FileStream? turn = WaitForTurn(Path.Combine(root, "out"));
        // Baking writes this file last. Without it, somebody stopped the first bake half-way.
        if (File.Exists(Path.Combine(root, "baked", "bundles", "KZ_PatchENAndroidVer.txt")))
        {
            return;
        }
        Console.Error.WriteLine("Baking the content. All of it takes some minutes, once ...");
        using Process oven = Process.Start(new ProcessStartInfo(
            "dotnet", ["run", "--project", Path.Combine(root, "tools", "content"), "-c", "Release", "--", "--root", root])
        {
            RedirectStandardOutput = true,
        })!;
        // The game's own output may be read by a program. If the tool doesn't build, this says why.
        Console.Error.Write(oven.StandardOutput.ReadToEnd());
        oven.WaitForExit();
    }

    /// <summary>
    /// Several programs may start at once, as in tests: the others wait until the first has baked. Null if this one
    /// can't write here, and has to do with what there is.
    /// </summary>
    private static FileStream? WaitForTurn(string folder)
    {
        const int ReadOnlyDisk = 30;
        while (true)
        {
            try
            {
                Directory.CreateDirectory(folder);
                return new(Path.Combine(folder, ".baking"), FileMode.OpenOrCreate, FileAccess.ReadWrite, FileShare.None);
            }
            catch (Exception error) when (error is UnauthorizedAccessException or IOException { HResult: ReadOnlyDisk })
            {
                return null;
            }
            catch (IOException)
            {
                Thread.Sleep(20);
            }
        }
    }
}
