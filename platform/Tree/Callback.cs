namespace Lanterns.Platform;

/// <summary>What components hear from frame to frame: each is a method of theirs, with "On" before its name.</summary>
internal enum Callback
{
    FixedStep,
    Frame,
    LateFrame,
}
