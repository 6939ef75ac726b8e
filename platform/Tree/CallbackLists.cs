using System.Collections.Concurrent;
using System.Numerics;
using System.Reflection;

namespace Lanterns.Platform;

/// <summary>
/// The components that override a callback that comes every frame, in the order in which they entered the tree. For
/// each callback, a bit for each component says whether it is live; the others are never visited.
/// </summary>
internal sealed class CallbackLists
{
    private static readonly Callback[] Kinds = Enum.GetValues<Callback>();
    private static readonly ConcurrentDictionary<Type, int> Known = new();

    private readonly List<Component> all = [];
    private readonly ulong[][] live = [.. Kinds.Select(static _ => new ulong[1])];
    private bool isUntidy;

    public int Count => all.Count;

    public Component this[int turn] => all[turn];

    public void Add(Component component)
    {
        int callbacks = Known.GetOrAdd(component.GetType(), static type => Kinds.Sum(kind => Overrides(type, kind) ? 1 << (int)kind : 0));
        component.Listed = (callbacks, all.Count);
        if (callbacks != 0)
        {
            all.Add(component);
            if (all.Count > live[0].Length * 64)
            {
                for (int i = 0; i < live.Length; i++)
                {
                    Array.Resize(ref live[i], live[i].Length * 2);
                }
            }
        }
    }

    /// <summary>To be called when <see cref="Component.IsLive"/> has changed.</summary>
    public void Refresh(Component component)
    {
        (int callbacks, int turn) = component.Listed;
        for (int i = 0; callbacks != 0; i++, callbacks >>= 1)
        {
            if ((callbacks & 1) != 0)
            {
                ref ulong bits = ref live[i][turn / 64];
                ulong bit = 1UL << turn;
                bits = component.IsLive ? bits | bit : bits & ~bit;
            }
        }
    }

    /// <summary>
    /// The first live component from this turn on that overrides the callback; int.MaxValue if there is none.
    /// </summary>
    public int Next(Callback kind, int turn)
    {
        ulong[] bits = live[(int)kind];
        ulong rest = ulong.MaxValue << turn;
        for (int i = turn / 64; i < bits.Length; i++, rest = ulong.MaxValue)
        {
            rest &= bits[i];
            if (rest != 0)
            {
                return (i * 64) + BitOperations.TrailingZeroCount(rest);
            }
        }
        return int.MaxValue;
    }

    public void Remove() => isUntidy = true;

    /// <summary>
    /// Drops destroyed components. Done after the callbacks, as components may be destroyed during them.
    /// </summary>
    public void Tidy()
    {
        if (isUntidy)
        {
            isUntidy = false;
            all.RemoveAll(static component => component.IsDestroyed);
            Array.ForEach(live, Array.Clear);
            for (int i = 0; i < all.Count; i++)
            {
                all[i].Listed = all[i].Listed with { Turn = i };
                Refresh(all[i]);
            }
        }
    }

    private static bool Overrides(Type type, Callback kind) =>
        type.GetMethod($"On{kind}", BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic)!.DeclaringType !=
        typeof(Component);
}
