using System.Collections;
using Lanterns.Platform;

namespace Lanterns.Tests.Platform;

public class TaskTests
{
    private readonly List<string> told = [];

    [Fact]
    public void A_task_waits_for_frames_seconds_tests_and_other_tasks()
    {
        using var test = new TestGame();
        Worker worker = test.Root.Add<Worker>();
        bool open = false;
        GameTask inner = worker.StartTask(Inner());
        GameTask outer = worker.StartTask(Outer());
        Assert.Equal("outer 0", string.Join(", ", told));
        test.Step(2);
        Assert.Equal("outer 0, outer 1", string.Join(", ", told));
        test.Step(2);
        Assert.Equal("outer 0, outer 1, inner 4, outer 4", string.Join(", ", told));
        test.Step();
        open = true;
        test.Step();
        Assert.Equal("outer 6", told[^1]);
        Assert.True(outer.IsDone && inner.IsDone);

        IEnumerator Inner()
        {
            yield return 0.4f;
            Tell("inner");
        }

        IEnumerator Outer()
        {
            Tell("outer");
            yield return null;
            Tell("outer");
            yield return inner;
            Tell("outer");
            yield return new Func<bool>(() => open);
            Tell("outer");
        }
    }

    [Fact]
    public void A_task_ends_by_name_with_its_object_or_by_its_own_fault()
    {
        using var test = new TestGame();
        Worker worker = new Node("Worker", test.Root).Add<Worker>();
        worker.StartTask(worker.Blink());
        worker.StopTask("Blink");
        GameTask lost = worker.StartTask(worker.Blink());
        using Hold held = test.Game.Input.Lock(lost);
        Assert.False(test.Game.Input.IsOpen);
        worker.Node.Active = false;
        Assert.True(lost.IsDone && test.Game.Input.IsOpen);
        Assert.Equal(2, worker.Tidied);

        worker.Node.Active = true;
        worker.StartTask(worker.LeaveBadly());
        worker.StopTasks();
        Assert.Equal(3, worker.Tidied);
        worker.StartTask(worker.Fail());
        worker.StartTask(worker.WaitForNonsense());
        test.Step();
        Assert.Contains(test.Game.Log.Lines, line => line.Contains("Worker.Fail", StringComparison.Ordinal));
        Assert.Contains(test.Game.Log.Lines, line => line.Contains("Worker.WaitForNonsense", StringComparison.Ordinal));
        Assert.Equal(0, test.Game.Tasks.Count);
    }

    [Fact]
    public void A_temporary_switch_ends_with_its_owner()
    {
        using var test = new TestGame();
        Worker first = new Node("First", test.Root).Add<Worker>(), second = new Node("Second", test.Root).Add<Worker>();
        GameTask blink = second.StartTask(second.Blink());
        test.Game.Tweens.Pause(first);
        test.Game.Tweens.Pause(blink);
        test.Game.Clock.Run(first.Node, 3);
        Hold still = test.Game.Clock.Run(second, 0);
        test.Step();
        Assert.Equal((0, true), (test.Game.Clock.Time, test.Game.Tweens.IsPaused));

        still.Dispose();
        second.StopTasks();
        test.Step();
        Assert.Equal((0.3, true), (Math.Round(test.Game.Clock.Time, 3), test.Game.Tweens.IsPaused));
        first.Node.Active = false;
        test.Step();
        first.Node.Active = true;
        Assert.Equal((0.4, false), (Math.Round(test.Game.Clock.Time, 3), test.Game.Tweens.IsPaused));
    }

    private void Tell(string who) => told.Add($"{who} {Game.Current.Clock.Frame}");

    private sealed class Worker : Component
    {
        public int Tidied { get; private set; }

        public IEnumerator Blink()
        {
            try
            {
                while (true)
                {
                    yield return null;
                }
            }
            finally
            {
                Tidied++;
            }
        }

        /// <summary>The outer "finally" runs although the inner one fails.</summary>
        public IEnumerator LeaveBadly()
        {
            try
            {
                yield return Inner();
            }
            finally
            {
                Tidied++;
            }

            static IEnumerator Inner()
            {
                try
                {
                    yield return null;
                }
                finally
                {
                    throw new InvalidOperationException("broken");
                }
            }
        }

        public IEnumerator Fail()
        {
            yield return null;
            throw new InvalidOperationException("broken");
        }

        public IEnumerator WaitForNonsense()
        {
            yield return () => int.Parse("nonsense") > 0;
        }
    }
}
