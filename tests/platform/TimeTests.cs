/*
 * Checks how game time reaches clips, tweens, tasks and particles. Each test builds its own
 * TestGame, hangs objects below its root, moves the game on with Step and compares what has
 * happened by then. One step is worth 0.1 seconds, and the expected numbers rest on that.
 */
using System.Collections;
using Lanterns.Platform;

namespace Lanterns.Tests.Platform;

public class TimeTests
{
    [Fact]
    public void Everything_below_an_object_runs_at_its_speed_except_real_time()
    {
        using var test = new TestGame();
        test.Write("layouts/Test.xml", """
            <layout><node name="Lid"><ClipPlayer start="Open">
              <clip name="Open" seconds="10"><move keys="0 0,0; 10 0,10" ease="even" /><trigger keys="0 go; 5 half; 10 end" /></clip>
            </ClipPlayer></node></layout>
            """);
        Node fast = new("Fast", test.Root) { Speed = 5 }, lid = test.Game.Layouts.Make("Test", fast)!.Find("Lid")!;
        var coin = new Node("Coin", fast) { Speed = 0.5f };
        var heard = new List<string>();
        lid.Get<IClips>()!.Triggered = heard.Add;
        test.Game.Tweens.Move(coin, new(10, 0, 0), 10).With(Ease.Even);
        Waiter waiter = fast.Add<Waiter>();
        GameTask own = waiter.StartTask(Wait(5f)), real = waiter.StartTask(Wait(new RealSeconds(1.5f)));

        // Ten steps are 1 real second. At speed 5 the lid has played 5 seconds of its clip and the
        // coin, at 5 × 0.5, has run for 2.5. The wait of 5 seconds is over, that of 1.5 real
        // seconds isn't.
        test.Step(10);
        Assert.Equal((5, 2.5f, true, false), (MathF.Round(lid.Y, 3), MathF.Round(coin.X, 3), own.IsDone, real.IsDone));
        Assert.Equal(["go", "half"], heard);
        fast.Speed = 0;
        test.Step(5);
        Assert.Equal((5, true), (MathF.Round(lid.Y, 3), real.IsDone));
        // One step is now worth 0.1 × 50 = 5 seconds, just enough to take the clip from 5 to the
        // trigger at 10.
        fast.Speed = 50;
        test.Step();
        Assert.Equal(["go", "half", "end"], heard);

        static IEnumerator Wait(object time)
        {
            yield return time;
        }
    }

    [Fact]
    public void Sparks_tell_when_the_last_is_gone_and_can_begin_anew()
    {
        using var test = new TestGame();
        int ends = 0;
        // Sparks must leave the game's own random numbers alone, so this state is compared again
        // at the end.
        ulong rules = test.Game.Random.State;
        Particles sparks = new()
        {
            Sprite = new(new Texture("Spark", 8, 8)),
            Rate = 10,
            Duration = 0.5f,
            Loops = true,
            Life = new(0.3f),
            Ended = () => ends++,
        };
        new Node("Sparks", test.Root).Add(sparks);
        test.Step(20);
        sparks.Stop();
        Assert.Equal((true, 0), (sparks.IsAlive, ends));
        // Half a second outlasts the 0.3 seconds a spark lives, so none is left.
        test.Step(5);
        Assert.Equal((false, 1), (sparks.IsAlive, ends));
        sparks.Play();
        test.Step(2);
        Assert.True(sparks.IsAlive);
        sparks.Stop();
        test.Step(10);
        Assert.Equal(2, ends);
        Assert.Equal(rules, test.Game.Random.State);
    }

    private sealed class Waiter : Component;
}
