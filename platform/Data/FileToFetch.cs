namespace Lanterns.Platform;

/// <param name="Address">where it comes from</param>
/// <param name="Name">what it is called in the folder that it goes to</param>
public sealed record FileToFetch(string Address, string Name);
