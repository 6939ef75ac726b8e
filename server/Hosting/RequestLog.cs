using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Lanterns.Server;

/// <summary>
/// "requests.log": a line for each request, for whoever wonders what a client sent. Secrets stay out of it. When it has grown large,
/// the next start of the server begins it again.
/// </summary>
internal sealed class RequestLog(string folder, Func<DateTimeOffset> now) : IDisposable
{
    private const long Large = 20 << 20;

    /// <summary>Letters that are kept of a field, and of a line: whoever sends more fills no disk.</summary>
    private const int LongField = 300, LongLine = 3000;

    private static readonly string[] Secrets = ["code", "password", "token", "receipt", "gpgs"];

    private readonly StreamWriter file = Open(new(Path.Combine(folder, "requests.log")));
    private readonly Lock gate = new();

    public void Write(Request request, string result)
    {
        var line = new StringBuilder();
        line.Append($"{now():yyyy-MM-dd HH:mm:ss} {request.Verb} {request.Uid} #{request.SeqNo}");
        foreach (JsonProperty field in request.Fields.Where(static field => field.Name != "pad").TakeWhile(_ => line.Length < LongLine))
        {
            bool isSecret = Secrets.Any(word => field.Name.Contains(word, StringComparison.OrdinalIgnoreCase));
            line.Append($" {Cut(JavaScriptEncoder.UnsafeRelaxedJsonEscaping.Encode(field.Name), LongField)}=");
            line.Append(isSecret ? "***" : Cut(JsonSerializer.Serialize(field.Value, Json.Compact), LongField));
        }
        Write($"{Cut(line.ToString(), LongLine)} -> {result}");
    }

    public void Write(string verb, string problem) => Write($"{now():yyyy-MM-dd HH:mm:ss} {Cut(verb, LongField)} -> {problem}");

    public void Dispose() => file.Dispose();

    private static StreamWriter Open(FileInfo file) =>
        new(file.FullName, append: file is { Exists: true, Length: < Large }) { AutoFlush = true };

    private static string Cut(string text, int longest) => text.Length > longest ? $"{text[..longest]}... ({text.Length})" : text;

    private void Write(string line)
    {
        lock (gate)
        {
            try
            {
                file.WriteLine(line.ReplaceLineEndings(" "));
            }
            catch (IOException)
            {
                // A full disk costs the line, not the reply that it tells of.
            }
        }
    }
}
