namespace Lanterns.App;

/// <summary>Lights up the rows, columns and diagonals of a route that have no cover left. It pays nothing: feats do.</summary>
public sealed class RouteLines : Component
{
    /// <summary>How far a line goes on beyond the middles of its ends, and how wide a ring is, in places.</summary>
    private const float Beyond = 0.72f, Ring = 0.85f;

    private const float GrowSeconds = 0.35f, RingPause = 0.1f;

    [Child("Line")] private readonly Node line = null!;
    [Child("Ring")] private readonly Sprite ring = null!;

    private readonly HashSet<int> lit = [];

    /// <summary>Forgets the lines of another route.</summary>
    public void Clear()
    {
        lit.Clear();
        StopTasks();
        foreach (Node part in Node.Children.Where(part => part != line && part != ring.Node).ToArray())
        {
            part.Destroy();
        }
    }

    /// <param name="step">from place to place</param>
    /// <param name="isOpen">of each place, row by row</param>
    /// <param name="grows">the player looks on while they come</param>
    public void Show(int side, float step, bool[] isOpen, bool grows)
    {
        int[][] lines = [.. LinesOf(side)];
        for (int i = 0; i < lines.Length; i++)
        {
            if (Array.TrueForAll(lines[i], place => isOpen[place]) && lit.Add(i))
            {
                StartTask(Light(side, step, lines[i], grows));
            }
        }
    }

    /// <summary>Rows, columns and diagonals, by their places from the upper left on.</summary>
    internal static IEnumerable<int[]> LinesOf(int side)
    {
        int[] places = [.. Enumerable.Range(0, side)];
        return [.. places.Select(i => places.Select(j => i * side + j).ToArray()),
            .. places.Select(i => places.Select(j => j * side + i).ToArray()),
            [.. places.Select(i => i * side + i)], [.. places.Select(i => (i + 1) * (side - 1))]];
    }

    private IEnumerator Light(int side, float step, int[] places, bool grows)
    {
        Vector3 At(int place) => new Vector3(place % side - (side - 1) / 2f, (side - 1) / 2f - place / side, 0) * step;
        (Vector3 start, Vector3 end) = (At(places[0]), At(places[^1]));
        Node way = Copy(line);
        (way.Position, way.Angles) = ((start + end) / 2, new(0, 0, float.RadiansToDegrees(MathF.Atan2(end.Y - start.Y, end.X - start.X))));
        float length = Vector3.Distance(start, end) + Beyond * step;
        foreach ((string part, float size) in new[] { ("Glow", length * 1.25f), ("Edge", length), ("Gold", length - 8), ("Shine", length - 20) })
        {
            Sprite sprite = way.Find<Sprite>(part)!;
            sprite.Size = sprite.Size with { X = size };
        }
        if (grows)
        {
            way.Scale = new(0.05f, 1, 1);
            Game.Tweens.Scale(way, Vector3.One, GrowSeconds);
            yield return RingPause;
        }
        foreach (int place in places)
        {
            Node around = Copy(ring.Node);
            around.Position = At(place) + new Vector3(0, step / 20, 0);
            around.Get<Sprite>()!.Size = new(Ring * step);
            if (grows)
            {
                around.Scale = new(0.8f, 0.8f, 1);
                Game.Tweens.Scale(around, Vector3.One, 0.2f);
                yield return RingPause;
            }
        }
    }

    private Node Copy(Node template)
    {
        Node copy = template.Copy();
        Node.Add(copy);
        copy.Active = true;
        return copy;
    }
}
