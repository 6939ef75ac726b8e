namespace Lanterns.Content.Figures;

/// <summary>How a whole creature moves at one moment. All zero means standing still.</summary>
public readonly record struct Gesture : IMixable<Gesture>
{
    public float Back { get; init; }

    public float Up { get; init; }

    public float Turn { get; init; }

    /// <summary>How much flatter and wider it is; negative is stretched.</summary>
    public float Squash { get; init; }

    /// <summary>Head back is +.</summary>
    public float Head { get; init; }

    /// <summary>Arms and wings up is +.</summary>
    public float Arms { get; init; }

    public float Tail { get; init; }

    public float Fade { get; init; }

    public static Gesture Mix(Gesture from, Gesture to, float share) => new()
    {
        Back = float.Lerp(from.Back, to.Back, share),
        Up = float.Lerp(from.Up, to.Up, share),
        Turn = float.Lerp(from.Turn, to.Turn, share),
        Squash = float.Lerp(from.Squash, to.Squash, share),
        Head = float.Lerp(from.Head, to.Head, share),
        Arms = float.Lerp(from.Arms, to.Arms, share),
        Tail = float.Lerp(from.Tail, to.Tail, share),
        Fade = float.Lerp(from.Fade, to.Fade, share),
    };
}
