using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Lanterns.Server;

/// <summary>"requests.log": a line a request, for whoever wonders what a client sent. Secrets stay out of it.</summary>
internal sealed class RequestLog(string folder, Func<DateTimeOffset> now) : IDisposable
{
    private static readonly string[] Secrets = ["code", "password", "token", "receipt", "gpgs"];

    private readonly StreamWriter file = new(Path.Combine(folder, "requests.log"), append: true) { AutoFlush = true };
    private readonly Lock gate = new();

    public void Write(Request request, string result)
    {
        var line = new StringBuilder();
        line.Append($"{now():yyyy-MM-dd HH:mm:ss} {request.Verb} {request.Uid} #{request.SeqNo}");
        foreach (JsonProperty field in request.Fields.Where(static field => field.Name != "pad"))
        {
            bool isSecret = Secrets.Any(word => field.Name.Contains(word, StringComparison.OrdinalIgnoreCase));
            line.Append($" {JavaScriptEncoder.UnsafeRelaxedJsonEscaping.Encode(field.Name)}=");
            line.Append(isSecret ? "***" : JsonSerializer.Serialize(field.Value, Json.Compact));
        }
        Write($"{line} -> {result}");
    }

    public void Write(string verb, string problem) => Write($"{now():yyyy-MM-dd HH:mm:ss} {verb} -> {problem}");

    public void Dispose() => file.Dispose();

    private void Write(string line)
    {
        lock (gate)
        {
            file.WriteLine(line.ReplaceLineEndings(" "));
        }
    }
}
