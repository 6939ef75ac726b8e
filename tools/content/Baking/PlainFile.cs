namespace Lanterns.Content;

/// <summary>A file that isn't packed into a bundle.</summary>
/// <param name="Path">
/// below the output folder: "data/..." comes with the program, "event/Data/..." and "event/Image/..." are handed out by the
/// event-data server
/// </param>
/// <param name="Ingredients">see <see cref="Recipe"/></param>
public sealed record PlainFile(string Path, string Ingredients, Func<byte[]> Make);
