using System.Security.Cryptography;
using System.Text;
using System.Text.Json;

namespace Lanterns.Server;

/// <summary>A client's request: who sends it, the number of the action, and the fields of its verb.</summary>
internal sealed class Request
{
    private static readonly HashSet<string> Envelope =
        ["deviceID", "UID", "checksum", "clientVer", "buildLang", "clientLang", "platform", "seqNo", "givenUp"];

    private readonly JsonElement body;

    private Request(string verb, JsonElement body)
    {
        Verb = verb;
        this.body = body;
        Device = Text("deviceID", 200);
        Uid = Int("UID");
        Checksum = Text("checksum", 20);
        Language = Math.Clamp(Int("clientLang"), 0, 3);
        SeqNo = Int("seqNo");
    }

    public string Verb { get; }

    public string Device { get; }

    public int Uid { get; }

    public string Checksum { get; }

    public int Language { get; }

    public int SeqNo { get; }

    /// <summary>The player doesn't want it any more, and only asks whether it was done.</summary>
    public bool IsGivenUp => Has("givenUp");

    /// <summary>The fields of its verb, without those that every request has.</summary>
    public IEnumerable<JsonProperty> Fields =>
        body.EnumerateObject().Where(static member => !Envelope.Contains(member.Name));

    /// <summary>The same for a request and its repetition. Their padding differs, so it is ignored.</summary>
    public string Identity
    {
        get
        {
            IEnumerable<string> fields = Fields.Where(static member => member.Name != "pad")
                .Select(static member => $"{member.Name}:{member.Value.GetRawText()}");
            byte[] text = Encoding.UTF8.GetBytes($"{Verb} {SeqNo} {string.Join('\n', fields)}");
            return Convert.ToHexString(SHA256.HashData(text));
        }
    }

    /// <exception cref="UnreadableException">it isn't a request</exception>
    public static Request Parse(string verb, string text)
    {
        try
        {
            using JsonDocument document = JsonDocument.Parse(text, new() { MaxDepth = 16 });
            // Half a character, such as "\ud83d", only throws when its text is read. It should do so here, not while
            // the request is handled.
            _ = JsonSerializer.SerializeToUtf8Bytes(document.RootElement);
            return document.RootElement.ValueKind == JsonValueKind.Object
                ? new(verb, document.RootElement.Clone())
                : throw new UnreadableException("no object");
        }
        catch (Exception e) when (e is JsonException or InvalidOperationException)
        {
            throw new UnreadableException(e.Message);
        }
    }

    public bool Has(string name) => body.TryGetProperty(name, out _);

    public JsonElement Value(string name) =>
        body.TryGetProperty(name, out JsonElement value) ? value : throw new UnreadableException($"no {name}");

    public string Text(string name, int longest) =>
        Value(name) is { ValueKind: JsonValueKind.String } value && value.GetString()!.Length <= longest
            ? value.GetString()!
            : throw new UnreadableException($"{name} is no text of at most {longest}");

    /// <summary>A whole number, which some clients send as text.</summary>
    public int Int(string name) => ToInt(Value(name), name);

    /// <inheritdoc cref="Int"/>
    public long Long(string name) => ToLong(Value(name), name);

    public int[] Ints(string name, int most) =>
        Value(name) is { ValueKind: JsonValueKind.Array } list && list.GetArrayLength() <= most
            ? [.. list.EnumerateArray().Select(value => ToInt(value, name))]
            : throw new UnreadableException($"{name} is no list of at most {most}");

    /// <summary>A number in one of the objects of a list.</summary>
    public static int IntOf(JsonElement entry, string name) =>
        entry.ValueKind == JsonValueKind.Object && entry.TryGetProperty(name, out JsonElement value)
            ? ToInt(value, name)
            : throw new UnreadableException($"an entry without {name}");

    public static int ToInt(JsonElement value, string name) =>
        ToLong(value, name) is >= int.MinValue and <= int.MaxValue and var number
            ? (int)number
            : throw new UnreadableException($"{name} is too large");

    private static long ToLong(JsonElement value, string name)
    {
        long number = 0;
        bool isNumber = value.ValueKind switch
        {
            JsonValueKind.Number => value.TryGetInt64(out number),
            JsonValueKind.String => long.TryParse(value.GetString(), out number),
            _ => false,
        };
        return isNumber ? number : throw new UnreadableException($"{name} is no whole number");
    }
}
