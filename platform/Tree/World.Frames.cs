namespace Lanterns.Platform;

/// <content>What components hear from frame to frame.</content>
public sealed partial class World
{
    /// <summary>The length of a fixed step.</summary>
    public const float FixedSeconds = 0.02f;

    internal void FixedStep()
    {
        Start();
        Each(lists.FixedStep, static component => component.OnFixedStep(FixedSeconds * component.Node.Pace));
    }

    internal void Frame()
    {
        Start();
        Each(lists.Frame, static component => component.OnFrame());
    }

    internal void LateFrame() => Each(lists.LateFrame, static component => component.OnLateFrame());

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

    /// <summary>Calls those that are live. One that comes meanwhile waits for the next time.</summary>
    private void Each(List<Component> components, Action<Component> callback)
    {
        for (int i = 0, count = components.Count; i < count; i++)
        {
            if (components[i].IsLive)
            {
                Call(components[i], callback);
            }
        }
        lists.Tidy();
    }

    /// <summary>Each component hears of its first frame before that frame, also one that comes while others start.</summary>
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
