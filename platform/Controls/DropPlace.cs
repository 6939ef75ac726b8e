namespace Lanterns.Platform;

/// <summary>A place where the player can drop a <see cref="Carry"/>.</summary>
public sealed class DropPlace : Component
{
    /// <summary>Shown while something is held over it.</summary>
    public Node? Aimed { get; set; }

    /// <summary>Whether a certain one can be dropped here; any, if not set.</summary>
    public Func<Carry, bool>? Takes { get; set; }

    protected internal override void OnCreated() => Aim(false);

    protected internal override void OnEnabled() => Game.Own<List<DropPlace>>().Add(this);

    protected internal override void OnDisabled()
    {
        Game.Own<List<DropPlace>>().Remove(this);
        Aim(false);
    }

    internal void Aim(bool isAimed) => Aimed?.Active = isAimed;
}
