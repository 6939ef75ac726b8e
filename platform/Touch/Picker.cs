namespace Lanterns.Platform;

/// <summary>Finds the touch area at a pixel.</summary>
public static class Picker
{
    /// <summary>
    /// The area that a finger there would touch: the nearest one that is enabled, seen by a camera and not cut off by a
    /// mask.
    /// </summary>
    /// <param name="camera">only looks through this camera</param>
    /// <param name="layers">only looks for areas on these layers, one bit for each</param>
    public static TouchArea? At(Game game, Vector2 pixels, Camera? camera = null, int layers = -1)
    {
        IReadOnlyList<Camera> cameras = game.Stage.Cameras;
        for (int i = cameras.Count - 1; i >= 0; i--)
        {
            if ((camera == null || camera == cameras[i]) && At(game, cameras[i], pixels, layers) is { } found)
            {
                return found;
            }
        }
        return null;
    }

    /// <summary>The pixel in the middle of the area's visible part. Null when no camera sees it.</summary>
    public static Vector2? MiddleOf(TouchArea area)
    {
        Camera? camera = CameraOf(area);
        if (camera == null || !area.Node.IsActiveInTree)
        {
            return null;
        }
        Span<Vector2> corners = stackalloc Vector2[4];
        Corners(area, camera, corners);
        Vector2 from = new(float.MaxValue), to = new(float.MinValue);
        foreach (Vector2 corner in corners)
        {
            from = Vector2.Min(from, corner);
            to = Vector2.Max(to, corner);
        }
        from = Vector2.Max(from, Vector2.Zero);
        to = Vector2.Min(to, new(area.Game.Screen.Width, area.Game.Screen.Height));
        for (Mask? mask = area.Node.Mask; mask != null; mask = mask.Node.Mask)
        {
            Vector4 box = mask.Pixels(camera);
            from = Vector2.Max(from, new(box.X, box.Y));
            to = Vector2.Min(to, new(box.Z, box.W));
        }
        return from.X < to.X && from.Y < to.Y ? (from + to) / 2 : null;
    }

    /// <summary>A pixel in the units of the area's object. Null when no flat camera sees it.</summary>
    public static Vector2? ToUnits(TouchArea area, Vector2 pixels)
    {
        if (CameraOf(area) is not { IsDeep: false } camera)
        {
            return null;
        }
        Vector3 place = area.Node.FromWorld(camera.Ray(pixels).Start);
        return new(place.X, place.Y);
    }

    /// <summary>The foremost camera that sees it.</summary>
    internal static Camera? CameraOf(TouchArea area) =>
        area.Game.Stage.Cameras.LastOrDefault(camera => camera.IsLive && camera.Sees(area.Node));

    private static TouchArea? At(Game game, Camera camera, Vector2 pixels, int layers)
    {
        Vector2 part = pixels / new Vector2(game.Screen.Width, game.Screen.Height);
        Vector4 view = camera.Viewport;
        if (!camera.Enabled || part.X < view.X || part.X > view.X + view.Z ||
            1 - part.Y < view.Y || 1 - part.Y > view.Y + view.W)
        {
            return null;
        }
        TouchArea? nearest = null;
        float depth = float.MaxValue;
        foreach (TouchArea area in game.Stage.TouchAreas)
        {
            if (!area.Enabled || !camera.Sees(area.Node) || (layers >> area.Node.Layer & 1) == 0)
            {
                continue;
            }
            float distance = camera.DepthOf(area.Node);
            if (IsNearer(area, distance, nearest, depth) && Covers(area, camera, pixels) && IsInside(area.Node.Mask, camera, pixels))
            {
                (nearest, depth) = (area, distance);
            }
        }
        return nearest;
    }

    /// <summary>Of two that are equally near, the later one in the tree lies on top.</summary>
    private static bool IsNearer(TouchArea area, float distance, TouchArea? other, float depth) =>
        distance != depth || other == null ? distance <= depth
        : area.Node != other.Node ? area.Node.Rank > other.Node.Rank
        : area.Node.ComponentList.IndexOf(area) > area.Node.ComponentList.IndexOf(other);

    private static bool IsInside(Mask? mask, Camera camera, Vector2 pixels)
    {
        for (; mask != null; mask = mask.Node.Mask)
        {
            if (!mask.Contains(camera, pixels))
            {
                return false;
            }
        }
        return true;
    }

    /// <summary>
    /// A point inside a box lies on the same side of all four edges, even if the box is turned or seen at an angle.
    /// </summary>
    private static bool Covers(TouchArea area, Camera camera, Vector2 pixels)
    {
        Span<Vector2> corners = stackalloc Vector2[4];
        Corners(area, camera, corners);
        bool left = false, right = false;
        for (int i = 0; i < 4; i++)
        {
            Vector2 edge = corners[(i + 1) & 3] - corners[i], way = pixels - corners[i];
            float side = edge.X * way.Y - edge.Y * way.X;
            left |= side < 0;
            right |= side > 0;
        }
        return left != right;
    }

    private static void Corners(TouchArea area, Camera camera, Span<Vector2> corners)
    {
        Vector4 box = area.Box;
        corners[0] = camera.ToPixels(area.Node.ToWorld(new(box.X, box.W, 0)));
        corners[1] = camera.ToPixels(area.Node.ToWorld(new(box.Z, box.W, 0)));
        corners[2] = camera.ToPixels(area.Node.ToWorld(new(box.Z, box.Y, 0)));
        corners[3] = camera.ToPixels(area.Node.ToWorld(new(box.X, box.Y, 0)));
    }
}
