/*
 * Keeps one line per baked file, with its origin and digest between tabs, in a file of the output
 * folder. The constructor reads it, IsCurrent decides from it what needs baking, and changes last
 * only once Save is called.
 */
using System.Collections.Concurrent;
using Lanterns.Platform;

namespace Lanterns.Content;

/// <summary>Remembers between bakes what each file was made from, and its digest.</summary>
internal sealed class Notes
{
    private const string Name = ".notes";

    private readonly Folder output;
    /// <summary>
    /// Concurrent, because the oven adds and removes notes from several threads while it bakes.
    /// </summary>
    private readonly ConcurrentDictionary<string, (string Origin, string Digest)> notes = new();

    public Notes(Folder output)
    {
        this.output = output;
        foreach (string line in (output.ReadText(Name) ?? "").Split('\n'))
        {
            // Lines without exactly three cells are skipped, such as the single empty one when
            // there are no notes yet.
            if (line.Split('\t') is [var file, var origin, var digest])
            {
                notes[file] = (origin, digest);
            }
        }
    }

    /// <summary>Every file that was baked, with its MD5, in a fixed order.</summary>
    public IEnumerable<(string File, string Digest)> Files =>
        notes.Select(note => (note.Key, note.Value.Digest)).OrderBy(note => note.Key, StringComparer.Ordinal);

    /// <summary>
    /// One missing or outdated file makes the whole order due. The digest isn't compared with the
    /// file's content.
    /// </summary>
    public bool IsCurrent(Order order) => order.Files.All(file =>
        notes.TryGetValue(file, out (string Origin, string) note) && note.Origin == order.Origin && output.Has(file));

    public void Add(string file, string origin, string digest) => notes[file] = (origin, digest);

    public void Remove(IEnumerable<string> files)
    {
        foreach (string file in files)
        {
            notes.TryRemove(file, out _);
        }
    }

    public void Save() => output.Write(Name, string.Join('\n', notes
        .OrderBy(note => note.Key, StringComparer.Ordinal)
        .Select(note => $"{note.Key}\t{note.Value.Origin}\t{note.Value.Digest}")));
}
