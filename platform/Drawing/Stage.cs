namespace Lanterns.Platform;

/// <summary>Turns the tree into a draw list. What is shown is looked up anew only when the tree has changed.</summary>
public sealed partial class Stage
{
    private readonly Game game;
    private readonly List<(Visual Visual, Mask? Mask)> visuals = [];
    private readonly List<(TouchArea Area, Mask? Mask)> areas = [];
    private readonly List<Camera> cameras = [];
    private readonly List<Order> orders = [];
    private readonly Dictionary<(Mask, Camera), int> clips = [];
    private readonly Painter painter;
    private int version = -1;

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
            LookUp();
            return cameras;
        }
    }

    /// <summary>Everything that can be touched, in the order of the tree, each with the mask around it.</summary>
    public IReadOnlyList<(TouchArea Area, Mask? Mask)> TouchAreas
    {
        get
        {
            LookUp();
            return areas;
        }
    }

    public DrawList Draw()
    {
        LookUp();
        List.Clear(game.Screen);
        clips.Clear();
        for (int i = 0; i < cameras.Count; i++)
        {
            Camera camera = cameras[i];
            if (!camera.Enabled)
            {
                continue;
            }
            camera.Reset();
            painter.Begin(camera.Matrix, camera.IsDeep);
            int whole = ClipOf(camera);
            Order order = OrderOf(i);
            order.Sort();
            foreach (ref readonly Order.Item item in order.Items)
            {
                if (item.Visual.Enabled && item.Visual.Color.A > 0)
                {
                    painter.Paint(item.Visual, item.Depth, item.Mask == null ? whole : ClipOf(item.Mask, camera, whole));
                }
            }
        }
        return List;
    }

    private Order OrderOf(int index)
    {
        Camera camera = cameras[index];
        if (index < orders.Count && orders[index].Layers == camera.Layers)
        {
            return orders[index];
        }
        var order = new Order(camera);
        foreach ((Visual visual, Mask? mask) in visuals)
        {
            if (camera.Sees(visual.Node))
            {
                order.Add(visual, mask);
            }
        }
        if (index < orders.Count)
        {
            orders[index] = order;
        }
        else
        {
            orders.Add(order);
        }
        return order;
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
        List.Clips.Add(size * new Vector4(view.X, 1 - view.Y - view.W, view.X + view.Z, 1 - view.Y));
        return List.Clips.Count - 1;
    }

    private int ClipOf(Mask mask, Camera camera, int whole)
    {
        if (!clips.TryGetValue((mask, camera), out int index))
        {
            Mask? outer = mask.Node.Parent?.GetAbove<Mask>();
            Vector4 around = List.Clips[outer == null ? whole : ClipOf(outer, camera, whole)], box = mask.Pixels(camera);
            box = new(
                Math.Max(box.X, around.X), Math.Max(box.Y, around.Y), Math.Min(box.Z, around.Z), Math.Min(box.W, around.W));
            index = List.Clips.Count;
            List.Clips.Add(box);
            clips.Add((mask, camera), index);
        }
        return index;
    }

    private void LookUp()
    {
        if (version == game.World.Version)
        {
            return;
        }
        version = game.World.Version;
        visuals.Clear();
        areas.Clear();
        cameras.Clear();
        orders.Clear();
        LookUp(game.World.Root, null);
    }

    private void LookUp(Node node, Mask? mask)
    {
        if (!node.IsActiveInTree)
        {
            return;
        }
        Mask? inner = mask;
        foreach (Component component in node.Components)
        {
            switch (component)
            {
                case Visual visual:
                    visuals.Add((visual, mask));
                    break;
                case TouchArea area:
                    areas.Add((area, mask));
                    break;
                case Mask own:
                    inner = own;
                    break;
                case Camera camera:
                    int place = cameras.FindLastIndex(other => other.Order <= camera.Order);
                    cameras.Insert(place + 1, camera);
                    break;
            }
        }
        foreach (Node child in node.Children)
        {
            LookUp(child, inner);
        }
    }
}
