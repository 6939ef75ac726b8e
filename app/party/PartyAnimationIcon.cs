namespace Lanterns.App;

/// <summary>
/// The figure on a cell of the grid. While it is dragged, it rises and grows above its shadow. When it is dropped, it flies to its
/// cell.
/// </summary>
public sealed class PartyAnimationIcon : Component
{
    /// <summary>The height and size while it is dragged, and how fast they change in a second.</summary>
    private const float High = 60, Large = 1.36f, RiseSpeed = 600, GrowSpeed = 2;

    /// <summary>The share of the way to its cell that is left after a second.</summary>
    private const float Left = 1e-8f;

    /// <summary>In front of everything else on the screen.</summary>
    private const float Near = -50;

    [Child("Feet")] private readonly Node feet = null!;
    [Child("Feet/Shadow")] private readonly Node shadow = null!;
    [Child("Feet/Icon")] private readonly Node holder = null!;

    private Button handle = null!;

    /// <summary>The figure; null on an empty cell.</summary>
    public Node? AniIcon { get; private set; }

    /// <summary>The figure stands on its cell, or there is none.</summary>
    public bool HasLanded => AniIcon == null || (!handle.IsPressed && holder.Y == 0 && feet.Position == Vector3.Zero);

    /// <summary>Puts a figure on the cell; null for none.</summary>
    public void Set(Node? icon)
    {
        AniIcon?.Destroy();
        Take(icon);
        (feet.Position, holder.Position, holder.Scale) = (Vector3.Zero, Vector3.Zero, Vector3.One);
    }

    /// <summary>Exchanges two figures. Each flies from where it is now.</summary>
    public void Exchange(PartyAnimationIcon other)
    {
        Node? mine = AniIcon;
        (Vector3 place, float height, Vector3 size) = (feet.WorldPosition, holder.Y, holder.Scale);
        Take(other.AniIcon);
        (feet.WorldPosition, holder.Y, holder.Scale) = (other.feet.WorldPosition, other.holder.Y, other.holder.Scale);
        other.Take(mine);
        (other.feet.WorldPosition, other.holder.Y, other.holder.Scale) = (place, height, size);
    }

    /// <summary>Puts the button back on its cell, while the figure stays in the air.</summary>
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
        // The friend's icon has a shadow only in the air.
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
