namespace Lanterns.Platform;

/// <summary>Something that plays named clips: <c>node.Get&lt;IClips&gt;()?.Play("Win")</c>.</summary>
public interface IClips
{
    /// <summary>In the order of their file.</summary>
    IReadOnlyList<string> Names { get; }

    /// <summary>The clip that is playing; null if none is.</summary>
    string? Playing { get; }

    float Speed { get; set; }

    /// <summary>How far the clip has played, in seconds.</summary>
    float Time { get; set; }

    /// <summary>Called with the tag of each <see cref="Trigger"/> that the clip passes.</summary>
    Action<string>? Triggered { get; set; }

    /// <summary>Starts it from its beginning. False when there is none of this name.</summary>
    bool Play(string name);

    /// <summary>Stops the clip, and leaves everything where it is.</summary>
    void Stop();

    /// <summary>In seconds; 0 when there is none of this name.</summary>
    float Length(string name);

    bool Loops(string name);
}
