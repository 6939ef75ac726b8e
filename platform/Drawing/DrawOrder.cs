using System.Runtime.InteropServices;

namespace Lanterns.Platform;

/// <summary>
/// What one camera sees, from the furthest to the nearest; what is equally near is drawn in the order of the tree. It
/// is kept from frame to frame: only what is new or has changed is examined and sorted again.
/// </summary>
internal sealed class DrawOrder(Camera camera)
{
    /// <summary>These never move. Only the places are sorted, which are small.</summary>
    private readonly List<Item> items = [];
    private readonly Stack<int> free = [];
    private readonly List<Place> places = [];
    private readonly List<Place> strays = [];
    private Matrix4x4 view;
    private int last;

    /// <summary>The layers that the camera saw when this was made.</summary>
    public int Layers { get; } = camera.Layers;

    public Span<Place> Places => CollectionsMarshal.AsSpan(places);

    public Span<Item> Items => CollectionsMarshal.AsSpan(items);

    public void Add(Visual visual)
    {
        if (!camera.Sees(visual.Node))
        {
            return;
        }
        if (places.Count == places.Capacity)
        {
            // Before growing, drops those that have gone since the last time this was sorted.
            places.RemoveAll(place => Items[place.Item].IsGone && Free(place.Item));
        }
        if (!free.TryPop(out int item))
        {
            item = items.Count;
            items.Add(default);
        }
        Items[item] = new(visual);
        places.Add(new(0, item, 0));
    }

    /// <param name="frame">the number of this frame</param>
    public void Sort(int frame)
    {
        Vector4 ahead = camera.Ahead;
        bool isStill = view == camera.Matrix && last == frame - 1;
        (view, last) = (camera.Matrix, frame);
        Span<Item> items = Items;
        Span<Place> span = Places;
        int count = 0;
        strays.Clear();
        foreach (Place old in span)
        {
            Place place = old;
            ref Item item = ref items[place.Item];
            if (!isStill || item.HasChanged)
            {
                if (item.IsGone)
                {
                    Free(place.Item);
                    continue;
                }
                item.Look(ahead, ref place);
            }
            if (count > 0 && place.IsBehind(span[count - 1]))
            {
                // One of the two is out of order: the previous one, if this one fits behind the one before that.
                bool isOther = count == 1 || !place.IsBehind(span[count - 2]);
                strays.Add(isOther ? span[count - 1] : place);
                if (isOther)
                {
                    span[count - 1] = place;
                }
                continue;
            }
            span[count++] = place;
        }
        CollectionsMarshal.SetCount(places, count + strays.Count);
        if (strays.Count > 0)
        {
            strays.Sort();
            Merge(Places, count);
        }
    }

    /// <summary>Merges the strays into the others, starting at the end.</summary>
    private void Merge(Span<Place> span, int count)
    {
        for (int left = strays.Count - 1, i = span.Length - 1; left >= 0; i--)
        {
            span[i] = count > 0 && strays[left].IsBehind(span[count - 1]) ? span[--count] : strays[left--];
        }
    }

    private bool Free(int item)
    {
        Items[item] = default;
        free.Push(item);
        return true;
    }

    /// <param name="Depth">the distance from the camera</param>
    /// <param name="Item">its number in <see cref="Items"/></param>
    /// <param name="Rank">in the tree</param>
    public readonly record struct Place(float Depth, int Item, long Rank) : IComparable<Place>
    {
        /// <summary>Whether the other one covers it.</summary>
        public bool IsBehind(in Place other) => Depth != other.Depth ? Depth > other.Depth : Rank < other.Rank;

        public int CompareTo(Place other) => IsBehind(other) ? -1 : other.IsBehind(this) ? 1 : 0;
    }

    public struct Item(Visual visual)
    {
        public readonly Visual Visual = visual;
        public bool IsShown;

        /// <inheritdoc cref="Node.Mask"/>
        public Mask? Mask;

        /// <summary>
        /// What it showed in the last frame: the first of its quads, and how many; -1 if it has to be painted again.
        /// </summary>
        public int First, Quads = -1;

        /// <summary>The clip of its quads.</summary>
        public int Clip;

        private readonly Node node = visual.Node;
        private readonly int presence = visual.PresenceId;
        private readonly int index = visual.Node.ComponentList.IndexOf(visual);
        private int changes = visual.Node.Changes - 1;

        public readonly bool HasChanged => changes != node.Changes;

        public readonly bool IsGone => presence != Visual.PresenceId;

        /// <summary>What isn't shown keeps its old place.</summary>
        public void Look(Vector4 ahead, ref Place place)
        {
            IsShown = Visual.IsShown;
            if (IsShown)
            {
                place = new(Camera.DepthOf(node, ahead), place.Item, node.Rank + index);
            }
            (Mask, changes, Quads) = (node.Mask, node.Changes, -1);
        }
    }
}
