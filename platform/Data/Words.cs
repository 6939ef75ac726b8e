using System.Text;

namespace Lanterns.Platform;

/// <summary>
/// The short texts that were read last. Most records of a table name the same few sounds and movements: this way they
/// share one string instead of each holding its own.
/// </summary>
internal sealed class Words
{
    private readonly string?[] known = new string?[4096];

    public string Get(ReadOnlySpan<byte> utf8)
    {
        uint hash = 2166136261;
        foreach (byte letter in utf8)
        {
            hash = (hash ^ letter) * 16777619;
        }
        ref string? place = ref known[(hash ^ (hash >> 16)) % known.Length];
        return place != null && Ascii.Equals(utf8, place) ? place : place = Encoding.UTF8.GetString(utf8);
    }
}
