namespace Lanterns.Content;

/// <summary>
/// Shares baked files between several clones of the project, in a folder beside them. To use it, create the folder ".pantry".
/// </summary>
internal sealed class Pantry(string folder)
{
    private readonly bool isThere = Directory.Exists(folder);

    public byte[]? Take(Order order)
    {
        try
        {
            return isThere && File.Exists(PathOf(order)) ? File.ReadAllBytes(PathOf(order)) : null;
        }
        catch (IOException)
        {
            return null;
        }
    }

    /// <summary>Writes to a temporary name first: another clone may be reading at the same moment.</summary>
    public byte[] Keep(Order order, byte[] bytes)
    {
        if (isThere)
        {
            string draft = Path.Combine(folder, Path.GetRandomFileName());
            File.WriteAllBytes(draft, bytes);
            File.Move(draft, PathOf(order), overwrite: true);
        }
        return bytes;
    }

    private string PathOf(Order order) => Path.Combine(folder, Fingerprint.Of($"{order.Name}\n{order.Origin}"));
}
