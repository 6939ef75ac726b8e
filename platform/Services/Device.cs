namespace Lanterns.Platform;

/// <summary>What the support may ask about the machine that the game runs on.</summary>
/// <param name="Name">its model</param>
/// <param name="System">its operating system, with the version</param>
public sealed record Device(string Name = "Model ship", string System = "Bottle 1.0");
