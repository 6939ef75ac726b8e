namespace Lanterns.App;

/// <summary>A number or word over the field.</summary>
internal interface IReadable
{
    /// <summary>The area that it will cover after this many seconds; empty if it will be gone.</summary>
    Patch SeenIn(float seconds);
}
