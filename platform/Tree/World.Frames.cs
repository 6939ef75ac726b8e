namespace Lanterns.Platform;

/// <content>The callbacks that components get in every frame.</content>
public sealed partial class World
{
    /// <summary>The length of a fixed step.</summary>
    public const float FixedSeconds = 0.02f;

    internal void FixedStep()
    {
        Start();
        Each(Callback.FixedStep, static component => component.OnFixedStep(FixedSeconds * component.Node.Pace));
    }

    internal void Frame()
    {
        Start();
        Each(Callback.Frame, static component => component.OnFrame());
    }

    internal void LateFrame() => Each(Callback.LateFrame, static component => component.OnLateFrame());

    internal void Pause(bool paused)
    {
        foreach (Component component in Root.GetAll<Component>().ToArray())
        {
            if (component.IsLive)
            {
                Call(component, component => component.OnPaused(paused));
            }
        }
    }

    internal void Quit()
    {
        foreach (Component component in Root.GetAll<Component>().ToArray())
        {
            Call(component, static component => component.OnQuit());
        }
    }

    /// <summary>Calls all that are live. Those that are added meanwhile wait for the next time.</summary>
    private void Each(Callback kind, Action<Component> callback)
    {
        int turn = -1, end = lists.Count;
        while (turn < end)
        {
            // One try block for many calls, as that is faster. After one that fails, the loop goes on with the next.
            try
            {
                while ((turn = lists.Next(kind, turn + 1)) < end)
                {
                    callback(lists[turn]);
                }
            }
            catch (Exception error)
            {
                LogFault(lists[turn], error);
            }
        }
        lists.Tidy();
    }

    /// <summary>
    /// Calls OnStart before a component's first frame, also for those that are added while others start.
    /// </summary>
    private void Start()
    {
        for (int i = 0; i < starting.Count; i++)
        {
            Component component = starting[i];
            if (component.IsLive && !component.HasStarted)
            {
                component.HasStarted = true;
                Call(component, static component => component.OnStart());
            }
        }
        starting.Clear();
    }
}
