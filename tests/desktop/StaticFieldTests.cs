using System.Reflection;
using System.Runtime.CompilerServices;

namespace Lanterns.Tests.Desktop;

public class StaticFieldTests
{
    private const BindingFlags All = BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly;

    /// <summary>
    /// Two games in one process would share such a field, and a restarted game would inherit it. Only the thread's current game
    /// may be static.
    /// </summary>
    [Fact]
    public void No_class_keeps_anything_that_changes_in_a_static_field()
    {
        IEnumerable<FieldInfo> fields =
            from name in new[] { "Platform", "Logic", "App", "Desktop", "Server" }
            from type in Assembly.Load($"Lanterns.{name}").GetTypes()
            from field in type.GetFields(All)
            let isOwn = !type.IsDefined(typeof(CompilerGeneratedAttribute)) && (field.Name[0] != '<' || field.Name.EndsWith("BackingField"))
            where isOwn && !field.IsInitOnly && !field.IsLiteral && !field.IsDefined(typeof(ThreadStaticAttribute))
            select field;

        Assert.Empty(fields.Select(field => $"{field.DeclaringType}.{field.Name}"));
    }
}
