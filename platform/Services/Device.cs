namespace Lanterns.Platform;

/// <summary>The device that the game runs on, as described to the game's support.</summary>
/// <param name="Name">its model</param>
/// <param name="System">its operating system, with the version</param>
/// <param name="Language">the game's language that is closest to the system's: "en", "tc", "jp" or "sc"</param>
public sealed record Device(string Name = "Model ship", string System = "Bottle 1.0", string Language = "en");
