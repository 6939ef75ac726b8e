using System.Collections;

namespace Lanterns.Platform;

/// <summary>The tasks that run, in the order in which they started.</summary>
public sealed class TaskList
{
    private readonly Game game;
    private readonly List<GameTask> tasks = [];

    internal TaskList(Game game) => this.game = game;

    /// <summary>The task that is running right now.</summary>
    public GameTask? Current { get; internal set; }

    public int Count => tasks.Count(task => !task.IsDone);

    internal GameTask Start(Component owner, IEnumerator routine)
    {
        var task = new GameTask(game, owner, routine);
        tasks.Add(task);
        owner.Tasks++;
        task.Advance();
        if (owner.IsDestroyed)
        {
            // Otherwise it would never be ended.
            task.End();
        }
        return task;
    }

    internal void Resume()
    {
        int count = tasks.Count;
        for (int i = 0; i < count; i++)
        {
            tasks[i].Resume();
        }
        tasks.RemoveAll(static task => task.IsDone);
    }

    /// <param name="name">the name of their method; if left out, all of its tasks</param>
    internal void Stop(Component owner, string? name = null)
    {
        for (int i = 0; i < tasks.Count && owner.Tasks > 0; i++)
        {
            if (tasks[i].Owner == owner && (name == null || tasks[i].Name == name))
            {
                tasks[i].End();
            }
        }
    }
}
