namespace Lanterns.Platform;

/// <summary>Turns the tree into a draw list. What is shown is looked up anew only when the tree has changed.</summary>
public sealed class Stage
{
    private readonly Game game;
    private readonly List<(Visual Visual, Mask? Mask)> visuals = [];
    private readonly List<Camera> cameras = [];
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

    /// <summary>Everything that is shown, in the order of the tree, each with the mask around it.</summary>
    public IReadOnlyList<(Visual Visual, Mask? Mask)> Visuals
    {
        get
        {
            LookUp();
            return visuals;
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
            camera.Reset();
            painter.Begin(camera, i);
            foreach ((Visual visual, Mask? mask) in visuals)
            {
                if (visual.Enabled && visual.Color.A > 0 && (camera.Layers >> visual.Node.Layer & 1) != 0)
                {
                    painter.Paint(visual, mask == null ? 0 : ClipOf(mask, camera));
                }
            }
        }
        List.Sort();
        return List;
    }

    private int ClipOf(Mask mask, Camera camera)
    {
        if (!clips.TryGetValue((mask, camera), out int index))
        {
            Vector4 box = mask.Pixels(camera);
            Mask? outer = mask.Node.Parent?.GetAbove<Mask>();
            if (outer != null)
            {
                Vector4 around = List.Clips[ClipOf(outer, camera)];
                box = new(Math.Max(box.X, around.X), Math.Max(box.Y, around.Y), Math.Min(box.Z, around.Z), Math.Min(box.W, around.W));
            }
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
        cameras.Clear();
        LookUp(game.World.Root, null);
        cameras.Sort(static (a, b) => a.Order.CompareTo(b.Order));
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
                case Mask own:
                    inner = own;
                    break;
                case Camera { Enabled: true } camera:
                    cameras.Add(camera);
                    break;
            }
        }
        foreach (Node child in node.Children)
        {
            LookUp(child, inner);
        }
    }
}
