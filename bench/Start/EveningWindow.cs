using System.Diagnostics;
using Lanterns.App;
using Lanterns.Desktop;

namespace Lanterns.Bench;

/// <summary>The game's own window, which goes from screen to screen as quickly as a person would.</summary>
internal sealed class EveningWindow(Start start) : GameWindow(start, (540, 960))
{
    public const string Opening = "opening-", Memory = "memory";

    /// <summary>
    /// Seconds between two screens: in the first round, and in the second, which only matters for the memory.
    /// </summary>
    private const double Look = 0.8, Glance = 0.4;

    private static readonly HomeTarget[] screens =
    [
        HomeTarget.CharList, HomeTarget.Gacha, HomeTarget.Shop, HomeTarget.Quest, HomeTarget.CharUpgrade, HomeTarget.CharEvolve,
        HomeTarget.Friend, HomeTarget.Present, HomeTarget.Achievement, HomeTarget.Home,
    ];

    private long changedAt, lastFrame;
    private double longest;
    private int changes = -1;

    protected override void Update(Microsoft.Xna.Framework.GameTime time)
    {
        base.Update(time);
        long now = Stopwatch.GetTimestamp();
        longest = Math.Max(longest, Stopwatch.GetElapsedTime(lastFrame, now).TotalMilliseconds);
        lastFrame = now;
        if (Game.Stage.IsChanging)
        {
            return;
        }
        if (Game.World.Scene == KZ_MessageDialogClass.TitleScene)
        {
            Console.WriteLine(Evening.Title);
            Exit();
        }
        else if (changes < 0 && KZ_MainInfoClass.instance is { Node.IsActiveInTree: true })
        {
            Console.WriteLine(Evening.Home);
            (changes, changedAt) = (0, now);
        }
        else if (changes >= 0 && Stopwatch.GetElapsedTime(changedAt, now).TotalSeconds > (changes <= screens.Length ? Look : Glance))
        {
            Go(now);
        }
    }

    private void Go(long now)
    {
        // Only each screen's first time counts, when its files haven't been read yet.
        if (changes > 0 && changes <= screens.Length)
        {
            Console.WriteLine(FormattableString.Invariant($"{Opening}{screens[changes - 1]} {longest:0}"));
        }
        if (changes == 2 * screens.Length)
        {
            using Process me = Process.GetCurrentProcess();
            Console.WriteLine(FormattableString.Invariant($"{Memory} {me.WorkingSet64 >> 20}"));
            Exit();
            return;
        }
        KZ_MainButtonBarClass.To(screens[changes++ % screens.Length]);
        (longest, changedAt) = (0, now);
    }
}
