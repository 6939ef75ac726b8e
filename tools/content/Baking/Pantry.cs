namespace Lanterns.Content;

/// <summary>
/// A folder beside the project in which several clones of it share what they have baked. Whoever wants one makes it.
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

    /// <summary>Written beside it first: another clone may look for it at the same moment.</summary>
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
