using System.Collections;

namespace Lanterns.Platform;

/// <summary>
/// Work that takes several frames, written as an iterator. <c>yield return null</c> waits for the next frame, a number
/// for that many seconds of its owner's time, <see cref="RealSeconds"/> for seconds of real time, another task,
/// iterator or tween for its end, a <see cref="Func{Boolean}"/> until it returns true.
/// </summary>
public sealed class GameTask
{
    /// <summary>
    /// Four frames of 0.1 seconds are 0.4 seconds, although their floating-point sum may be a little less.
    /// </summary>
    private const double Rounding = 1e-6;

    private readonly Stack<IEnumerator> steps = new();
    private readonly Game game;
    private readonly Type routine;
    private List<GameTask>? followers;
    private GameTask? awaited;
    private Func<bool>? condition;
    private double rest;
    private bool isReal;
    private int frame;
    private bool isStepping;

    internal GameTask(Game game, Component owner, IEnumerator routine)
    {
        this.game = game;
        Owner = owner;
        this.routine = routine.GetType();
        steps.Push(routine);
    }

    /// <summary>The name of the method that the task runs.</summary>
    public string Name => field ??= NameOf(routine);

    public Component Owner { get; }

    /// <summary>It has ended, or was stopped.</summary>
    public bool IsDone { get; private set; }

    internal void Resume()
    {
        if (IsDone || isStepping || frame == game.Clock.Frame || awaited is { IsDone: false })
        {
            return;
        }
        if (rest > 0)
        {
            rest -= isReal ? game.Clock.RealDelta : Owner.Delta;
            if (rest > Rounding)
            {
                return;
            }
        }
        try
        {
            if (condition != null && !condition())
            {
                return;
            }
        }
        catch (Exception error)
        {
            Fail(error);
            return;
        }
        Advance();
    }

    /// <summary>Runs to the next wait.</summary>
    internal void Advance()
    {
        awaited = null;
        condition = null;
        rest = 0;
        isStepping = true;
        GameTask? outer = game.Tasks.Current;
        game.Tasks.Current = this;
        try
        {
            while (!IsDone && Next())
            {
            }
        }
        catch (Exception error)
        {
            Fail(error);
        }
        game.Tasks.Current = outer;
        isStepping = false;
        if (IsDone)
        {
            TidyUp();
        }
    }

    /// <summary>Ends the task, wherever it is.</summary>
    internal void End()
    {
        if (IsDone)
        {
            return;
        }
        IsDone = true;
        Owner.Tasks--;
        // An iterator that is ended early still runs its "finally" blocks. If it is running right now, that has to wait
        // until its next yield.
        if (!isStepping)
        {
            TidyUp();
        }
        foreach (GameTask follower in followers ?? [])
        {
            if (!follower.IsDone && !follower.isStepping)
            {
                follower.Advance();
            }
        }
    }

    /// <summary>Runs the "finally" blocks, from the innermost out. If one fails, the others still run.</summary>
    private void TidyUp()
    {
        while (steps.TryPop(out IEnumerator? step))
        {
            try
            {
                (step as IDisposable)?.Dispose();
            }
            catch (Exception error)
            {
                LogError(error);
            }
        }
    }

    private void Fail(Exception error)
    {
        LogError(error);
        End();
    }

    private void LogError(Exception error) =>
        game.Log.Error($"{Owner.Node.Path}: {Owner.GetType().Name}.{Name}: {error}");

    /// <summary>Takes one step. False when the task has to wait, or has ended.</summary>
    private bool Next()
    {
        IEnumerator step = steps.Peek();
        if (!step.MoveNext())
        {
            if (IsDone)
            {
                return false;
            }
            steps.Pop();
            if (steps.Count == 0)
            {
                End();
            }
            return !IsDone;
        }
        frame = game.Clock.Frame;
        switch (step.Current)
        {
            case IEnumerator inner:
                steps.Push(inner);
                return true;
            case GameTask task:
                if (task.IsDone)
                {
                    return true;
                }
                awaited = task;
                (task.followers ??= []).Add(this);
                return false;
            case Tween { IsDone: true }:
                return true;
            case Tween tween:
                condition = EndOf(tween);
                return false;
            case Func<bool> until:
                if (until())
                {
                    return true;
                }
                condition = until;
                return false;
            case RealSeconds wait:
                (rest, isReal) = (wait.Seconds, true);
                return false;
            case float or double or int:
                (rest, isReal) = (Convert.ToDouble(step.Current), false);
                return false;
            default:
                return false;
        }
    }

    /// <summary>A method of its own: inside the switch, every step would allocate the closure.</summary>
    private static Func<bool> EndOf(Tween tween) => () => tween.IsDone;

    /// <summary>The compiler names an iterator's class after its method: "&lt;Show&gt;d__3".</summary>
    private static string NameOf(Type routine)
    {
        string name = routine.Name;
        int end = name.IndexOf('>');
        return end > 1 ? name[1..end] : name;
    }
}
