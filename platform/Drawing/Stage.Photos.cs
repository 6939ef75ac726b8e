namespace Lanterns.Platform;

/// <content>Pictures of what is shown: for sharing, and for words that are drawn once and then moved as a picture.</content>
public sealed partial class Stage
{
    /// <summary>Set by the program that has a window.</summary>
    public IDarkroom? Darkroom { get; set; }

    /// <summary>The whole screen as a PNG file. Null without a window.</summary>
    public byte[]? Photograph() => Darkroom?.Develop(Draw(), game.Screen.Width, game.Screen.Height);

    /// <summary>
    /// One object with everything below it, on a transparent background. It may be inactive, or a template; its place
    /// is the middle of the picture.
    /// </summary>
    /// <param name="width">in pixels</param>
    /// <param name="scale">pixels a unit</param>
    /// <returns>an empty texture of this size without a window</returns>
    public Texture Photograph(Node node, int width, int height, float scale = 1)
    {
        if (Darkroom == null)
        {
            return new(node.Name, width, height, scale);
        }
        var list = new DrawList { IsClear = true };
        list.Clear(new(width, height));
        var alone = new Painter(list);
        alone.Begin(Matrix4x4.CreateTranslation(-node.WorldPosition) *
            new Matrix4x4(scale, 0, 0, 0, 0, -scale, 0, 0, 0, 0, 0, 0, width / 2f, height / 2f, 0, 1));
        foreach (Visual visual in node.GetAll<Visual>()
            .Where(visual => visual.Enabled && visual.Color.A > 0 && IsOn(visual.Node, node))
            .OrderByDescending(static visual => visual.Node.Matrix.M43))
        {
            alone.Paint(visual, 1, 0);
        }
        return new(node.Name, Darkroom.Develop(list, width, height), scale);
    }

    private static bool IsOn(Node node, Node top) => node == top || node.Active && IsOn(node.Parent!, top);
}
