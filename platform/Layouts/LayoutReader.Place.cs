namespace Lanterns.Platform;

/// <content>A node's place: the attributes that all elements have.</content>
internal sealed partial class LayoutReader
{
    private static readonly HashSet<string> PlaceAttributes =
        ["name", "at", "scale", "turn", "active", "layer", "anchor"];

    private void Place(Tag tag, Node node, bool inThousandths)
    {
        Vector3 at = tag.Take("at", Vector3.Zero), scale = tag.Take("scale", Vector3.One);
        scale.Z = 1;
        // Lists count in thousandths of a unit, but layouts don't have to.
        float unit = inThousandths ? 0.001f : 1;
        node.Position = new(at.X * unit, at.Y * unit, at.Z);
        node.Scale = new(scale.X * unit, scale.Y * unit, scale.Z);
        if (tag.Take("turn") is { } turn && Value(turn.Contains(',') ? turn : $"0,0,{turn}", typeof(Vector3), tag) is Vector3 angles)
        {
            node.Angles = angles;
        }
        node.Active = tag.Take("active", true);
        if (tag.Take("anchor") is { } anchor)
        {
            node.Add(new Anchor { Edges = anchor });
        }
    }
}
