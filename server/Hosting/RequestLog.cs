using System.Text;
using System.Text.Encodings.Web;
using System.Text.Json;

namespace Lanterns.Server;

/// <summary>
/// Writes "requests.log": one line for each request, to find out what clients have sent. Secrets are left out. When the
/// file is too large, it is renamed to "requests.last.log", and a new one begins.
/// </summary>
/// <param name="complain">called with a short message when a request fails</param>
internal sealed class RequestLog(string folder, Func<DateTimeOffset> now, Action<string>? complain) : IDisposable
{
    private const long Large = 20 << 20;

    /// <summary>Longer fields and lines are cut off, so that nobody can fill the disk.</summary>
    private const int LongField = 300, LongLine = 3000;

    private static readonly string[] Secrets = ["code", "password", "token", "receipt", "gpgs"];

    private readonly string path = Path.Combine(folder, "requests.log");
    private readonly Lock gate = new();
    private StreamWriter file = Open(folder);

    public void Write(Request request, string result)
    {
        var line = new StringBuilder();
        line.Append($"{now():yyyy-MM-dd HH:mm:ss} {Cut(request.Verb, LongField)} {request.Uid} #{request.SeqNo}");
        foreach (JsonProperty field in request.Fields.Where(static field => field.Name != "pad").TakeWhile(_ => line.Length < LongLine))
        {
            bool isSecret = Secrets.Any(word => field.Name.Contains(word, StringComparison.OrdinalIgnoreCase));
            line.Append($" {Cut(JavaScriptEncoder.UnsafeRelaxedJsonEscaping.Encode(field.Name), LongField)}=");
            line.Append(isSecret ? "***" : Cut(JsonSerializer.Serialize(field.Value, Json.Compact), LongField));
        }
        Write($"{Cut(line.ToString(), LongLine)} -> {result}");
        Complain(request.Verb, result);
    }

    public void Write(string verb, string problem)
    {
        Write($"{now():yyyy-MM-dd HH:mm:ss} {Cut(verb, LongField)} -> {problem}");
        Complain(verb, problem);
    }

    public void Dispose()
    {
        try
        {
            file.Dispose();
        }
        catch (IOException)
        {
            // On a full disk the last line is lost. The accounts still have to be closed.
        }
    }

    private static StreamWriter Open(string folder) => new(Path.Combine(folder, "requests.log"), append: true) { AutoFlush = true };

    private void Complain(string verb, string result)
    {
        if (result.StartsWith("failed", StringComparison.Ordinal))
        {
            // The exception's message and the first line of its stack trace.
            string fault = string.Join(' ', result.Split('\n', StringSplitOptions.TrimEntries).Take(2));
            complain?.Invoke(Plain($"{now():yyyy-MM-dd HH:mm:ss} {Cut(verb, LongField)} {fault}"));
        }
    }

    private static string Cut(string text, int longest) => text.Length > longest ? $"{text[..longest]}... ({text.Length})" : text;

    /// <summary>In one line, and without codes that a terminal would obey: anybody can send them.</summary>
    private static string Plain(string text) =>
        string.Concat(text.ReplaceLineEndings(" ").Select(static letter => char.IsControl(letter) ? ' ' : letter));

    private void Write(string line)
    {
        lock (gate)
        {
            try
            {
                file.WriteLine(Plain(line));
                if (file.BaseStream.Length > Large)
                {
                    file.Dispose();
                    file = StreamWriter.Null;
                    try
                    {
                        File.Move(path, Path.ChangeExtension(path, ".last.log"), overwrite: true);
                    }
                    finally
                    {
                        file = Open(folder);
                    }
                }
            }
            catch (Exception error) when (error is IOException or UnauthorizedAccessException)
            {
                // On a full disk the line is lost, but the request can still be answered.
            }
        }
    }
}
