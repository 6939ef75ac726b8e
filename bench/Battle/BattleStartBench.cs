using System.Diagnostics;
using Lanterns.Desktop.Drawing;
using Lanterns.Platform;

namespace Lanterns.Bench;

/// <summary>
/// The work from the server's reply until the first fighters appear, including the unpacking of pictures, compared to
/// only reading and unpacking the same files.
/// </summary>
internal sealed class BattleStartBench : IBench
{
    /// <summary>Only the last rounds count, when the runtime has optimized the code.</summary>
    private const int Rounds = 15, Counted = 7;

    public string Name => "battle-start";

    public string Aim => "at most 2";

    public double Measure()
    {
        double[] ratios = new double[Counted];
        for (int round = 0; round < Rounds; round++)
        {
            using var stage = new BattleStage();
            Game game = stage.Game;
            // The kit is already loaded when a real battle starts.
            game.Assets.Sprites(Layouts.Kit);
            var read = new List<Texture>();
            game.Assets.TextureRead = read.Add;

            long start = Stopwatch.GetTimestamp();
            stage.Open();
            read.ForEach(Unpack);
            double whole = Stopwatch.GetElapsedTime(start).TotalMicroseconds;

            string[] files = [.. read.Select(texture => game.Folders.BuiltIn.PathOf(texture.Name + Bundle.Extension)!)];
            start = Stopwatch.GetTimestamp();
            foreach (string file in files)
            {
                using Bundle bundle = Bundle.Open(file);
                foreach (string name in bundle.Names)
                {
                    bundle.Read(name);
                }
            }
            read.ForEach(Unpack);
            ratios[round % Counted] = whole / Stopwatch.GetElapsedTime(start).TotalMicroseconds;
        }
        Array.Sort(ratios);
        return ratios[Counted / 2];
    }

    private static void Unpack(Texture texture) =>
        Png.Unpack(texture.Png!, texture.PixelWidth, texture.PixelHeight).Dispose();
}
