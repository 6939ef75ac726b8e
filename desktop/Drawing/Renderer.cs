namespace Lanterns.Desktop.Drawing;

/// <summary>Draws the quads of a frame with the graphics card.</summary>
internal sealed class Renderer : IDarkroom, IDisposable
{
    /// <summary>How many quads one call can draw with indices of two bytes.</summary>
    private const int MostQuads = 16384;

    private static readonly Xna.Color Night = new(0x14, 0x1A, 0x46);

    private readonly GraphicsDevice device;
    private readonly TextureStore textures;
    private readonly SpriteEffect effect;
    private readonly IndexBuffer indices;
    private readonly BatchMaker maker = new();
    private readonly RasterizerState whole = new() { CullMode = CullMode.None };
    private readonly RasterizerState scissors = new() { CullMode = CullMode.None, ScissorTestEnable = true };
    private DynamicVertexBuffer? vertices;

    public Renderer(GraphicsDevice device, Log log)
    {
        this.device = device;
        textures = new(device, log);
        effect = new(device);
        indices = new(device, IndexElementSize.SixteenBits, MostQuads * 6, BufferUsage.WriteOnly);
        var corners = new ushort[MostQuads * 6];
        for (int i = 0; i < corners.Length; i++)
        {
            corners[i] = (ushort)(i / 6 * 4 + (i % 6) switch { 1 => 1, 2 or 4 => 2, 5 => 3, _ => 0 });
        }
        indices.SetData(corners);
    }

    /// <summary>How many draw calls the last frame took.</summary>
    public int Batches => maker.Batches.Length;

    public void Draw(DrawList list)
    {
        maker.Make(list);
        textures.Prepare(maker.Batches);
        device.Clear(list.IsClear ? Xna.Color.Transparent : Night);
        if (maker.QuadCount > 0)
        {
            DrawBatches(list);
        }
        textures.EndFrame();
    }

    /// <summary>
    /// Shows only the sky, and one quad too small to see: the card's driver does its slow preparations when it first
    /// has something to draw.
    /// </summary>
    public void DrawNight()
    {
        var list = new DrawList();
        list.Clear(new(device.Viewport.Width, device.Viewport.Height));
        list.Add() = new() { B = Vector2.UnitX, C = Vector2.One, D = Vector2.UnitY };
        Draw(list);
        device.Present();
    }

    /// <summary>Copies a picture to the card before it is needed.</summary>
    public void Take(Texture picture) => textures.Get(picture);

    /// <summary>Draws into a picture instead of the window.</summary>
    public byte[] Shoot(DrawList list, int width, int height)
    {
        using var target = new RenderTarget2D(device, width, height);
        device.SetRenderTarget(target);
        Draw(list);
        device.SetRenderTarget(null);
        return Png.Pack(target);
    }

    byte[] IDarkroom.Develop(DrawList list, int width, int height) => Shoot(list, width, height);

    public void Dispose()
    {
        textures.Dispose();
        effect.Dispose();
        indices.Dispose();
        vertices?.Dispose();
        whole.Dispose();
        scissors.Dispose();
    }

    private void DrawBatches(DrawList list)
    {
        int corners = maker.QuadCount * 4;
        if (vertices == null || vertices.VertexCount < corners)
        {
            vertices?.Dispose();
            vertices = new(device, Vertex.Layout, Math.Max(corners * 2, 4096), BufferUsage.WriteOnly);
        }
        vertices.SetData(maker.Vertices, 0, corners, SetDataOptions.Discard);
        device.SetVertexBuffer(vertices);
        device.Indices = indices;
        device.BlendState = BlendState.AlphaBlend;
        device.DepthStencilState = DepthStencilState.None;
        effect.CurrentTechnique.Passes[0].Apply();
        foreach (ref readonly Batch batch in maker.Batches)
        {
            device.RasterizerState = batch.Clip == 0 ? whole : scissors;
            if (batch.Clip != 0)
            {
                Vector4 clip = list.Clips[batch.Clip];
                int left = Math.Max(0, (int)MathF.Round(clip.X)), top = Math.Max(0, (int)MathF.Round(clip.Y));
                device.ScissorRectangle = new(left, top,
                    Math.Max(0, (int)MathF.Round(clip.Z) - left), Math.Max(0, (int)MathF.Round(clip.W) - top));
            }
            device.Textures[0] = textures.Get(batch.Texture);
            device.SamplerStates[0] = textures.SamplerOf(batch.Texture);
            for (int done = 0; done < batch.Count; done += MostQuads)
            {
                int quads = Math.Min(batch.Count - done, MostQuads);
                device.DrawIndexedPrimitives(PrimitiveType.TriangleList, (batch.First + done) * 4, 0, quads * 2);
            }
        }
    }
}
