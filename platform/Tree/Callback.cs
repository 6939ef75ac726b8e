namespace Lanterns.Platform;

/// <summary>
/// The callbacks that components get in every frame. Each is a method of <see cref="Component"/>, with "On" before its
/// name.
/// </summary>
internal enum Callback
{
    FixedStep,
    Frame,
    LateFrame,
}
