namespace Lanterns.Platform;

/// <summary>The player's language, and the texts that layouts refer to by number or label.</summary>
public sealed class Texts
{
    private readonly Folder folder;
    private string language = "en";
    private Func<int, string, string?>? source;
    private Labels? labels;

    internal Texts(Folder folder) => this.folder = folder;

    /// <summary>"en", "tc", "jp" or "sc". Texts on the screen change at once.</summary>
    public string Language
    {
        get => language;
        set
        {
            language = value;
            Changed();
        }
    }

    /// <summary>Finds a text by its number and language; gives null if there is none.</summary>
    public Func<int, string, string?>? Source
    {
        get => source;
        set
        {
            source = value;
            Changed();
        }
    }

    /// <summary>Names that shouldn't be broken into two lines.</summary>
    public WholeWords Names { get; set; } = new([]);

    public Labels Labels => labels ??= new(folder);

    /// <summary>Whether to show a layout's sample texts where the game would write its own.</summary>
    public bool ShowsSamples { get; set; }

    public string? Find(int id, string? language = null) => source?.Invoke(id, language ?? this.language);

    internal int Version { get; private set; }

    /// <summary>To be called when the source's texts have changed.</summary>
    public void Changed() => Version++;
}
