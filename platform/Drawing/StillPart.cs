namespace Lanterns.Platform;

/// <summary>A run of quads on a <see cref="DrawList"/> that are the same as in the frame before.</summary>
/// <param name="First">the number of its first quad</param>
/// <param name="Last">the number that this quad had in the frame before</param>
public readonly record struct StillPart(int First, int Count, int Last)
{
    /// <summary>Shorter runs aren't worth mentioning to the renderer.</summary>
    internal const int Least = 100;
}
