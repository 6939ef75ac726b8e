using System.Numerics;

namespace Lanterns.Posters;

/// <summary>Something that can be dragged with the mouse. The point where it was grabbed stays under the pointer.</summary>
internal abstract class Handle
{
    private Vector2 offset;

    public virtual Vector2 Position { get; protected set; }

    public void Press(Vector2 pointer) => offset = Position - pointer;

    public void Drag(Vector2 pointer) => Move(pointer + offset);

    protected abstract void Move(Vector2 to);
}
