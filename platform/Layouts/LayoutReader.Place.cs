namespace Lanterns.Platform;

/// <content>Where a node is: the attributes that every element knows.</content>
internal sealed partial class LayoutReader
{
    private static readonly HashSet<string> PlaceAttributes =
        ["name", "at", "scale", "turn", "active", "layer", "anchor", "repeat", "step", "columns"];

    private static void Place(Tag tag, Node node, bool inThousandths)
    {
        Vector3 at = tag.Take("at", Vector3.Zero), scale = tag.Take("scale", Vector3.One);
        scale.Z = 1;
        // Lists count in thousandths of a unit; who writes a layout needn't.
        float unit = inThousandths ? 0.001f : 1;
        node.Position = new(at.X * unit, at.Y * unit, at.Z);
        node.Scale = new(scale.X * unit, scale.Y * unit, scale.Z);
        if (tag.Take("turn") is { } turn)
        {
            string[] parts = turn.Split(',');
            node.Angles = parts.Length == 3
                ? new(Number(parts[0]), Number(parts[1]), Number(parts[2]))
                : new(0, 0, Number(turn));
        }
        node.Active = tag.Take("active", true);
        if (tag.Take("anchor") is { } anchor)
        {
            node.Add(new Anchor { Edges = anchor });
        }
    }
}
