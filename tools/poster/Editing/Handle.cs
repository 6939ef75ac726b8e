using System.Numerics;

namespace Lanterns.Posters;

/// <summary>Something that the mouse takes hold of and carries. Where it was held it stays under the pointer.</summary>
internal abstract class Handle
{
    private Vector2 offset;

    public Vector2 Position { get; protected set; }

    public void Press(Vector2 pointer) => offset = Position - pointer;

    public void Drag(Vector2 pointer) => Move(pointer + offset);

    protected abstract void Move(Vector2 to);
}
