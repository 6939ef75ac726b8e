namespace Lanterns.Content.Figures;

/// <summary>A person or creature in battle: its parts and how they move.</summary>
public interface IActor
{
    Puppet Puppet { get; }

    /// <summary>The room it needs above the ground, in units.</summary>
    float Height { get; }

    IReadOnlyList<Clip> Clips { get; }
}
