using System.Globalization;
using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Lanterns.Platform;

/// <summary>
/// Writes a JSON text member by member: <c>JsonWriter.Write(w => w.Add("UID", 7).Array("items", list, ...))</c>. Either
/// all in one line, as requests are sent, or indented for people to read.
/// </summary>
public sealed class JsonWriter(bool forPeople = false, int decimals = 16)
{
    /// <summary>
    /// The format of numbers that aren't whole: with as many decimals as they need, or with a fixed number of them.
    /// </summary>
    private readonly string fraction = decimals == 16 ? "0.################" : "0." + new string('0', decimals);

    private readonly StringBuilder text = new();
    private int depth;
    private bool isFirst = true;

    /// <summary>The whole text.</summary>
    public static string Write(Action<JsonWriter> members, bool forPeople = false, int decimals = 16)
    {
        var writer = new JsonWriter(forPeople, decimals);
        writer.Block('{', '}', members);
        return writer.text.ToString();
    }

    public JsonWriter Add(string name, long value) => Raw(name, value.ToString(CultureInfo.InvariantCulture));

    public JsonWriter Add(string name, double value) => Raw(name, Number(value));

    public JsonWriter Add(string name, string? value) => Raw(name, Quoted(value ?? ""));

    public JsonWriter Add(string name, bool value) => Raw(name, value ? "true" : "false");

    public JsonWriter Add(string name, Json value) => Raw(name, value.Exists ? value.ToString() : "null");

    public JsonWriter Object(string name, Action<JsonWriter> members)
    {
        Name(name, isBlock: true);
        return Block('{', '}', members);
    }

    public JsonWriter Array<T>(string name, IEnumerable<T> items, Action<JsonWriter, T> write)
    {
        Name(name, isBlock: true);
        return Block('[', ']', writer =>
        {
            foreach (T item in items)
            {
                write(writer, item);
            }
        });
    }

    public JsonWriter Array(string name, IEnumerable<int> items) => Array(name, items, static (w, item) => w.Item(item));

    public JsonWriter Array(string name, IEnumerable<bool> items) => Array(name, items, static (w, item) => w.Item(item));

    public JsonWriter Array(string name, IEnumerable<string> items) => Array(name, items, static (w, item) => w.Item(item));

    /// <summary>The next element of an array.</summary>
    public JsonWriter Item(double value) => Element(Number(value));

    public JsonWriter Item(bool value) => Element(value ? "true" : "false");

    public JsonWriter Item(string value) => Element(Quoted(value));

    public JsonWriter Item(Action<JsonWriter> members)
    {
        Next();
        return Block('{', '}', members);
    }

    private string Number(double value) =>
        double.IsFinite(value)
            ? value.ToString(value == Math.Truncate(value) ? "0" : fraction, CultureInfo.InvariantCulture)
            : "0";

    /// <summary>Half a character, which a damaged text may contain, becomes the replacement character.</summary>
    private static string Quoted(string value) =>
        $"\"{JsonEncodedText.Encode(Encoding.UTF8.GetBytes(value), JavaScriptEncoder.UnsafeRelaxedJsonEscaping)}\"";

    private JsonWriter Raw(string name, string value)
    {
        Name(name, isBlock: false);
        text.Append(value);
        return this;
    }

    private JsonWriter Element(string value)
    {
        Next();
        text.Append(value);
        return this;
    }

    private void Name(string name, bool isBlock)
    {
        Next();
        text.Append(Quoted(name)).Append(forPeople ? ": " : ":");
        if (isBlock && forPeople)
        {
            Line();
        }
    }

    private void Next()
    {
        if (!isFirst)
        {
            text.Append(',');
        }
        isFirst = false;
        if (forPeople)
        {
            Line();
        }
    }

    private JsonWriter Block(char open, char close, Action<JsonWriter> fill)
    {
        text.Append(open);
        (isFirst, depth) = (true, depth + 1);
        fill(this);
        (isFirst, depth) = (false, depth - 1);
        if (forPeople)
        {
            Line();
        }
        text.Append(close);
        return this;
    }

    private void Line() => text.Append("\r\n").Append('\t', depth);
}
