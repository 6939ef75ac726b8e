namespace Lanterns.Server;

/// <summary>
/// A group of verbs that belong together. Every class that derives from this one is found by itself: a new feature is a
/// new file.
/// </summary>
internal abstract class Feature
{
    public abstract void AddTo(Verbs verbs);

    /// <summary>The switches by which clients show it. They go on when the feature works at both ends.</summary>
    public virtual IEnumerable<string> Switches => [];
}
