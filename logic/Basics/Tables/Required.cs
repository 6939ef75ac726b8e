namespace Lanterns.Logic;

/// <summary>Values that a record can't do without: it would mean something else.</summary>
internal static class Required
{
    /// <exception cref="FormatException">It is no object. The table ends its document here, and says so.</exception>
    public static Json AsObject(this Json value) =>
        value.IsObject ? value : throw new FormatException($"{value} must be an object.");
}
