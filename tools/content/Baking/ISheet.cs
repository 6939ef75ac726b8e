namespace Lanterns.Content;

/// <summary>
/// Shows art side by side, to compare it. Every class with this interface is found; "dotnet run --project tools/content -- sheet
/// NAME" draws it.
/// </summary>
public interface ISheet
{
    string Name { get; }

    /// <summary>Writes one or more files into an existing folder.</summary>
    void Save(Larder larder, string folder);
}
