using Lanterns.Desktop.Letters;

namespace Lanterns.Desktop.Drawing;

/// <summary>
/// The graphics card's copies of the game's textures: made when a texture is first drawn, dropped when it hasn't been
/// drawn for a while.
/// </summary>
internal sealed class TextureStore : IDisposable
{
    /// <summary>
    /// After so many frames without use a copy is dropped. If it is needed again, it is unpacked again.
    /// </summary>
    private const int Patience = 1800;

    /// <summary>Smaller pictures aren't worth another thread: they are unpacked before it would have started.</summary>
    private const int QuickPixels = 20_000;

    private readonly GraphicsDevice device;
    private readonly Log log;
    private readonly List<Texture> unpacked = [];
    private readonly uint[] strip = new uint[1 << 18];
    private readonly Texture2D white;
    private readonly Texture2D nothing;
    private readonly SamplerState smooth = Sampler(TextureAddressMode.Clamp);
    private readonly SamplerState wrapping = Sampler(TextureAddressMode.Wrap);
    private int frame;

    public TextureStore(GraphicsDevice device, Log log)
    {
        (this.device, this.log) = (device, log);
        white = OnePixel(uint.MaxValue);
        nothing = OnePixel(0);
    }

    public SamplerState SamplerOf(Texture? texture) => texture is { Wraps: true } ? wrapping : smooth;

    public Texture2D Get(Texture? texture)
    {
        if (texture == null)
        {
            return white;
        }
        switch (texture.Handle)
        {
            case LetterSheet letters:
                return letters.On(device);
            case CardTexture copy:
                copy.LastUsed = frame;
                return copy.Texture;
            default:
                texture.Handle = new CardTexture(ToCard(texture)) { LastUsed = frame };
                unpacked.Add(texture);
                return ((CardTexture)texture.Handle).Texture;
        }
    }

    /// <summary>Starts unpacking a picture that will soon be shown, in the background.</summary>
    public static void Expect(Texture texture)
    {
        if (texture.PixelWidth * texture.PixelHeight > QuickPixels)
        {
            texture.Handle ??= Task.Run(() => Unpack(texture));
        }
    }

    /// <summary>
    /// Unpacks everything that this frame is missing, on all cores, and copies it to the card. To be called before the
    /// frame's first batch: after each copy the library waits until the card has drawn all that it was given.
    /// </summary>
    public void Prepare(ReadOnlySpan<Batch> batches)
    {
        foreach (ref readonly Batch batch in batches)
        {
            if (batch.Texture is { Handle: null } texture)
            {
                Expect(texture);
            }
        }
        foreach (ref readonly Batch batch in batches)
        {
            Get(batch.Texture);
        }
    }

    public void EndFrame()
    {
        if (++frame % 60 != 0)
        {
            return;
        }
        for (int i = unpacked.Count - 1; i >= 0; i--)
        {
            var copy = (CardTexture)unpacked[i].Handle!;
            if (frame - copy.LastUsed > Patience)
            {
                Drop(unpacked[i]);
                unpacked.RemoveAt(i);
            }
        }
    }

    public void Dispose()
    {
        unpacked.ForEach(Drop);
        white.Dispose();
        nothing.Dispose();
        smooth.Dispose();
        wrapping.Dispose();
    }

    private static SamplerState Sampler(TextureAddressMode edges) => new()
    {
        Filter = TextureFilter.Linear,
        AddressU = edges,
        AddressV = edges,
        // There are no smaller copies.
        MaxMipLevel = Pixels.Copies,
        MipMapLevelOfDetailBias = -0.5f,
    };

    private void Drop(Texture texture)
    {
        if (texture.Handle is CardTexture copy && copy.Texture != nothing)
        {
            copy.Texture.Dispose();
        }
        (texture.Handle, texture.WasDropped) = (null, true);
    }

    private Texture2D ToCard(Texture texture)
    {
        try
        {
            using Pixels pixels = texture.Handle is Task<Pixels> work ? work.GetAwaiter().GetResult() : Unpack(texture);
            var copy = new Texture2D(device, texture.PixelWidth, texture.PixelHeight, true, SurfaceFormat.Color);
            pixels.CopyTo(copy, strip);
            return copy;
        }
        catch (Exception error)
        {
            log.Error($"Picture {texture.Name}: {error.Message}");
            return nothing;
        }
    }

    private static Pixels Unpack(Texture texture) =>
        new(texture.Png ?? throw new InvalidDataException("It was never filled."), texture.PixelWidth, texture.PixelHeight);

    private Texture2D OnePixel(uint color)
    {
        var texture = new Texture2D(device, 1, 1);
        texture.SetData([color]);
        return texture;
    }
}
