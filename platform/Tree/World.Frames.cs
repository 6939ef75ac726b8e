namespace Lanterns.Platform;

/// <content>What components hear from frame to frame.</content>
public sealed partial class World
{
    /// <summary>The length of a fixed step.</summary>
    public const float FixedSeconds = 0.02f;

    internal void FixedStep()
    {
        Start();
        for (int i = 0, count = lists.FixedStep.Count; i < count; i++)
        {
            if (lists.FixedStep[i].IsLive)
            {
                Call(lists.FixedStep[i], static component => component.OnFixedStep(FixedSeconds));
            }
        }
        lists.Tidy();
    }

    internal void Frame()
    {
        Start();
        for (int i = 0, count = lists.Frame.Count; i < count; i++)
        {
            if (lists.Frame[i].IsLive)
            {
                Call(lists.Frame[i], static component => component.OnFrame());
            }
        }
        lists.Tidy();
    }

    internal void LateFrame()
    {
        for (int i = 0, count = lists.LateFrame.Count; i < count; i++)
        {
            if (lists.LateFrame[i].IsLive)
            {
                Call(lists.LateFrame[i], static component => component.OnLateFrame());
            }
        }
        lists.Tidy();
    }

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
