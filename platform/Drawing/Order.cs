namespace Lanterns.Platform;

/// <summary>
/// What one camera sees, from the furthest to the nearest; equally near ones lie over each other as they stand in the tree.
/// Kept from frame to frame, since little changes its place in one.
/// </summary>
internal sealed class Order(Camera camera)
{
    private readonly List<Item> items = [];

    public Camera Camera { get; } = camera;

    /// <summary>The layers that the camera saw when this was made.</summary>
    public int Layers { get; } = camera.Layers;

    public ReadOnlySpan<Item> Items => System.Runtime.InteropServices.CollectionsMarshal.AsSpan(items);

    public void Add(Visual visual, Mask? mask) => items.Add(new(visual, mask, items.Count));

    public void Sort()
    {
        Span<Item> span = System.Runtime.InteropServices.CollectionsMarshal.AsSpan(items);
        bool isSorted = true;
        for (int i = 0; i < span.Length; i++)
        {
            span[i].Depth = Camera.DepthOf(span[i].Visual.Node);
            isSorted &= i == 0 || span[i - 1].CompareTo(span[i]) <= 0;
        }
        if (!isSorted)
        {
            span.Sort();
        }
    }

    public struct Item(Visual visual, Mask? mask, int index) : IComparable<Item>
    {
        public readonly Visual Visual = visual;
        public readonly Mask? Mask = mask;
        public float Depth;

        public readonly int CompareTo(Item other) =>
            Depth != other.Depth ? other.Depth.CompareTo(Depth) : index.CompareTo(other.Index);

        private readonly int Index => index;
    }
}
