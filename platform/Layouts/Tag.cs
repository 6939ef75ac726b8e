using System.Text.RegularExpressions;
using System.Xml;
using System.Xml.Linq;

namespace Lanterns.Platform;

/// <summary>
/// An element of a layout file. Fills in the <c>{names}</c> in its attributes, and knows which attributes haven't been
/// used.
/// </summary>
internal sealed partial class Tag
{
    private readonly XElement xml;
    private readonly LayoutReader reader;
    private readonly Dictionary<string, string> attributes = [];

    public Tag(XElement xml, LayoutReader reader, IReadOnlyDictionary<string, string> given)
    {
        (this.xml, this.reader, Given) = (xml, reader, given);
        foreach (XAttribute attribute in xml.Attributes())
        {
            attributes[attribute.Name.LocalName] = attribute.Value;
        }
        foreach (string style in (Take("style") ?? "").Split(' ', StringSplitOptions.RemoveEmptyEntries).Append(Kind))
        {
            if (reader.Styles.TryGetValue(style, out XElement? named))
            {
                foreach (XAttribute attribute in named.Attributes())
                {
                    attributes.TryAdd(attribute.Name.LocalName, attribute.Value);
                }
            }
            else if (style != Kind)
            {
                Complain($"there is no style \"{style}\"");
            }
        }
    }

    public string Kind => xml.Name.LocalName;

    /// <summary>The values for the names in braces.</summary>
    public IReadOnlyDictionary<string, string> Given { get; }

    public IEnumerable<Tag> Children => xml.Elements().Select(child => new Tag(child, reader, Given));

    /// <summary>The attributes that haven't been used yet.</summary>
    public IEnumerable<string> Rest => attributes.Keys;

    /// <summary>The value of an attribute, which then counts as used. Null when there is none.</summary>
    public string? Take(string name) => attributes.Remove(name, out string? value) ? Fill(value) : null;

    public T Take<T>(string name, T otherwise) =>
        Take(name) is not { } text ? otherwise : reader.Value(text, typeof(T), this) is T value ? value : otherwise;

    public Tag With(string name, string value) =>
        new(xml, reader, new Dictionary<string, string>(Given) { [name] = value });

    /// <summary>Lets a component read the elements inside this one.</summary>
    public void Hand(ILayoutContent content)
    {
        if (!xml.HasElements)
        {
            return;
        }
        try
        {
            content.Read(xml);
        }
        catch (Exception error) when (error is FormatException or ArgumentException)
        {
            Complain(error.Message);
        }
    }

    /// <summary>Whether it makes an object of this name.</summary>
    public bool Is(string name) => attributes.GetValueOrDefault("name") == name;

    public void Complain(string problem) =>
        reader.Complain($"{reader.File}({((IXmlLineInfo)xml).LineNumber}): <{Kind}>: {problem}");

    private string Fill(string text) => !text.Contains('{') ? text : Hole().Replace(text, hole =>
    {
        string name = hole.Groups[1].Value, format = hole.Groups[2].Value;
        if (Given.TryGetValue(name, out string? value))
        {
            return format.Length > 0 && int.TryParse(value, out int number) ? Format(number, format) : value;
        }
        if (!hole.Groups[3].Success)
        {
            Complain($"nothing is given for {hole.Value}");
        }
        return hole.Groups[3].Value;
    });

    private string Format(int number, string format)
    {
        try
        {
            return number.ToString(format);
        }
        catch (FormatException)
        {
            Complain($"a number can't be written as \"{format}\"");
            return $"{number}";
        }
    }

    /// <summary>{name}, {number:00} or {name|default}.</summary>
    [GeneratedRegex(@"\{([a-zA-Z]\w*)(?::([^}|]*))?(?:\|([^}]*))?\}")]
    private static partial Regex Hole();
}
