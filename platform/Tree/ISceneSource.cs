namespace Lanterns.Platform;

/// <summary>Makes the objects of a scene from its file.</summary>
public interface ISceneSource
{
    /// <returns>a template that the world takes in; null when no such scene exists</returns>
    Node? Build(string name);
}

/// <summary>For tests that make their objects themselves.</summary>
public sealed class NoScenes : ISceneSource
{
    public Node? Build(string name) => new("Scene");
}
