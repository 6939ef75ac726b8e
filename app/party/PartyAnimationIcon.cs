namespace Lanterns.App;

/// <summary>
/// Whoever stands on a cell of the grid. Under the finger they rise and grow, and their shadow stays on the ground; let go, they
/// fly to the cell that they belong to now.
/// </summary>
public sealed class PartyAnimationIcon : Component
{
    /// <summary>How high they rise and how large they become, and units and sizes a second.</summary>
    private const float High = 60, Large = 1.36f, RiseSpeed = 600, GrowSpeed = 2;

    /// <summary>How much of the way home is left after a second.</summary>
    private const float Left = 1e-8f;

    /// <summary>Nearer than anything else on the screen.</summary>
    private const float Near = -50;

    [Child("Feet")] private readonly Node feet = null!;
    [Child("Feet/Shadow")] private readonly Node shadow = null!;
    [Child("Feet/Icon")] private readonly Node holder = null!;

    private Button handle = null!;

    /// <summary>The figure; null on an empty cell.</summary>
    public Node? AniIcon { get; private set; }

    /// <summary>They stand on their cell, if there is anybody.</summary>
    public bool HasLanded => AniIcon == null || (!handle.IsPressed && holder.Y == 0 && feet.Position == Vector3.Zero);

    /// <summary>Somebody takes the cell, or nobody.</summary>
    public void Set(Node? icon)
    {
        AniIcon?.Destroy();
        Take(icon);
        (feet.Position, holder.Position, holder.Scale) = (Vector3.Zero, Vector3.Zero, Vector3.One);
    }

    /// <summary>Two change places, each from where they are right now.</summary>
    public void Exchange(PartyAnimationIcon other)
    {
        Node? mine = AniIcon;
        (Vector3 place, float height, Vector3 size) = (feet.WorldPosition, holder.Y, holder.Scale);
        Take(other.AniIcon);
        (feet.WorldPosition, holder.Y, holder.Scale) = (other.feet.WorldPosition, other.holder.Y, other.holder.Scale);
        other.Take(mine);
        (other.feet.WorldPosition, other.holder.Y, other.holder.Scale) = (place, height, size);
    }

    /// <summary>The button goes back to its cell; whoever is carried stays in the air.</summary>
    public void LetGo()
    {
        Vector3 place = feet.WorldPosition;
        handle.Node.Position = handle.Node.Position with { X = 0, Y = 0 };
        feet.WorldPosition = place;
    }

    protected override void OnCreated() => handle = Node.GetAbove<Button>()!;

    protected override void OnLateFrame()
    {
        bool isUp = handle.IsPressed;
        holder.Y = Step(holder.Y, isUp ? High : 0, RiseSpeed * Delta);
        float size = Step(holder.Scale.X, isUp ? Large : 1, GrowSpeed * Delta);
        holder.Scale = new(size, size, 1);
        Vector3 way = feet.Position * MathF.Pow(Left, Delta);
        feet.Position = way with { Z = 0 };
        if (new Vector2(way.X, way.Y).Length() < 1)
        {
            feet.Position = Vector3.Zero;
        }
        // What only stands for somebody has a shadow in the air alone.
        shadow.Active = AniIcon != null && (!HasLanded || AniIcon.Get<FigureView>() != null);
        Node.Z = HasLanded ? 0 : Near;
    }

    private static float Step(float from, float to, float by) => from < to ? Math.Min(from + by, to) : Math.Max(from - by, to);

    private void Take(Node? icon)
    {
        AniIcon = icon;
        icon?.SetParent(holder);
    }
}
