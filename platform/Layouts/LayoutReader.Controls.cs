/*
 * These methods build the controls that consist of several nodes: each adds its main component,
 * makes the parts it needs and links them to it. Attributes for the parts are taken from the tag
 * first, with defaults where the layout gives none. Set then hands the remaining attributes to the
 * component, so they can override what was assigned before. The layout's own children come last
 * and so stand after the built-in parts.
 */
namespace Lanterns.Platform;

/// <content>Elements that bring children of their own.</content>
internal sealed partial class LayoutReader
{
    /// <summary>
    /// Lists are scaled by this, so places inside them are a thousand times smaller: 0.164 from row to row, not 164.
    /// </summary>
    private const float Thousand = 1000;

    /// <summary>The least side of a button's touch area, however small its picture is.</summary>
    private const float Fingertip = 80;

    private static Sprite AddSprite(Node node, Picture? picture, Vector2 size)
    {
        Sprite sprite = node.Add<Sprite>();
        (sprite.Picture, sprite.Size) = (picture, size);
        return sprite;
    }

    /// <summary>
    /// Gives null if there is no such picture; Value has then reported it, and the sprite is made
    /// without one.
    /// </summary>
    private Picture? TakePicture(Tag tag, string attribute, string otherwise) =>
        Value(tag.Take(attribute) ?? otherwise, typeof(Picture), tag) as Picture;

    private void MakeScroll(Tag tag, Node node)
    {
        ScrollArea area = node.Add<ScrollArea>();
        // Place has already set the node's scale, so this multiplies it. Everything measured
        // inside the node must be divided by the same number to keep its size on screen.
        node.Scale = new(node.Scale.X * Thousand, node.Scale.Y * Thousand, 1);
        var content = new Node("Content", node);
        content.Add<Mask>().Frame = node;
        area.Content = content;
        var bottom = new Node("BottomMask", new Node("Masks", node));
        // A size of 600,900 in the layout becomes 0.6,0.9 here, which the node's scale brings back
        // to 600,900.
        Vector2 size = tag.Take("size", Vector2.Zero) / Thousand;
        area.IsSideways = tag.Take("sideways", false);
        area.Size = size;
        area.VisibleLength = area.IsSideways ? size.X : size.Y;
        area.ContentLength = tag.Take("length", 0f) / Thousand;
        // Moves the area half its width to the right: with a width of 600 the center shifts by
        // 0.3, so the area reaches as far left as it did at its middle before.
        if (tag.Take("left", false))
        {
            area.Center += new Vector2(size.X / 2, 0);
        }
        bottom.Y = -size.Y;
        Set(tag, area);
        // The last argument makes the children's places and scales count in thousandths too, so
        // layouts can keep writing whole units.
        AddInside(tag.Children, node, content, true);
    }

    private void MakeScrollBar(Tag tag, Node node)
    {
        ScrollBar bar = node.Add<ScrollBar>();
        Vector2 size = tag.Take("size", new Vector2(24, 600));
        bar.Background = AddSprite(new("Background", node), TakePicture(tag, "back", "scroll-groove"), size);
        bar.Thumb = AddSprite(new("Thumb", node), TakePicture(tag, "sprite", "scroll-thumb"), new(size.X, 96));
        bar.Size = size;
        Set(tag, bar);
        AddChildren(tag, node);
    }

    private void MakeSlider(Tag tag, Node node)
    {
        Slider slider = node.Add<Slider>();
        Vector2 size = tag.Take("size", new Vector2(500, 26));
        // The groove is longer than the track by its own height: 500 by 26 gives 526 by 26, which
        // leaves 13 at either end.
        AddSprite(new("Background", node), TakePicture(tag, "back", "trough-paper"), size + new Vector2(size.Y, 0));
        slider.Fill = AddSprite(new("Fill", node), TakePicture(tag, "sprite", "fill-teal"), size * new Vector2(1, 0.8f));
        slider.Knob = new("Knob", node);
        AddSprite(slider.Knob, TakePicture(tag, "knob", "knob"), default);
        // High enough for a finger, which is thicker than the track.
        slider.Size = size with { Y = Math.Max(size.Y, 96) };
        // Here and in the field below, the short attribute names stand for the handler properties
        // of the component.
        Set(tag, slider, [("change", "ChangeHandler")]);
        AddChildren(tag, node);
    }

    private void MakeGauge(Tag tag, Node node)
    {
        Gauge gauge = node.Add<Gauge>();
        Vector2 size = tag.Take("size", new Vector2(300, 32));
        float edge = size.Y / 10;
        AddSprite(new("Background", node), TakePicture(tag, "back", "trough-paper"), size);
        // The fill starts at its left edge and leaves a rim of a tenth of the height. For 300 by
        // 32 the rim is 3.2, so the fill begins at -146.8 and is 293.6 long.
        Node fill = new("Fill", node) { X = edge - size.X / 2 };
        gauge.Fill = AddSprite(fill, TakePicture(tag, "sprite", "fill-teal"), size - new Vector2(2 * edge));
        // With the pivot at the left end, a change of width moves only the right end.
        gauge.Fill.Pivot = new(0, 0.5f);
        gauge.Length = size.X - 2 * edge;
        Set(tag, gauge);
        AddChildren(tag, node);
    }

    private void MakeField(Tag tag, Node node)
    {
        TextField field = node.Add<TextField>();
        Vector2 size = tag.Take("size", new Vector2(600, 96));
        field.Face = AddSprite(node, TakePicture(tag, "sprite", "field"), size);
        field.Size = size;
        // The text is aligned left, so its node stands at the left edge of the field, moved in by
        // the margin.
        Node words = new("Text", node) { X = TextField.Margin - size.X / 2 };
        field.Text = words.Add<Text>();
        field.Text.Align = Align.Left;
        field.Text.Color = tag.Take("color", Color.Parse("5E3F38"));
        field.Text.Size = tag.Take("letters", 40f);
        // Caret and line take their measures from the letters: at size 40 the caret is 48 high and
        // the line lies 22 below the middle. Both start out disabled.
        TextureQuad caret = new Node("Caret", node).Add<TextureQuad>();
        (caret.Size, caret.Color, caret.Enabled) = (new(4, field.Text.Size * 1.2f), field.Text.Color, false);
        field.Caret = caret;
        field.Line = new Node("Line", node) { Y = -field.Text.Size * 0.55f }.Add<TextureQuad>();
        (field.Line.Size, field.Line.Pivot, field.Line.Color, field.Line.Enabled) = (new(0, 3), new(0, 0.5f), field.Text.Color, false);
        Set(tag, field, [("change", "ChangeHandler"), ("done", "DoneHandler"), ("room", "MaxWidth")]);
        AddChildren(tag, node);
        // Looked up only now, because the hint is one of the children that the layout has just
        // added.
        field.Hint = node.Find("Hint");
    }
}
