using System.Collections.Concurrent;

namespace Lanterns.Desktop.Drawing;

/// <summary>
/// Pictures that were read and will soon be shown. They are unpacked beside the game and copied to the card a few a frame, so
/// that a new screen finds them there.
/// </summary>
internal sealed class Expected
{
    /// <summary>A frame's share: one large picture, or many small ones.</summary>
    private static readonly TimeSpan Share = TimeSpan.FromMilliseconds(4);

    private readonly ConcurrentQueue<Texture> pictures = new();

    public bool AreComing => !pictures.IsEmpty;

    public void Add(Texture picture)
    {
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

    /// <summary>Copies the next one, and never waits for it. False when there is none to copy yet.</summary>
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
