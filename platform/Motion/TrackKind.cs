namespace Lanterns.Platform;

/// <summary>What a track changes, and how its keys are written.</summary>
public enum TrackKind
{
    /// <summary>x,y or x,y,z, relative to where the object stood.</summary>
    Move,

    /// <summary>Degrees, relative to how it was turned.</summary>
    Turn,

    /// <summary>A factor, or one for each direction.</summary>
    Scale,
    Color,

    /// <summary>From 0, unseen, to 1.</summary>
    Fade,

    /// <summary>true or false: whether the object is active.</summary>
    Show,

    /// <summary>The name of a sprite.</summary>
    Picture,
}
