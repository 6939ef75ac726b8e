using System.Collections.Concurrent;
using System.Reflection;

namespace Lanterns.Platform;

/// <summary>Sets a component's fields and properties by name. An attribute may begin with a small letter.</summary>
internal static class Members
{
    private const BindingFlags Any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic |
        BindingFlags.IgnoreCase;

    private static readonly ConcurrentDictionary<(Type, string), MemberInfo?> Known = new();

    public static MemberInfo? Find(Type type, string name) => Known.GetOrAdd((type, name), static key =>
    {
        (Type type, string name) = key;
        return type.GetProperty(name, Any & ~BindingFlags.IgnoreCase) is { CanWrite: true } exact ? exact
            : type.GetField(name, Any & ~BindingFlags.IgnoreCase) is { } field ? field
            : type.GetProperty(name, Any) is { CanWrite: true } property ? property
            : type.GetField(name, Any);
    });

    /// <summary>All fields of a component's type, including the private ones of its base classes.</summary>
    public static IEnumerable<FieldInfo> FieldsOf(Type type)
    {
        for (Type? level = type; level != null && level != typeof(Component); level = level.BaseType)
        {
            foreach (FieldInfo field in level.GetFields(Any | BindingFlags.DeclaredOnly))
            {
                yield return field;
            }
        }
    }

    public static Type TypeOf(MemberInfo member) =>
        member is PropertyInfo property ? property.PropertyType : ((FieldInfo)member).FieldType;

    public static void Set(MemberInfo member, object target, object? value)
    {
        if (member is PropertyInfo property)
        {
            property.SetValue(target, value);
        }
        else
        {
            ((FieldInfo)member).SetValue(target, value);
        }
    }
}
