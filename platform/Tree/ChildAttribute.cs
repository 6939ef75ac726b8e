namespace Lanterns.Platform;

/// <summary>
/// The field is filled with the child at this path when the layout is made: with the object itself, or with its
/// component of the field's type. An array at "Slot{0}" takes Slot0, Slot1 and so on. The test of all layouts reports
/// those that lack the child.
/// </summary>
[AttributeUsage(AttributeTargets.Field)]
public sealed class ChildAttribute(string path = "") : Attribute
{
    public string Path { get; } = path;

    /// <summary>The layout may do without it.</summary>
    public bool Optional { get; init; }
}
