namespace Lanterns.Platform;

/// <summary>
/// A folder whose files are named by data that may come from outside. Names use "/", may begin with it, and never lead
/// out of the folder. Folders in it can't have a dot in their names. All files that matter have one, so no folder can
/// take the place of such a file.
/// </summary>
/// <param name="root">what is written goes here</param>
/// <param name="further">where to look for files that aren't in the first</param>
public sealed class Folder(string root, params string[] further)
{
    private readonly string[] roots =
        [.. further.Prepend(root).Select(static folder => Path.TrimEndingDirectorySeparator(Path.GetFullPath(folder)))];

    private int changes;

    public string Root => roots[0];

    /// <summary>Grows with every file that is written or deleted through this object.</summary>
    public int Changes => Volatile.Read(ref changes);

    /// <summary>The full path of a file, or null when the name is unusable or leads out of the folder.</summary>
    public string? PathOf(string name)
    {
        name = name.Replace('\\', '/').TrimStart('/');
        ReadOnlySpan<char> folder = name.AsSpan(0, Math.Max(0, name.LastIndexOf('/')));
        if (name.Length == 0 || name.IndexOfAny(['\0', ':', '*', '?', '"', '<', '>', '|']) >= 0 || folder.Contains('.'))
        {
            return null;
        }
        string? first = null;
        foreach (string root in roots)
        {
            string path = Path.GetFullPath(Path.Combine(root, name));
            if (!path.StartsWith(root + Path.DirectorySeparatorChar, StringComparison.Ordinal))
            {
                return null;
            }
            if (roots.Length == 1 || File.Exists(path))
            {
                return path;
            }
            first ??= path;
        }
        return first;
    }

    public bool Has(string name) => File.Exists(PathOf(name));

    /// <summary>Null when there is no such file or it can't be read.</summary>
    public byte[]? Read(string name)
    {
        try
        {
            return PathOf(name) is { } path && File.Exists(path) ? File.ReadAllBytes(path) : null;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            return null;
        }
    }

    public string? ReadText(string name) =>
        Read(name) is { } bytes ? new StreamReader(new MemoryStream(bytes)).ReadToEnd() : null;

    /// <summary>
    /// Writes the file under another name and renames it. Even if the program is ended in the middle of this, there is
    /// either the old file or the new one, never half a file.
    /// </summary>
    /// <param name="isPrecious">
    /// wait until it is on the disk itself, so that it even survives a power failure; not needed for what can be
    /// downloaded again
    /// </param>
    /// <exception cref="IOException">The name leads out of the folder, or the disk refuses.</exception>
    public void Write(string name, ReadOnlySpan<byte> bytes, bool isPrecious = true)
    {
        string path = PathOf(name) ?? throw new IOException($"\"{name}\" is no name for a file here.");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        string beside = path + ".new";
        try
        {
            using (FileStream file = File.Create(beside))
            {
                file.Write(bytes);
                file.Flush(flushToDisk: isPrecious);
            }
            File.Move(beside, path, overwrite: true);
            Interlocked.Increment(ref changes);
        }
        catch
        {
            // On a full disk, half a file would take up the last free space.
            File.Delete(beside);
            throw;
        }
    }

    public void Write(string name, string text) => Write(name, System.Text.Encoding.UTF8.GetBytes(text));

    /// <summary>Adds text to the end of a file, for logs.</summary>
    public void Append(string name, string text)
    {
        string path = PathOf(name) ?? throw new IOException($"\"{name}\" is no name for a file here.");
        Directory.CreateDirectory(Path.GetDirectoryName(path)!);
        File.AppendAllText(path, text);
    }

    public void Delete(string name)
    {
        if (PathOf(name) is { } path && File.Exists(path))
        {
            File.Delete(path);
            Interlocked.Increment(ref changes);
        }
    }

    /// <summary>Deletes a worthless file. If the disk refuses, the file just stays.</summary>
    public void Discard(string name)
    {
        try
        {
            Delete(name);
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            // Whoever comes across it again will try again.
        }
    }
}
