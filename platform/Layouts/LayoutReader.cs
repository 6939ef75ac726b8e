/*
 * The public Read builds a whole tree from one file, then binds child fields, then runs the
 * actions that waited for the tree to be complete. Building is recursive: Add decides between
 * component and node, Make creates and places a node and calls its maker, and makers add their
 * children through Add again. An include opens another file in the middle of this and joins its
 * root to the same tree. The stack of open files and the list of waiting actions are shared by all
 * these calls.
 */
using System.Reflection;
using System.Xml;
using System.Xml.Linq;

namespace Lanterns.Platform;

/// <summary>Makes a template from a layout file. Whatever is wrong in the file is reported and left out.</summary>
internal sealed partial class LayoutReader(Layouts layouts, Action<string> complain)
{
    /// <summary>
    /// For the outermost file, which no include hands any values.
    /// </summary>
    private static readonly IReadOnlyDictionary<string, string> Nothing = new Dictionary<string, string>();

    /// <summary>
    /// Filled while the tree grows and run once it stands. The actions stay in the list, so use a
    /// new reader for each outermost file.
    /// </summary>
    private readonly List<Action> atEnd = [];
    /// <summary>
    /// The files being read, the innermost on top. It is empty again by the time child fields are
    /// bound and the waiting actions run.
    /// </summary>
    private readonly Stack<string> files = new();

    public string File => files.Count == 0 ? "" : files.Peek();

    public IReadOnlyDictionary<string, XElement> Styles => layouts.Styles;

    public void Complain(string problem) => complain(problem);

    /// <param name="file">below the built-in folder: "layouts/UIPrefabs/Story.xml"</param>
    /// <returns>null when there is no such file, or it is no XML</returns>
    public Node? Read(string file)
    {
        Node? root = Read(file, Nothing, null, false, []);
        if (root == null)
        {
            return null;
        }
        // Binding waits until here because a component is made before its later siblings and
        // before what an include adds. It comes before the waiting actions, so a reference given
        // in the layout replaces a child found by its path.
        foreach (Component component in root.GetAll<Component>())
        {
            foreach (string missing in ChildFields.Bind(component))
            {
                Complain($"{file}: {component.Node.Path}: {missing}");
            }
        }
        foreach (Action action in atEnd)
        {
            action();
        }
        return root;
    }

    private Node? Read(
        string file, IReadOnlyDictionary<string, string> given, Node? parent, bool inThousandths,
        IEnumerable<KeyValuePair<string, string>> over)
    {
        // Only files still open count. A that includes B that includes A is stopped, while B may
        // be included twice side by side, as it is closed in between.
        if (files.Contains(file))
        {
            Complain($"{file} includes itself");
            return null;
        }
        if (layouts.Open(file) is not { } text)
        {
            return null;
        }
        files.Push(file);
        try
        {
            XElement xml = XDocument.Parse(text, LoadOptions.SetLineInfo).Root!;
            foreach ((string name, string value) in over)
            {
                // The place given on the include replaces the one on the root element of the
                // included file, so the same layout can stand elsewhere each time.
                xml.SetAttributeValue(name, value);
            }
            var tag = new Tag(xml, this, given);
            // Without a name attribute the root is called like its file:
            // "layouts/UIPrefabs/Story.xml" gives "Story".
            return Make(tag, parent, System.IO.Path.GetFileNameWithoutExtension(file), inThousandths);
        }
        catch (XmlException error)
        {
            Complain($"{file}: {error.Message}");
            return null;
        }
        finally
        {
            // Must happen on failure too, or the next include of this file would be taken for a
            // loop.
            files.Pop();
        }
    }

    /// <summary>Makes what a tag stands for, below its parent.</summary>
    private void Add(Tag tag, Node parent, bool inThousandths)
    {
        // A capital means a component for the parent itself, so it makes no node and takes no
        // place or repeat.
        if (char.IsUpper(tag.Kind[0]))
        {
            AddComponent(tag, parent);
            return;
        }
        if (tag.Take("repeat") is not { } repeat)
        {
            Make(tag, parent, tag.Kind, inThousandths);
            return;
        }
        // Both ends are included: "0..4" makes five copies and "3..3" one. If the last is below
        // the first, none is made.
        string[] ends = repeat.Split("..");
        if (ends.Length != 2 || !int.TryParse(ends[0], out int first) || !int.TryParse(ends[1], out int last))
        {
            tag.Complain($"repeat=\"{repeat}\" should read like \"0..4\"");
            return;
        }
        Vector2 step = tag.Take("step", Vector2.Zero);
        int columns = tag.Take("columns", 0);
        for (int i = first; i <= last; i++)
        {
            // Each copy has its own tag, with its number under "i" for the attributes to use.
            Tag one = tag.With("i", $"{i}");
            // The copy still carries these three, and Make would report them as meaningless if
            // they weren't taken here.
            _ = (one.Take("repeat"), one.Take("step"), one.Take("columns"));
            int n = i - first;
            // Without columns the copies form a line. With 3 columns and a step of 100,-50, the
            // copy with n = 5 is in column 2 and row 1, so it moves by 200,-50. Places count from
            // the first copy, even if the range starts at 7.
            Vector2 place = columns == 0 ? step * n : step * new Vector2(n % columns, n / columns);
            if (Make(one, parent, tag.Kind, inThousandths) is { } node)
            {
                // Added to the place that the element's own attributes gave. In a list, a step of
                // 164 moves by 0.164.
                node.Position += new Vector3(inThousandths ? place / 1000 : place, 0);
            }
        }
    }

    private Node? Make(Tag tag, Node? parent, string name, bool inThousandths)
    {
        if (tag.Kind == "include")
        {
            return Include(tag, parent, inThousandths);
        }
        if (!Kinds.TryGetValue(tag.Kind, out Action<LayoutReader, Tag, Node>? make))
        {
            tag.Complain($"nobody knows this element; there are {string.Join(", ", Kinds.Keys)}");
            return null;
        }
        var node = new Node(tag.Take("name") ?? name);
        // Placed and joined to its parent before its maker runs, so makers can change the scale
        // and rely on the node being in the tree.
        Place(tag, node, inThousandths);
        parent?.Add(node);
        // Read after joining the parent, so without the attribute the node keeps the layer it has
        // by then.
        node.Layer = tag.Take("layer", node.Layer);
        make(this, tag, node);
        // Whatever the maker didn't take is most likely misspelled, so it is reported instead of
        // ignored.
        foreach (string rest in tag.Rest)
        {
            tag.Complain($"\"{rest}\" means nothing here");
        }
        return node;
    }

    private Node? Include(Tag tag, Node? parent, bool inThousandths)
    {
        string name = tag.Take("layout") ?? "";
        var given = new Dictionary<string, string>();
        var over = new Dictionary<string, string>();
        // Place attributes are meant for the root of the included file; the others are handed to
        // its tags as values. The names are copied first, because taking one changes what is left.
        foreach (string attribute in tag.Rest.ToArray())
        {
            (PlaceAttributes.Contains(attribute) ? over : given)[attribute] = tag.Take(attribute)!;
        }
        Node? node = Read(Layouts.FileOf(name), given, parent, inThousandths, over);
        // Null also comes from a loop or broken XML, so this complaint can follow a more exact
        // one.
        if (node == null)
        {
            tag.Complain($"there is no layout \"{name}\"");
            return null;
        }
        // Children written inside the include are added below the included root, after those that
        // the file itself brought.
        AddChildren(tag, node);
        return node;
    }

    private void AddChildren(Tag tag, Node node, bool inThousandths = false)
    {
        foreach (Tag child in tag.Children)
        {
            Add(child, node, inThousandths);
        }
    }

    private void AddComponent(Tag tag, Node node)
    {
        if (layouts.Types.Find(tag.Kind) is not { } type)
        {
            tag.Complain("there is no component of this name");
            return;
        }
        Component component;
        try
        {
            // A constructor without arguments is enough, even one that isn't public.
            component = (Component)Activator.CreateInstance(type, nonPublic: true)!;
        }
        catch (MissingMethodException)
        {
            tag.Complain("a layout can't make this component: it wants arguments");
            return;
        }
        // Joined to its node first, so setters that run in the next step can already reach it.
        node.Add(component);
        Set(tag, component);
        if (component is ILayoutContent content)
        {
            // Its inner elements are handed over only after its attributes are set.
            tag.Hand(content);
        }
    }

    /// <summary>Sets the properties that are named like the remaining attributes.</summary>
    private void Set(Tag tag, Component component)
    {
        // Takes only names that the component has a member for and leaves the others, so an
        // element's maker or its final check can still see them. The copy is needed because taking
        // changes what is left.
        foreach (string name in tag.Rest.ToArray())
        {
            if (Members.Find(component.GetType(), name) is { } member)
            {
                Set(tag, component, member, tag.Take(name)!);
            }
        }
        // For a component nobody looks at the tag afterwards, so leftovers are reported here. For
        // other elements Make does that once the maker is done.
        if (char.IsUpper(tag.Kind[0]))
        {
            foreach (string rest in tag.Rest)
            {
                tag.Complain($"it has no \"{rest}\"");
            }
        }
    }

    private void Set(Tag tag, Component component, MemberInfo member, string text)
    {
        Type type = Members.TypeOf(member);
        // An empty sound silences a button whose style has one.
        if (text.Length == 0 && type == typeof(SoundClip))
        {
            return;
        }
        if (PointsIntoTree(type))
        {
            // The target may stand further down in the file and not exist yet, so the lookup waits
            // for the end. The path starts from the component's node.
            atEnd.Add(() =>
            {
                if (Reference(component.Node, text, type) is { } found)
                {
                    Members.Set(member, component, found);
                }
                else
                {
                    tag.Complain($"there is no {type.Name} at \"{text}\"");
                }
            });
        }
        else if (Value(text, type, tag) is { } value)
        {
            Members.Set(member, component, value);
        }
    }
}
