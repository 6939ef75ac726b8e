/*
 * Kinds maps each element name to the method that turns its tag into components on a node already
 * made and placed. Plain elements go through Fill, which adds one component, sets its properties
 * and then adds the children. Labels and buttons have methods of their own here, and composite
 * controls have theirs beside them. Each maker must take the attributes it understands, because
 * Make reports those that are left when it returns.
 */
namespace Lanterns.Platform;

/// <content>The elements, and how each is made.</content>
internal sealed partial class LayoutReader
{
    /// <summary>
    /// Names here begin with a small letter, since Add treats a capital as the name of a component
    /// class. The reader is passed as an argument, so one table serves all readers.
    /// </summary>
    private static readonly Dictionary<string, Action<LayoutReader, Tag, Node>> Kinds = new()
    {
        ["layout"] = static (reader, tag, node) => reader.AddChildren(tag, node),
        ["scene"] = static (reader, tag, node) => reader.AddChildren(tag, node),
        ["node"] = static (reader, tag, node) => reader.AddChildren(tag, node),
        ["camera"] = static (reader, tag, node) => reader.Fill<Camera>(tag, node),
        ["sprite"] = static (reader, tag, node) => reader.Fill<Sprite>(tag, node, ("sprite", "Picture")),
        ["quad"] = static (reader, tag, node) => reader.Fill<TextureQuad>(tag, node),
        ["text"] = static (reader, tag, node) => reader.Fill<Text>(tag, node, ("text", "Words")),
        ["label"] = static (reader, tag, node) => reader.MakeLabel(tag, node),
        ["mask"] = static (reader, tag, node) => reader.Fill<Mask>(tag, node),
        ["area"] = static (reader, tag, node) => reader.Fill<TouchArea>(tag, node),
        ["place"] = static (reader, tag, node) => reader.Fill<PlaceView>(tag, node),
        ["figure"] = static (reader, tag, node) => reader.Fill<FigureView>(tag, node),
        ["particles"] = static (reader, tag, node) => reader.Fill<Particles>(tag, node),
        ["button"] = static (reader, tag, node) => reader.MakeButton(tag, node),
        ["scroll"] = static (reader, tag, node) => reader.MakeScroll(tag, node),
        ["scrollbar"] = static (reader, tag, node) => reader.MakeScrollBar(tag, node),
        ["slider"] = static (reader, tag, node) => reader.MakeSlider(tag, node),
        ["gauge"] = static (reader, tag, node) => reader.MakeGauge(tag, node),
        ["field"] = static (reader, tag, node) => reader.MakeField(tag, node),
    };

    /// <param name="names">attributes whose properties have other names</param>
    private void Fill<T>(Tag tag, Node node, params (string Attribute, string Property)[] names)
        where T : Component, new()
    {
        // Attributes are set before the children are made, so the children are added to a
        // component that has its values.
        Set(tag, node.Add<T>(), names);
        AddChildren(tag, node);
    }

    private void Set(Tag tag, Component component, (string Attribute, string Property)[] names)
    {
        // Renamed attributes go first and are taken from the tag, so the pass by equal names below
        // doesn't see them again. The property must exist on the component, as the lookup isn't
        // checked.
        foreach ((string attribute, string property) in names)
        {
            if (tag.Take(attribute) is { } text)
            {
                Set(tag, component, Members.Find(component.GetType(), property)!, text);
            }
        }
        Set(tag, component);
    }

    /// <summary>A sprite whose picture is words. They take the same attributes as a text.</summary>
    private void MakeLabel(Tag tag, Node node)
    {
        Sprite sprite = node.Add<Sprite>();
        Text text = node.Add<Text>();
        // Taken before Set runs, so the label's name doesn't end up as the words of the text.
        string name = tag.Take("text") ?? "";
        if (layouts.Labels[name] is { } label)
        {
            // The picture is named by what follows the first slash: "menu/start" gives "start".
            // Without a slash IndexOf returns -1, so the part from 0 on is the whole name.
            sprite.Picture = new(name[(name.IndexOf('/') + 1)..], null) { Label = label };
        }
        else
        {
            tag.Complain($"there is no label \"{name}\"");
        }
        // The remaining attributes go to the text and not to the sprite, even when the label
        // wasn't found.
        Set(tag, text);
        AddChildren(tag, node);
    }

    /// <summary>
    /// Adds the children to the moving part, but components and what stands inside "fixed" to the frame.
    /// </summary>
    private void AddInside(IEnumerable<Tag> children, Node frame, Node moving, bool inThousandths)
    {
        foreach (Tag child in children)
        {
            if (child.Kind == "fixed")
            {
                AddChildren(child, frame, inThousandths);
            }
            else
            {
                // A capital marks a component. It belongs on the frame, where the button or scroll
                // area itself sits, and not on the part that moves.
                Add(child, char.IsUpper(child.Kind[0]) ? frame : moving, inThousandths);
            }
        }
    }

    /// <summary>
    /// Everything inside a button becomes a child of its "ButtonGraphic", unless the layout has an element of that
    /// name.
    /// </summary>
    private void MakeButton(Tag tag, Node node)
    {
        Button button = node.Add<Button>();
        // Sprite and size are taken before Set, which would otherwise offer them to the button.
        // They describe the picture first, and the touch area is derived from them further down.
        string? sprite = tag.Take("sprite");
        Vector2 size = tag.Take("size", Vector2.Zero);
        Set(tag, button, [
            ("click", "ClickHandler"), ("down", "DownHandler"), ("up", "UpHandler"), ("hold", "HoldHandler"),
            ("drag", "DragHandler")]);
        // Kept in an array because the children are gone through twice: to look for a graphic of
        // the layout's own, then to add them.
        Tag[] children = [.. tag.Children];
        Node graphic = node;
        // If the layout brings its own graphic, the children go straight below the button's node,
        // that graphic among them.
        if (!children.Any(child => child.Is("ButtonGraphic")))
        {
            graphic = new("ButtonGraphic", node);
            if (sprite != null)
            {
                Sprite face = graphic.Add<Sprite>();
                face.Picture = Value(sprite, typeof(Picture), tag) as Picture;
                face.Size = size;
            }
        }
        AddInside(children, node, graphic, false);
        // Searched by name after the children are there, so this finds the layout's own graphic as
        // well as the one made above.
        button.Graphic = node.Find("ButtonGraphic");
        // Without a size, the touch area takes the extent of the picture: the box holds its lower
        // corner in X and Y and its upper one in Z and W.
        if (size == default && button.Graphic?.Get<Sprite>() is { } shown)
        {
            size = new(shown.Box.Z - shown.Box.X, shown.Box.W - shown.Box.Y);
        }
        // Small pictures need more room for a finger.
        button.Size = size == default ? size : Vector2.Max(size, new(Fingertip));
    }
}
