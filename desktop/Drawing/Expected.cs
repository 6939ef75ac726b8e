using System.Collections.Concurrent;

namespace Lanterns.Desktop.Drawing;

/// <summary>
/// Pictures that were read and will soon be shown. They are unpacked in the background, and a few in each frame are
/// copied to the graphics card, so that they are ready when a new screen needs them.
/// </summary>
internal sealed class Expected
{
    /// <summary>How long a frame may spend on this: enough for one large picture, or many small ones.</summary>
    private static readonly TimeSpan Share = TimeSpan.FromMilliseconds(4);

    private readonly ConcurrentQueue<Texture> pictures = new();

    public bool AreComing => !pictures.IsEmpty;

    public void Add(Texture picture)
    {
        picture.WasDropped = false;
        TextureStore.Expect(picture);
        pictures.Enqueue(picture);
    }

    public void CopySome(Renderer renderer)
    {
        long start = TimeProvider.System.GetTimestamp();
        while (CopyNext(renderer) && TimeProvider.System.GetElapsedTime(start) < Share)
        {
        }
    }

    /// <summary>
    /// Copies the next one if it is unpacked. Never waits; returns false if there is nothing to copy yet.
    /// </summary>
    public bool CopyNext(Renderer renderer)
    {
        if (!pictures.TryPeek(out Texture? next) || next.Handle is Task { IsCompleted: false })
        {
            return false;
        }
        pictures.TryDequeue(out _);
        renderer.Take(next);
        return true;
    }
}
