using System.Collections.Concurrent;
using System.Reflection;

namespace Lanterns.Platform;

/// <summary>A public property of a component that can be read and set.</summary>
internal abstract class Setting
{
    private static readonly ConcurrentDictionary<Type, Setting[]> Known = new();

    public static Setting[] Of(Type type) => Known.GetOrAdd(type, static type =>
    [
        .. type.GetProperties(BindingFlags.Instance | BindingFlags.Public)
            .Where(static property => property.GetGetMethod() != null && property.GetSetMethod() != null)
            .Select(property => (Setting)Activator.CreateInstance(
                typeof(Setting<,>).MakeGenericType(type, property.PropertyType), property)!),
    ]);

    /// <returns>an action that restores the current value; null if it can't be read yet</returns>
    public abstract Action? Remember(Component component);
}

internal sealed class Setting<TComponent, TValue>(PropertyInfo property) : Setting
    where TComponent : Component
{
    private readonly Func<TComponent, TValue> read = property.GetMethod!.CreateDelegate<Func<TComponent, TValue>>();
    private readonly Action<TComponent, TValue> write = property.SetMethod!.CreateDelegate<Action<TComponent, TValue>>();

    /// <summary>
    /// Reading a text's words can allocate a string, while setting them to what they are costs nothing.
    /// </summary>
    private readonly bool isWrittenUnread = property.DeclaringType == typeof(Text) && property.Name == nameof(Text.Words);

    public override Action? Remember(Component component)
    {
        try
        {
            var owner = (TComponent)component;
            TValue value = read(owner);
            return () =>
            {
                if (isWrittenUnread || !EqualityComparer<TValue>.Default.Equals(read(owner), value))
                {
                    write(owner, value);
                }
            };
        }
        catch (NullReferenceException)
        {
            return null;
        }
    }
}
