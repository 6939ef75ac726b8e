namespace Lanterns.Platform;

/// <summary>Cuts off everything below its object outside of a box, as for scrolling lists.</summary>
public class Mask : Component
{
    /// <summary>The box around its object's place: left, bottom, right, top in the object's units.</summary>
    public Vector4 Box { get; set; }

    /// <summary>
    /// The object that the box belongs to, if it isn't the mask's own: a list's frame stays while its content moves.
    /// </summary>
    public Node? Frame { get; set; }

    /// <summary>The length at the left and right end over which letters fade out instead of being cut off.</summary>
    public float SoftEnds { get; set; }

    /// <summary>Whether a point of the window lies in the box, seen by this camera.</summary>
    public bool Contains(Camera camera, Vector2 pixels)
    {
        Vector4 box = Pixels(camera);
        return pixels.X >= box.X && pixels.X < box.Z && pixels.Y >= box.Y && pixels.Y < box.W;
    }

    internal void Soften(Span<Quad> quads, Camera camera)
    {
        Vector4 box = Pixels(camera);
        float length = (box.Z - box.X) * SoftEnds / (Box.Z - Box.X);
        foreach (ref Quad quad in quads)
        {
            float middle = (quad.A.X + quad.C.X) / 2;
            float share = Math.Clamp(Math.Min(middle - box.X, box.Z - middle) / length, 0, 1);
            (quad.Top, quad.Bottom) = (DrawList.Fade(quad.Top, share), DrawList.Fade(quad.Bottom, share));
        }
    }

    internal Vector4 Pixels(Camera camera)
    {
        Node frame = Frame ?? Node;
        Vector2 a = camera.ToPixels(frame.ToWorld(new(Box.X, Box.Y, 0)));
        Vector2 b = camera.ToPixels(frame.ToWorld(new(Box.Z, Box.W, 0)));
        return new(Math.Min(a.X, b.X), Math.Min(a.Y, b.Y), Math.Max(a.X, b.X), Math.Max(a.Y, b.Y));
    }
}
