namespace Lanterns.Platform;

/// <summary>A sound as it lies in its bundle, packed. The speaker unpacks it when it is first played.</summary>
/// <param name="Name">the clip's name</param>
/// <param name="Bytes">an Ogg Vorbis or a WAV file</param>
/// <param name="Seconds">its length</param>
public sealed record SoundClip(string Name, byte[] Bytes, float Seconds)
{
    /// <summary>What the speaker keeps for it.</summary>
    public object? Handle { get; set; }
}
