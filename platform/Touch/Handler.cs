using System.Collections.Concurrent;
using System.Reflection;

namespace Lanterns.Platform;

/// <summary>
/// A method that a layout refers to: "OKButtonClick", or "Choose(3)" for one that takes a number or a word. Looked up
/// by reflection when it is first called, and then called directly.
/// </summary>
public sealed class Handler
{
    private const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;

    private static readonly ConcurrentDictionary<(Type, string), MethodInfo?> Known = new();

    private readonly string method;
    private readonly string? argument;
    private Component? target;
    private Action? call;

    private Handler(string name)
    {
        Name = name;
        int open = name.IndexOf('(');
        method = open < 0 ? name : name[..open];
        argument = open < 0 ? null : name[(open + 1)..].TrimEnd(')');
    }

    /// <summary>As it is written in the layout.</summary>
    public string Name { get; }

    /// <summary>Null for an empty name.</summary>
    public static Handler? Of(string name) => name.Length == 0 ? null : new(name);

    /// <summary>
    /// The component that would be called: the nearest one with the method, from the sender's object upwards.
    /// </summary>
    public Component? TargetFor(Component sender)
    {
        for (Node? node = sender.Node; node != null; node = node.Parent)
        {
            foreach (Component component in node.Components)
            {
                if (MethodOf(component.GetType(), method) != null)
                {
                    return component;
                }
            }
        }
        return null;
    }

    public void Call(Component sender)
    {
        if (call == null || target is { IsDestroyed: true })
        {
            target = TargetFor(sender) ?? throw new MissingMethodException($"Nothing here has a method \"{method}\".");
            call = Bind(target, MethodOf(target.GetType(), method)!, sender);
        }
        call();
    }

    private static MethodInfo? MethodOf(Type type, string name) => Known.GetOrAdd((type, name), static key =>
    {
        // Private methods are only found in the class that has them.
        for (Type? level = key.Item1; level != null && level != typeof(Component); level = level.BaseType)
        {
            MethodInfo? found = level.GetMethods(Any | BindingFlags.DeclaredOnly).FirstOrDefault(method =>
                method.Name == key.Item2 && method.GetParameters().Length <= 1 && !method.IsGenericMethod);
            if (found != null)
            {
                return found;
            }
        }
        return null;
    });

    private Action Bind(Component target, MethodInfo method, Component sender)
    {
        if (method.GetParameters() is not [ParameterInfo parameter])
        {
            if (method.ReturnType == typeof(void))
            {
                return method.CreateDelegate<Action>(target);
            }
            return () => method.Invoke(target, []);
        }
        object? value = parameter.ParameterType switch
        {
            Type type when type.IsInstanceOfType(sender) => sender,
            Type type when type == typeof(Node) => sender.Node,
            Type type when type == typeof(string) => argument,
            Type type when type == typeof(int) => int.Parse(argument ?? "0"),
            Type type when type == typeof(float) => float.Parse(argument ?? "0"),
            Type type => throw new MissingMethodException($"\"{method.Name}\" wants a {type.Name}, which no layout can give."),
        };
        return () => method.Invoke(target, [value]);
    }
}
