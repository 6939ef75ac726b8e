namespace Lanterns.Content.Painting;

/// <summary>How far the fixed borders of a stretchable picture reach in from each side.</summary>
internal readonly record struct Slice(float Left, float Top, float Right, float Bottom)
{
    public Slice(float all) : this(all, all, all, all) { }

    public Slice(float sides, float ends) : this(sides, ends, sides, ends) { }
}

/// <summary>A picture of the interface. With a slice it is stretchable, and drawn as small as possible.</summary>
internal sealed record Part(string Name, float Width, float Height, Slice Slice, Action<Painter, Box> Draw)
{
    /// <summary>Space around the part for shadows and the like; what stays empty is cut off.</summary>
    private const int Room = 80;

    public Part(string name, float size, Action<Painter, Box> draw) : this(name, size, size, default, draw) { }

    public Language Language { get; init; } = Language.English;

    /// <param name="scale">pixels per unit</param>
    public Sprite Bake(float scale)
    {
        int room = (int)(Room * scale), width = (int)(Width * scale), height = (int)(Height * scale);
        SKImage full = Picture.Draw(Width + Room * 2, Height + Room * 2, p => Draw(p, new(Room, Room, Width, Height)), scale, Language);
        SKRectI used = SKRectI.Union(Picture.Used(full), SKRectI.Create(room, room, width, height));
        int[] margin = [room - used.Left, room - used.Top, used.Right - room - width, used.Bottom - room - height];
        int[]? border = Slice == default ? null
            :
            [
                margin[0] + (int)(Slice.Left * scale), margin[1] + (int)(Slice.Top * scale),
                margin[2] + (int)(Slice.Right * scale), margin[3] + (int)(Slice.Bottom * scale),
            ];
        using (full)
        {
            return new(Name, full.Subset(used), border, margin.Any(side => side > 0) ? margin : null);
        }
    }
}
