namespace Lanterns.Content;

/// <summary>
/// Shows art side by side, to judge it by. Every class with this interface is found by its name:
/// "dotnet run --project tools/content -- sheet NAME".
/// </summary>
public interface ISheet
{
    string Name { get; }

    /// <summary>Writes one or more files into the folder, which exists.</summary>
    void Save(Larder larder, string folder);
}
