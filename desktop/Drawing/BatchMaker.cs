namespace Lanterns.Desktop.Drawing;

/// <summary>
/// Puts the quads of a frame into as few batches as possible. A quad can join an earlier batch with the same texture if
/// it doesn't overlap anything that was drawn since: a list of twenty rows with pictures and words is two batches, not
/// forty.
/// </summary>
internal sealed class BatchMaker
{
    /// <summary>How many batches a quad looks back for one to join.</summary>
    private const int Memory = 12;

    private Batch[] batches = new Batch[64];
    private int[] batchOf = new int[4096];
    private Vertex[] vertices = new Vertex[4096 * 4];
    private int count;

    /// <summary>Quads can't join batches before this one.</summary>
    private int open;

    /// <summary>
    /// The parts of the list that were the same in the last frame, each with the number of its batches. Their vertices
    /// come first, and are only written once.
    /// </summary>
    private readonly List<(StillPart Part, int Batches)> still = [];
    private Batch[] stillBatches = [];
    private int stillQuads;
    private (DrawList? List, int Frame) last;

    public ReadOnlySpan<Batch> Batches => batches.AsSpan(0, count);

    /// <summary>Four for each quad of a batch.</summary>
    public Vertex[] Vertices => vertices;

    public int QuadCount { get; private set; }

    public void Make(DrawList list)
    {
        if (batchOf.Length < list.Count)
        {
            batchOf = new int[list.Count * 2];
            Array.Resize(ref vertices, list.Count * 8);
        }
        if (!KnowsStillParts(list))
        {
            MakeStillParts(list);
        }
        last = (list, list.Frame);
        (count, open) = (0, 0);
        int quad = 0, taken = 0;
        foreach ((StillPart part, int number) in still)
        {
            Choose(list, quad, part.First);
            Take(stillBatches.AsSpan(taken, number));
            batchOf.AsSpan(part.First, part.Count).Fill(-1);
            (quad, taken) = (part.First + part.Count, taken + number);
        }
        Choose(list, quad, list.Count);
        QuadCount = Write(list, stillQuads);
    }

    /// <summary>
    /// Whether the list's still parts are the ones that are known from the last frame. Their places on the list may
    /// have changed.
    /// </summary>
    private bool KnowsStillParts(DrawList list)
    {
        bool isSame = last == (list, list.Frame - 1) && still.Count == list.StillParts.Count;
        for (int i = 0; isSame && i < still.Count; i++)
        {
            StillPart part = list.StillParts[i];
            isSame = (part.Last, part.Count) == (still[i].Part.First, still[i].Part.Count);
            still[i] = (part, still[i].Batches);
        }
        return isSame;
    }

    private void MakeStillParts(DrawList list)
    {
        (count, open) = (0, 0);
        still.Clear();
        batchOf.AsSpan(0, list.Count).Fill(-1);
        foreach (StillPart part in list.StillParts)
        {
            Choose(list, part.First, part.First + part.Count);
            still.Add((part, count - open));
            open = count;
        }
        stillQuads = Write(list, 0);
        if (stillBatches.Length < count)
        {
            stillBatches = new Batch[count * 2];
        }
        Batches.CopyTo(stillBatches);
    }

    private void Take(ReadOnlySpan<Batch> made)
    {
        if (batches.Length < count + made.Length)
        {
            Array.Resize(ref batches, (count + made.Length) * 2);
        }
        made.CopyTo(batches.AsSpan(count));
        count += made.Length;
        open = count;
    }

    private void Choose(DrawList list, int from, int to)
    {
        for (int i = from; i < to; i++)
        {
            batchOf[i] = Choose(in list[i], list.Clips);
        }
    }

    /// <summary>Writes the vertices of all quads that were given a batch, one batch after the other.</summary>
    /// <param name="place">how many quads already have their vertices: the new ones follow</param>
    /// <returns>how many quads have their vertices now</returns>
    private int Write(DrawList list, int place)
    {
        foreach (ref Batch batch in batches.AsSpan(0, count))
        {
            if (batch.First < 0)
            {
                batch.First = place;
                place += batch.Count;
                batch.Count = 0;
            }
        }
        for (int i = 0; i < list.Count; i++)
        {
            if (batchOf[i] >= 0)
            {
                ref Batch batch = ref batches[batchOf[i]];
                Write(in list[i], list.Clips[list[i].Clip], vertices.AsSpan((batch.First + batch.Count++) * 4, 4));
            }
        }
        return place;
    }

    /// <returns>the quad's batch; -1 if the quad can't be seen</returns>
    private int Choose(in Quad quad, List<Vector4> clips)
    {
        Vector2 from = Vector2.Min(Vector2.Min(quad.A, quad.B), Vector2.Min(quad.C, quad.D));
        Vector2 to = Vector2.Max(Vector2.Max(quad.A, quad.B), Vector2.Max(quad.C, quad.D));
        Vector4 clip = clips[quad.Clip];
        // Written so that a quad whose place is NaN counts as outside, too.
        if (!(from.X < clip.Z && from.Y < clip.W && to.X > clip.X && to.Y > clip.Y))
        {
            return -1;
        }
        bool sticksOut = from.X < clip.X || from.Y < clip.Y || to.X > clip.Z || to.Y > clip.W;
        int scissors = quad.Clip != 0 && sticksOut && !CanCut(in quad) ? quad.Clip : 0;
        for (int i = count - 1, furthest = Math.Max(open, count - Memory); i >= furthest; i--)
        {
            ref Batch batch = ref batches[i];
            if (batch.Texture == quad.Texture && batch.Clip == scissors)
            {
                batch.Count++;
                batch.Box = new(
                    MathF.Min(batch.Box.X, from.X), MathF.Min(batch.Box.Y, from.Y),
                    MathF.Max(batch.Box.Z, to.X), MathF.Max(batch.Box.W, to.Y));
                return i;
            }
            if (from.X < batch.Box.Z && from.Y < batch.Box.W && to.X > batch.Box.X && to.Y > batch.Box.Y)
            {
                break;
            }
        }
        if (count == batches.Length)
        {
            Array.Resize(ref batches, count * 2);
        }
        batches[count] = new() { Texture = quad.Texture, Clip = scissors, Box = new(from, to.X, to.Y), First = -1, Count = 1 };
        return count++;
    }

    /// <summary>
    /// An upright quad of one colour can be cut to size here. That saves changing the card's clip, and so a batch.
    /// </summary>
    private static bool CanCut(in Quad quad) =>
        quad.Top == quad.Bottom && quad.A.Y == quad.B.Y && quad.C.Y == quad.D.Y && quad.A.X == quad.D.X && quad.B.X == quad.C.X &&
        quad.A.X < quad.B.X && quad.A.Y < quad.D.Y;

    private static void Write(in Quad quad, Vector4 clip, Span<Vertex> corners)
    {
        uint top = Premultiply(quad.Top, quad.Glows);
        uint bottom = quad.Top == quad.Bottom ? top : Premultiply(quad.Bottom, quad.Glows);
        Vector4 piece = quad.Piece;
        Vector2 a = quad.A, c = quad.C;
        if (quad.Clip != 0 && (a.X < clip.X || a.Y < clip.Y || c.X > clip.Z || c.Y > clip.W) && CanCut(in quad))
        {
            Vector2 size = c - a;
            var texel = new Vector2(piece.Z - piece.X, piece.W - piece.Y) / size;
            Vector2 from = Vector2.Max(a, new(clip.X, clip.Y)), to = Vector2.Min(c, new(clip.Z, clip.W));
            piece = new(
                piece.X + (from.X - a.X) * texel.X, piece.Y + (from.Y - a.Y) * texel.Y,
                piece.Z - (c.X - to.X) * texel.X, piece.W - (c.Y - to.Y) * texel.Y);
            Set(ref corners[0], from, top, piece.X, piece.Y);
            Set(ref corners[1], new(to.X, from.Y), top, piece.Z, piece.Y);
            Set(ref corners[2], to, bottom, piece.Z, piece.W);
            Set(ref corners[3], new(from.X, to.Y), bottom, piece.X, piece.W);
            return;
        }
        Set(ref corners[0], a, top, piece.X, piece.Y);
        Set(ref corners[1], quad.B, top, piece.Z, piece.Y);
        Set(ref corners[2], c, bottom, piece.Z, piece.W);
        Set(ref corners[3], quad.D, bottom, piece.X, piece.W);
    }

    private static void Set(ref Vertex corner, Vector2 place, uint color, float x, float y)
    {
        corner.Place = place;
        corner.Color = color;
        corner.Piece = new(x, y);
    }

    /// <summary>
    /// With an alpha of 0, a premultiplied colour only adds its light: so glowing quads don't need batches of their
    /// own.
    /// </summary>
    private static uint Premultiply(uint color, bool glows)
    {
        uint alpha = color >> 24;
        if (alpha == 255)
        {
            return glows ? color & 0xFFFFFF : color;
        }
        // Red and blue at once, then green; the division by 255 is done by shifts.
        uint redBlue = (color & 0xFF00FF) * alpha + 0x800080;
        redBlue = (redBlue + (redBlue >> 8 & 0xFF00FF)) >> 8 & 0xFF00FF;
        uint green = (color >> 8 & 0xFF) * alpha + 0x80;
        green = (green + (green >> 8)) >> 8 & 0xFF;
        return redBlue | green << 8 | (glows ? 0 : alpha << 24);
    }
}
