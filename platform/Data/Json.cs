using System.Text.Encodings.Web;
using System.Text.Json;
using System.Text.Unicode;

namespace Lanterns.Platform;

/// <summary>
/// A value from a JSON text, read the way the game's files and the server mean it: members keep their order, duplicates
/// included; a value of another kind than the one asked for reads as 0, false or null. Never throws.
/// </summary>
public readonly struct Json
{
    private static readonly JsonDocumentOptions Relaxed = new()
    {
        CommentHandling = JsonCommentHandling.Skip,
        AllowTrailingCommas = true,
    };

    private static readonly JsonSerializerOptions ForPeople = new()
    {
        WriteIndented = true,
        IndentCharacter = '\t',
        IndentSize = 1,
        Encoder = JavaScriptEncoder.UnsafeRelaxedJsonEscaping,
    };

    private readonly JsonElement element;

    internal Json(JsonElement element) => this.element = element;

    internal JsonElement Element => element;

    /// <summary>False for the result of a look-up that found nothing.</summary>
    public bool Exists => element.ValueKind != JsonValueKind.Undefined;

    public bool IsObject => element.ValueKind == JsonValueKind.Object;

    public bool IsArray => element.ValueKind == JsonValueKind.Array;

    public bool IsNumber => element.ValueKind == JsonValueKind.Number;

    public bool IsText => element.ValueKind == JsonValueKind.String;

    public double Number => IsNumber && element.TryGetDouble(out double value) ? value : 0;

    public float Float => (float)Number;

    /// <summary>Cut off towards zero.</summary>
    public int Int => IsNumber && element.TryGetInt32(out int value) ? value : (int)Number;

    /// <summary>Cut off towards zero; whole numbers keep all their digits.</summary>
    public long Long => IsNumber && element.TryGetInt64(out long value) ? value : (long)Number;

    /// <summary>Null for what isn't a text.</summary>
    public string? Text => IsText ? Try(element, static text => text.GetString()) : null;

    /// <summary>An empty one for what isn't a text.</summary>
    public string Word => Text ?? "";

    /// <summary>A text that a player has typed, safe to show: nothing in it is read as a colour tag.</summary>
    public string Typed => ColorTags.Hide(Word);

    /// <summary>JSON's own <c>true</c>.</summary>
    public bool IsTrue => element.ValueKind == JsonValueKind.True;

    /// <summary>
    /// The usual kind of flag: <c>true</c>, or a number that isn't 0 without its fraction. 0.5 is false.
    /// </summary>
    public bool Flag => IsTrue || Int != 0;

    /// <summary>The flag of newer switches: <c>true</c>, or any number except 0. 0.5 is true.</summary>
    public bool ExactFlag => IsTrue || Number != 0;

    public int Count => IsArray ? element.GetArrayLength() : 0;

    /// <summary>The element at this place; missing when there is none.</summary>
    public Json this[int index] => (uint)index < (uint)Count ? new(element[index]) : default;

    /// <summary>The member with exactly this name; the last, if there are several.</summary>
    public Json this[string name] => IsObject ? new(Try((element, name), Find)) : default;

    /// <summary>The elements of an array; none for anything else.</summary>
    public IEnumerable<Json> Items
    {
        get
        {
            if (IsArray)
            {
                foreach (JsonElement item in element.EnumerateArray())
                {
                    yield return new(item);
                }
            }
        }
    }

    /// <summary>The objects among the elements of an array; none for anything else.</summary>
    public IEnumerable<Json> Objects => Items.Where(static item => item.IsObject);

    /// <summary>The members of an object in their order; none for anything else.</summary>
    public IEnumerable<(string Name, Json Value)> Members
    {
        get
        {
            if (IsObject)
            {
                foreach (JsonProperty member in element.EnumerateObject())
                {
                    yield return (Try(member, static member => member.Name) ?? "", new(member.Value));
                }
            }
        }
    }

    /// <summary>The members whose names are numbers, as in <c>{"101": 3}</c>; others are left out.</summary>
    public IEnumerable<(int Number, Json Value)> ByNumber
    {
        get
        {
            foreach ((string name, Json value) in Members)
            {
                if (int.TryParse(name, System.Globalization.CultureInfo.InvariantCulture, out int number))
                {
                    yield return (number, value);
                }
            }
        }
    }

    /// <summary>The values of all members with this name, whatever their letter case, in their order.</summary>
    public IEnumerable<Json> AllOf(string name) =>
        Members.Where(member => member.Name.Equals(name, StringComparison.OrdinalIgnoreCase)).Select(member => member.Value);

    /// <summary>The objects of all lists with this name, whatever its letter case.</summary>
    public IEnumerable<Json> ObjectsOf(string name) => AllOf(name).SelectMany(static list => list.Objects);

    /// <summary>The whole numbers of an array; none for anything else.</summary>
    /// <param name="orOne">a single number stands for a list of one</param>
    public List<int> Ints(bool orOne = false) =>
        IsArray ? [.. Items.Select(static item => item.Int)] : orOne && IsNumber ? [Int] : [];

    /// <summary>The same, but whatever isn't a number is left out instead of read as 0.</summary>
    public IEnumerable<int> Numbers => Items.Where(static item => item.IsNumber).Select(static item => item.Int);

    /// <summary>An array of three numbers as a vector; null for anything else.</summary>
    public Vector3? Vector() => Count == 3 ? new(this[0].Float, this[1].Float, this[2].Float) : null;

    /// <summary>Missing when the text is malformed.</summary>
    public static Json Parse(string? text) => text == null ? default : Parse(System.Text.Encoding.UTF8.GetBytes(text));

    /// <inheritdoc cref="Parse(string?)"/>
    public static Json Parse(ReadOnlyMemory<byte> utf8)
    {
        if (utf8.Span.StartsWith("\uFEFF"u8))
        {
            utf8 = utf8[3..];
        }
        if (!Utf8.IsValid(utf8.Span))
        {
            return default;
        }
        try
        {
            return new(JsonDocument.Parse(utf8, Relaxed).RootElement);
        }
        catch (JsonException)
        {
            return default;
        }
    }

    private static JsonElement Find((JsonElement From, string Name) ask) =>
        ask.From.TryGetProperty(ask.Name, out JsonElement value) ? value : default;

    /// <summary>
    /// A text may hold half a character, such as "\ud83d". Reading it throws; here it gives null instead.
    /// </summary>
    private static TResult? Try<T, TResult>(T from, Func<T, TResult> read)
    {
        try
        {
            return read(from);
        }
        catch (InvalidOperationException)
        {
            return default;
        }
    }

    /// <summary>Indented for people to read, one member on each line.</summary>
    public string Indented() => Exists ? JsonSerializer.Serialize(element, ForPeople) : "";

    /// <summary>Its text as it stands in the file.</summary>
    public override string ToString() => Exists ? element.GetRawText() : "";
}
