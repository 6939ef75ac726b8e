using System.Collections.Concurrent;

namespace Lanterns.Desktop.Drawing;

/// <summary>
/// Pictures that were read and will soon be shown. They are unpacked beside the game and copied to the card one a frame, so that
/// a new screen finds them there.
/// </summary>
internal sealed class Expected
{
    private readonly ConcurrentQueue<Texture> pictures = new();

    public void Add(Texture picture)
    {
        TextureStore.Expect(picture);
        pictures.Enqueue(picture);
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
