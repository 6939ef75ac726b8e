using System.Runtime.InteropServices;

namespace Lanterns.Desktop.Drawing;

/// <summary>A corner as the graphics card takes it. Its colour is premultiplied.</summary>
[StructLayout(LayoutKind.Sequential)]
internal struct Vertex : IVertexType
{
    public static readonly VertexDeclaration Layout = new(
        new VertexElement(0, VertexElementFormat.Vector2, VertexElementUsage.Position, 0),
        new VertexElement(8, VertexElementFormat.Color, VertexElementUsage.Color, 0),
        new VertexElement(12, VertexElementFormat.Vector2, VertexElementUsage.TextureCoordinate, 0));

    public Vector2 Place;
    public uint Color;
    public Vector2 Piece;

    readonly VertexDeclaration IVertexType.VertexDeclaration => Layout;
}
