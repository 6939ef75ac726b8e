using System.Runtime.InteropServices;
using System.Runtime.Intrinsics;

namespace Lanterns.Platform;

/// <summary>
/// All quads of a frame, from the furthest to the nearest. Its memory is used again, so that later frames allocate
/// nothing.
/// </summary>
public sealed class DrawList
{
    private Quad[] quads = new Quad[1024];
    private int filled;

    /// <summary>The quads of the last frame, their number, and its clips.</summary>
    private (Quad[] Quads, int Filled, List<Vector4> Clips) last = ([], 0, []);

    /// <summary>
    /// Parts of the window to which quads can be clipped: left, top, right, bottom in pixels. The first is the whole
    /// window.
    /// </summary>
    public List<Vector4> Clips { get; private set; } = [];

    /// <summary>Long runs of quads that are the same as in the last frame.</summary>
    public List<StillPart> StillParts { get; } = [];

    /// <summary>Grows with each frame.</summary>
    public int Frame { get; private set; }

    /// <summary>Whether the background is transparent. Otherwise it is the night sky.</summary>
    public bool IsClear { get; init; }

    public int Count { get; private set; }

    public ReadOnlySpan<Quad> Quads => quads.AsSpan(0, Count);

    /// <summary>The quad to draw as number <paramref name="index"/>.</summary>
    public ref readonly Quad this[int index] => ref quads[index];

    public void Clear(Screen screen)
    {
        Count = 0;
        StillParts.Clear();
        Clips.Clear();
        Clips.Add(new(0, 0, screen.Width, screen.Height));
    }

    /// <summary>Adds a quad over all others, which the caller has to fill in.</summary>
    public ref Quad Add()
    {
        if (Count == quads.Length)
        {
            Array.Resize(ref quads, Math.Max(1024, Count * 2));
        }
        return ref quads[Count++];
    }

    /// <summary>Clears it for the next frame, which can take over quads from this one.</summary>
    internal void Turn(Screen screen)
    {
        ((quads, filled, Clips), last) = (last, (quads, filled, Clips));
        Clear(screen);
        Frame++;
    }

    /// <summary>Copies some of the last frame's quads.</summary>
    internal void Repeat(int first, int count)
    {
        if (Count + count > quads.Length)
        {
            Array.Resize(ref quads, Math.Max(last.Quads.Length, (Count + count) * 2));
        }
        last.Quads.AsSpan(first, count).CopyTo(quads.AsSpan(Count));
        if (count >= StillPart.Least)
        {
            StillParts.Add(new(Count, count, first));
        }
        Count += count;
    }

    /// <summary>
    /// Clears what longer lists have left behind: it would keep pictures in memory that are no longer shown.
    /// </summary>
    internal void End()
    {
        if (!CollectionsMarshal.AsSpan(Clips).SequenceEqual(CollectionsMarshal.AsSpan(last.Clips)))
        {
            StillParts.Clear();
        }
        if (filled > Count)
        {
            Array.Clear(quads, Count, filled - Count);
        }
        filled = Count;
    }

    /// <summary>The quads from this one on.</summary>
    internal Span<Quad> From(int first) => quads.AsSpan(first, Count - first);

    /// <summary>A packed colour with only a share of its alpha.</summary>
    internal static uint Fade(uint color, float share) => color & 0xFFFFFF | (uint)((color >> 24) * share) << 24;

    /// <summary>The bytes of a colour as the renderer takes them.</summary>
    public static uint Pack(Color color)
    {
        Vector4 parts = Vector4.Clamp(new(color.R, color.G, color.B, color.A), Vector4.Zero, Vector4.One) * 255 + new Vector4(0.5f);
        Vector128<short> whole = Vector128.Narrow(Vector128.ConvertToInt32(parts.AsVector128()), default);
        return Vector128.Narrow(whole.AsUInt16(), default).AsUInt32().ToScalar();
    }
}
