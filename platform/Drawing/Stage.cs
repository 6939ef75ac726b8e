namespace Lanterns.Platform;

/// <summary>
/// Turns the tree into a draw list. It doesn't search the tree in every frame: the tree reports whatever appears and
/// disappears.
/// </summary>
public sealed partial class Stage
{
    private readonly Game game;
    private readonly List<TouchArea> areas = [];
    private readonly List<Camera> cameras = [];
    private readonly Dictionary<(Mask, Camera), int> clips = [];
    private readonly Painter painter;

    /// <summary>The number of the last frame.</summary>
    private int frame;

    /// <summary>The versions of the letters and texts that the last frame was drawn with.</summary>
    private (int Fonts, int Texts) seen;

    /// <summary>A run of quads that will be copied from the last frame.</summary>
    private (int First, int Count) still;

    internal Stage(Game game)
    {
        this.game = game;
        painter = new(List);
    }

    public DrawList List { get; } = new();

    /// <summary>The cameras from back to front.</summary>
    public IReadOnlyList<Camera> Cameras
    {
        get
        {
            cameras.Sort(static (a, b) =>
                a.Order != b.Order ? a.Order.CompareTo(b.Order) : a.Node.Rank.CompareTo(b.Node.Rank));
            return cameras;
        }
    }

    /// <summary>Everything that can be touched, in no order.</summary>
    public IReadOnlyList<TouchArea> TouchAreas => areas;

    public DrawList Draw() => Draw(null);

    /// <param name="part">draws only this object, with everything below it</param>
    private DrawList Draw(Node? part)
    {
        (int Fonts, int Texts) now = (game.Fonts.Version, game.Texts.Version);
        // Quads are only taken over from the frame directly before. If letters or texts have changed, a number is
        // skipped: then there is none.
        frame += now == seen ? 1 : 2;
        seen = now;
        List.Turn(game.Screen);
        clips.Clear();
        IReadOnlyList<Camera> sorted = Cameras;
        bool isCovered = IsCovered;
        for (int i = 0; i < sorted.Count; i++)
        {
            Camera camera = sorted[i];
            if (!camera.Enabled || (isCovered && camera.Node != changing))
            {
                continue;
            }
            camera.Reset();
            painter.Begin(camera.Matrix, camera.IsDeep);
            int whole = ClipOf(camera);
            DrawOrder order = OrderOf(camera);
            order.Sort(frame);
            foreach (ref readonly DrawOrder.Place place in order.Places)
            {
                ref DrawOrder.Item item = ref order.Items[place.Item];
                if (item.IsShown && (part == null || item.Visual.Node.IsIn(part)))
                {
                    Draw(ref item, place.Depth, camera, whole);
                }
                else
                {
                    item.Quads = -1;
                }
            }
        }
        Repeat();
        List.End();
        return List;
    }

    private void Draw(ref DrawOrder.Item item, float depth, Camera camera, int whole)
    {
        Mask? mask = item.Mask;
        int clip = mask == null ? whole : ClipOf(mask, camera, whole);
        bool isSoft = mask is { SoftEnds: > 0 };
        if (item.Quads >= 0 && item.Clip == clip && !isSoft)
        {
            if (still.First + still.Count != item.First)
            {
                Repeat();
                still.First = item.First;
            }
            item.First = List.Count + still.Count;
            still.Count += item.Quads;
            return;
        }
        Repeat();
        int first = List.Count;
        painter.Paint(item.Visual, depth, clip);
        if (isSoft)
        {
            mask!.Soften(List.From(first), camera);
        }
        (item.First, item.Clip) = (first, clip);
        item.Quads = painter.IsKept && !isSoft ? List.Count - first : -1;
    }

    /// <summary>Copies the run of quads from the last frame.</summary>
    private void Repeat()
    {
        if (still.Count > 0)
        {
            List.Repeat(still.First, still.Count);
            still.Count = 0;
        }
    }

    internal void Add(Node node)
    {
        foreach (Component component in node.ComponentList)
        {
            Add(component);
        }
    }

    internal void Remove(Node node)
    {
        foreach (Component component in node.ComponentList)
        {
            switch (component)
            {
                case Visual visual:
                    visual.PresenceId++;
                    break;
                case TouchArea area:
                    areas[area.StageIndex] = areas[^1];
                    areas[^1].StageIndex = area.StageIndex;
                    areas.RemoveAt(areas.Count - 1);
                    break;
                case Camera camera:
                    cameras.Remove(camera);
                    camera.Sight = null;
                    break;
            }
        }
    }

    /// <summary>A component was added to an object that is already on the stage.</summary>
    internal void Add(Component component)
    {
        switch (component)
        {
            case Visual { IsLive: true } visual:
                Show(visual);
                break;
            case TouchArea area:
                area.StageIndex = areas.Count;
                areas.Add(area);
                break;
            case Camera camera:
                cameras.Add(camera);
                break;
        }
    }

    /// <summary>
    /// It has appeared, or was enabled. Raising <see cref="Visual.PresenceId"/> is enough to make it disappear again.
    /// </summary>
    internal void Show(Visual visual)
    {
        visual.PresenceId++;
        foreach (Camera camera in cameras)
        {
            camera.Sight?.Add(visual);
        }
    }

    /// <summary>Its layer has changed, so other cameras may see it now.</summary>
    internal void Renew(Node node)
    {
        if (node.IsActiveInTree)
        {
            Remove(node);
            Add(node);
        }
    }

    /// <summary>Made anew for a new camera, and when a camera sees other layers than before.</summary>
    private DrawOrder OrderOf(Camera camera)
    {
        if (camera.Sight is { } known && known.Layers == camera.Layers)
        {
            return known;
        }
        var order = new DrawOrder(camera);
        Fill(order, game.World.Root);
        return camera.Sight = order;
    }

    private static void Fill(DrawOrder order, Node node)
    {
        if (!node.IsActiveInTree)
        {
            return;
        }
        foreach (Component component in node.ComponentList)
        {
            if (component is Visual { IsLive: true } visual)
            {
                order.Add(visual);
            }
        }
        foreach (Node child in node.ChildList)
        {
            Fill(order, child);
        }
    }

    /// <summary>The camera's own part of the window.</summary>
    private int ClipOf(Camera camera)
    {
        if (camera.Viewport == new Vector4(0, 0, 1, 1))
        {
            return 0;
        }
        Vector4 view = camera.Viewport;
        var size = new Vector4(game.Screen.Width, game.Screen.Height, game.Screen.Width, game.Screen.Height);
        float top = camera.IsOpenAbove ? 0 : 1 - view.Y - view.W;
        List.Clips.Add(size * new Vector4(view.X, top, view.X + view.Z, 1 - view.Y));
        return List.Clips.Count - 1;
    }

    private int ClipOf(Mask mask, Camera camera, int whole)
    {
        if (!clips.TryGetValue((mask, camera), out int index))
        {
            Mask? outer = mask.Node.Mask;
            Vector4 around = List.Clips[outer == null ? whole : ClipOf(outer, camera, whole)], box = mask.Pixels(camera);
            float left = Math.Max(box.X, around.X), top = Math.Max(box.Y, around.Y);
            // Boxes that don't overlap leave an empty one, not one that is inside out.
            box = new(left, top, Math.Max(left, Math.Min(box.Z, around.Z)), Math.Max(top, Math.Min(box.W, around.W)));
            index = List.Clips.Count;
            List.Clips.Add(box);
            clips.Add((mask, camera), index);
        }
        return index;
    }
}
