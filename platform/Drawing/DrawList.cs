namespace Lanterns.Platform;

/// <summary>All quads of a frame, from the furthest to the nearest. Kept from frame to frame, so that a warm one costs no memory.</summary>
public sealed class DrawList
{
    private Quad[] quads = new Quad[1024];
    private ulong[] keys = new ulong[1024];
    private int[] order = new int[1024];
    private int count;
    private bool isSorted;

    /// <summary>Parts of the window that a quad can be kept inside: left, top, right, bottom in pixels. The first is the whole window.</summary>
    public List<Vector4> Clips { get; } = [];

    public int Count => count;

    /// <summary>The quad to draw as number <paramref name="index"/>.</summary>
    public ref readonly Quad this[int index] => ref quads[isSorted ? index : order[index]];

    public void Clear(Screen screen)
    {
        count = 0;
        isSorted = true;
        Clips.Clear();
        Clips.Add(new(0, 0, screen.Width, screen.Height));
    }

    /// <summary>Room for one more quad.</summary>
    /// <param name="camera">later cameras draw over earlier ones</param>
    /// <param name="depth">smaller is nearer; equally near ones lie over each other as they came</param>
    public ref Quad Add(int camera, float depth)
    {
        if (count == quads.Length)
        {
            Array.Resize(ref quads, count * 2);
            Array.Resize(ref keys, count * 2);
            Array.Resize(ref order, count * 2);
        }
        // The bits of a float sort like its value once the sign is turned; inverted, the furthest comes first.
        uint bits = BitConverter.SingleToUInt32Bits(depth + 0f);
        uint rising = (bits & 0x80000000) != 0 ? ~bits : bits | 0x80000000;
        keys[count] = (ulong)(byte)camera << 56 | (ulong)~rising << 24 | (uint)count & 0xFFFFFF;
        order[count] = count;
        isSorted &= count == 0 || keys[count] > keys[count - 1];
        return ref quads[count++];
    }

    public void Sort()
    {
        if (!isSorted)
        {
            MemoryExtensions.Sort(keys.AsSpan(0, count), order.AsSpan(0, count));
        }
    }

    /// <summary>The bytes of a colour as the renderer takes them.</summary>
    public static uint Pack(Color color) =>
        Part(color.R) | Part(color.G) << 8 | Part(color.B) << 16 | Part(color.A) << 24;

    private static uint Part(float value) => (uint)(Math.Clamp(value, 0, 1) * 255 + 0.5f);
}
