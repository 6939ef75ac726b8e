namespace Lanterns.Platform;

/// <summary>A sound, still compressed as in its bundle. The speaker unpacks it when it is first played.</summary>
/// <param name="Name">the clip's name</param>
/// <param name="Bytes">an Ogg Vorbis or a WAV file</param>
/// <param name="Seconds">its length</param>
public sealed record SoundClip(string Name, byte[] Bytes, float Seconds)
{
    /// <summary>Belongs to the speaker.</summary>
    public object? Handle { get; set; }
}
