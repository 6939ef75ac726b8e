using System.Xml;
using System.Xml.Linq;

namespace Lanterns.Platform;

/// <summary>
/// Makes screens and their parts from the files in <c>layouts</c>, and scenes from those in <c>scenes</c>. A file is
/// read once, as a template; the game gets copies of it.
/// </summary>
public sealed class Layouts
{
    /// <summary>
    /// The collections in which a sprite is looked for if it is named without one. Those of single screens come last.
    /// </summary>
    public const string Kit = "Kit/KitSpriteCollection", Icons = "Kit/IconSpriteCollection";

    public const string StylesFile = "layouts/styles.xml";

    private const string Folder = "layouts/";

    private readonly Game game;
    private readonly Dictionary<string, Node?> templates = [];
    private Dictionary<string, XElement>? styles;

    internal Layouts(Game game, GameSetup setup)
    {
        this.game = game;
        Types = new(setup.ComponentAssemblies);
    }

    internal ComponentTypes Types { get; }

    internal Assets Assets => game.Assets;

    internal Labels Labels => game.Texts.Labels;

    internal IReadOnlyDictionary<string, XElement> Styles => styles ??= ReadStyles();

    /// <summary>Adds a copy of a layout to the parent.</summary>
    /// <param name="name">the file below "layouts", without extension: "UIPrefabs/MessageDialog"</param>
    /// <param name="parent">can be left out: the copy then isn't part of the tree yet</param>
    /// <param name="active">false to make it hidden</param>
    /// <returns>null when there is none; the log says so</returns>
    public Node? Make(string name, Node? parent = null, bool active = true)
    {
        if (Template(FileOf(name)) is not { } template)
        {
            game.Log.Error($"There is no layout {name}.");
            return null;
        }
        Node copy = template.Copy();
        copy.Active &= active;
        parent?.Add(copy);
        return copy;
    }

    /// <summary>Reads a layout that will soon be needed, with its pictures.</summary>
    public void Expect(string name) => Template(FileOf(name));

    public bool Has(string name) => Open(FileOf(name)) != null;

    /// <summary>Makes a scene from its file.</summary>
    public Node? Build(string name) => Template($"scenes/{name}.xml")?.Copy();

    /// <summary>Everything that is wrong with a file, one message each.</summary>
    public IReadOnlyList<string> Check(string file)
    {
        var problems = new List<string>();
        Node? root = new LayoutReader(this, problems.Add).Read(file);
        return root == null ? [.. problems, $"{file} can't be read"] : [.. problems, .. LayoutCheck.Run(game, file, root)];
    }

    internal static string FileOf(string name) => $"{Folder}{name}.xml";

    /// <summary>The text of a layout, which can also come from a bundle that was downloaded.</summary>
    internal string? Open(string file)
    {
        string? path = file.StartsWith(Folder, StringComparison.Ordinal) ? file[Folder.Length..^".xml".Length] : null;
        return path == null
            ? game.Folders.BuiltIn.ReadText(file)
            : Assets.Saved.Layout(path) ?? game.Folders.BuiltIn.ReadText(file) ?? Assets.BuiltIn.Layout(path);
    }

    /// <summary>
    /// A picture by the name that layouts use: a sprite of the kit, an icon, a single screen's,
    /// "Path/OfCollection/name", or a label.
    /// </summary>
    public Picture? PictureOf(string name) =>
        !name.Contains('/') ? Assets.Sprites(Kit)?[name] ?? Assets.Sprites(Icons)?[name] ?? Assets.PictureOfScreen(name)
        : Labels[name] is { } label ? new(name, null) { Label = label }
        : Assets.Picture(name);

    internal void ReleaseUnused() => templates.Clear();

    private Node? Template(string file)
    {
        if (!templates.TryGetValue(file, out Node? template))
        {
            template = new LayoutReader(this, game.Log.Error).Read(file);
            templates.Add(file, template);
        }
        return template;
    }

    private Dictionary<string, XElement> ReadStyles()
    {
        try
        {
            return Open(StylesFile) is { } text
                ? XDocument.Parse(text).Root!.Elements().ToDictionary(style => style.Name.LocalName)
                : [];
        }
        catch (Exception error) when (error is XmlException or ArgumentException)
        {
            game.Log.Error($"{StylesFile}: {error.Message}");
            return [];
        }
    }
}
