using System.Collections.Concurrent;
using System.Reflection;

namespace Lanterns.Platform;

/// <summary>Who overrides which of the callbacks that come every frame. The others are never visited.</summary>
internal sealed class CallbackLists
{
    private static readonly ConcurrentDictionary<Type, (bool FixedStep, bool Frame, bool LateFrame)> Known = new();

    private bool isUntidy;

    public List<Component> FixedStep { get; } = [];

    public List<Component> Frame { get; } = [];

    public List<Component> LateFrame { get; } = [];

    public void Add(Component component)
    {
        (bool fixedStep, bool frame, bool lateFrame) = Known.GetOrAdd(component.GetType(), static type => (
            Overrides(type, nameof(Component.OnFixedStep)),
            Overrides(type, nameof(Component.OnFrame)),
            Overrides(type, nameof(Component.OnLateFrame))));
        if (fixedStep)
        {
            FixedStep.Add(component);
        }
        if (frame)
        {
            Frame.Add(component);
        }
        if (lateFrame)
        {
            LateFrame.Add(component);
        }
    }

    public void Remove(Component component) => isUntidy = true;

    /// <summary>Drops those that are gone. Done between the callbacks, since a component may go while the lists are walked.</summary>
    public void Tidy()
    {
        if (isUntidy)
        {
            isUntidy = false;
            FixedStep.RemoveAll(static component => component.IsDestroyed);
            Frame.RemoveAll(static component => component.IsDestroyed);
            LateFrame.RemoveAll(static component => component.IsDestroyed);
        }
    }

    private static bool Overrides(Type type, string method) =>
        type.GetMethod(method, BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)!.DeclaringType !=
        typeof(Component);
}
