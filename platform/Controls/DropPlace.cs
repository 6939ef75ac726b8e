namespace Lanterns.Platform;

/// <summary>Takes what a finger carries there: see <see cref="Carry"/>.</summary>
public sealed class DropPlace : Component
{
    /// <summary>Shown while something is held over it.</summary>
    public Node? Aimed { get; set; }

    /// <summary>Whether it takes this one; left out, it takes anything.</summary>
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
