using System.Runtime.InteropServices;

namespace Lanterns.Platform;

/// <summary>
/// What one camera sees, from the furthest to the nearest; equally near ones lie over each other as they stand in the tree.
/// Kept from frame to frame: only what has come or changed is looked at, and put in its place anew.
/// </summary>
internal sealed class Order(Camera camera)
{
    private readonly List<Item> items = [];
    private readonly List<Item> strays = [];
    private Matrix4x4 view;
    private int last;

    /// <summary>The layers that the camera saw when this was made.</summary>
    public int Layers { get; } = camera.Layers;

    public Span<Item> Items => CollectionsMarshal.AsSpan(items);

    public void Add(Visual visual)
    {
        if (!camera.Sees(visual.Node))
        {
            return;
        }
        if (items.Count == items.Capacity)
        {
            // Whoever has gone is still here if nobody has looked since.
            items.RemoveAll(static item => item.IsGone);
        }
        items.Add(new(visual));
    }

    /// <param name="frame">its number; what the one before showed can be taken over</param>
    public void Sort(int frame)
    {
        Span<Item> span = CollectionsMarshal.AsSpan(items);
        Vector4 ahead = camera.Ahead;
        bool isStill = view == camera.Matrix && last == frame - 1;
        (view, last) = (camera.Matrix, frame);
        int count = 0;
        strays.Clear();
        for (int i = 0; i < span.Length; i++)
        {
            ref Item item = ref span[i];
            if (!isStill || item.HasChanged)
            {
                if (item.IsGone)
                {
                    continue;
                }
                item.Look(ahead);
            }
            if (count > 0 && item.CompareTo(span[count - 1]) < 0)
            {
                // One of the two stands wrong: the one before, if this one follows well on the last but one.
                bool isOther = count == 1 || item.CompareTo(span[count - 2]) >= 0;
                strays.Add(isOther ? span[count - 1] : item);
                if (isOther)
                {
                    span[count - 1] = item;
                }
                continue;
            }
            if (count != i)
            {
                span[count] = item;
            }
            count++;
        }
        CollectionsMarshal.SetCount(items, count + strays.Count);
        if (strays.Count > 0)
        {
            Merge(CollectionsMarshal.AsSpan(items), count);
        }
    }

    /// <summary>From the end on: what lies between two strays moves on together.</summary>
    private void Merge(Span<Item> span, int count)
    {
        Span<Item> others = CollectionsMarshal.AsSpan(strays);
        others.Sort();
        for (int left = others.Length - 1; left >= 0; left--)
        {
            int place = span[..count].BinarySearch(others[left]);
            // One that isn't shown keeps its old place, which may be somebody else's by now.
            place = place < 0 ? ~place : place;
            span[place..count].CopyTo(span[(place + left + 1)..]);
            span[place + left] = others[left];
            count = place;
        }
    }

    public struct Item(Visual visual) : IComparable<Item>
    {
        public readonly Visual Visual = visual;
        public float Depth;
        public bool IsShown;

        /// <summary>What it showed in the last frame: the first of its quads, and how many; -1 if it has to be painted anew.</summary>
        public int First, Quads = -1;

        /// <summary>The part of the window that its quads are kept inside.</summary>
        public int Clip;

        private readonly Node node = visual.Node;
        private readonly int stay = visual.Stay;
        private readonly int index = visual.Node.ComponentList.IndexOf(visual);
        private int changes = visual.Node.Changes - 1;
        private long rank;

        public readonly bool HasChanged => changes != node.Changes;

        public readonly bool IsGone => stay != Visual.Stay;

        public void Look(Vector4 ahead)
        {
            IsShown = Visual.IsShown;
            if (IsShown)
            {
                (Depth, rank) = (Camera.DepthOf(node, ahead), node.Rank);
            }
            (changes, Quads) = (node.Changes, -1);
        }

        public readonly int CompareTo(Item other)
        {
            int nearer = other.Depth.CompareTo(Depth);
            return nearer != 0 ? nearer : rank != other.rank ? rank.CompareTo(other.rank) : index.CompareTo(other.index);
        }
    }
}
