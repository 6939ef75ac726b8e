namespace Lanterns.Platform;

/// <summary>
/// A few small settings, such as the language, which are kept even when the player's other files are deleted.
/// </summary>
public sealed class Preferences
{
    private const string FileName = "preferences.json";

    private readonly Folder folder;
    private readonly Log log;
    private readonly SortedDictionary<string, string> values = new(StringComparer.Ordinal);

    internal Preferences(Folder folder, Log log)
    {
        this.folder = folder;
        this.log = log;
        if (folder.Read(FileName) is { } bytes)
        {
            Json saved = Json.Parse(bytes);
            foreach ((string name, Json value) in saved.Members)
            {
                values[name] = value.Word;
            }
            if (!saved.IsObject)
            {
                log.Warn($"{FileName} is damaged; the settings begin anew.");
            }
        }
    }

    public bool Has(string key) => values.ContainsKey(key);

    public int Get(string key, int otherwise = 0) =>
        values.TryGetValue(key, out string? text) && int.TryParse(text, out int value) ? value : otherwise;

    public string Get(string key, string otherwise) => values.GetValueOrDefault(key, otherwise);

    public void Set(string key, int value) => Set(key, value.ToString());

    public void Set(string key, string value)
    {
        values[key] = value;
        try
        {
            folder.Write(FileName, JsonWriter.Write(Members));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            log.Error($"{FileName}: {error.Message}");
        }
    }

    private void Members(JsonWriter writer)
    {
        foreach ((string key, string value) in values)
        {
            writer.Add(key, value);
        }
    }
}
