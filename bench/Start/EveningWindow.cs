using System.Diagnostics;
using Lanterns.App;
using Lanterns.Desktop;

namespace Lanterns.Bench;

/// <summary>The game's own window, with somebody who goes from screen to screen at a person's pace.</summary>
internal sealed class EveningWindow(Start start) : GameWindow(start, (540, 960))
{
    public const string Opening = "opening", Memory = "memory";

    private const int Rounds = 15;
    private const double Look = 0.8;

    private static readonly HomeTarget[] screens =
    [
        HomeTarget.CharList, HomeTarget.Gacha, HomeTarget.Shop, HomeTarget.Quest, HomeTarget.CharUpgrade, HomeTarget.CharEvolve,
        HomeTarget.Friend, HomeTarget.Present, HomeTarget.Achievement, HomeTarget.Home,
    ];

    private readonly List<double> longest = [];
    private long changedAt, lastFrame;
    private int changes = -1;

    protected override void Update(Microsoft.Xna.Framework.GameTime time)
    {
        base.Update(time);
        long now = Stopwatch.GetTimestamp();
        if (Game.World.Scene == KZ_MessageDialogClass.TitleScene && !Game.Stage.IsChanging)
        {
            Console.WriteLine(Evening.Title);
            Exit();
        }
        else if (changes < 0)
        {
            if (KZ_MainInfoClass.instance is { Node.IsActiveInTree: true })
            {
                Console.WriteLine(Evening.Home);
                (changes, changedAt) = (0, now);
            }
        }
        else if (longest.Count > 0)
        {
            longest[^1] = Math.Max(longest[^1], Stopwatch.GetElapsedTime(lastFrame, now).TotalMilliseconds);
        }
        lastFrame = now;
        if (changes >= 0 && Stopwatch.GetElapsedTime(changedAt, now).TotalSeconds > Look)
        {
            Go(now);
        }
    }

    private void Go(long now)
    {
        if (changes == Rounds * screens.Length)
        {
            using Process me = Process.GetCurrentProcess();
            // Each screen's first time counts: it has never been read yet.
            Console.WriteLine(FormattableString.Invariant($"{Opening} {longest.Max():0}"));
            Console.WriteLine(FormattableString.Invariant($"{Memory} {me.WorkingSet64 >> 20}"));
            Exit();
            return;
        }
        KZ_MainButtonBarClass.To(screens[changes++ % screens.Length]);
        longest.Add(0);
        changedAt = now;
    }
}
