namespace Lanterns.Content.Sound;

/// <summary>A score as it is written: settings, the players' lines, and sections made of rows of bars.</summary>
internal sealed class Score(string name)
{
    public const string Chords = "chords";

    private readonly Dictionary<string, string> settings = [];
    private readonly Dictionary<string, Section> sections = [];

    public string Name => name;

    public List<Dictionary<string, string>> Players { get; } = [];

    /// <summary>The sections in playing order.</summary>
    public IEnumerable<Section> Form => Text("form").Split(' ').Select(name =>
        sections.GetValueOrDefault(name) ?? throw new FormatException($"form: there is no section {name}."));

    public string Text(string setting) =>
        settings.GetValueOrDefault(setting) ?? throw new FormatException($"It needs a line \"{setting}\", as the others have.");

    public double Number(string setting) => double.Parse(Text(setting));

    /// <summary>How much louder than usual, in decibels: a lullaby is softer than the music of a boss.</summary>
    public double Volume => settings.ContainsKey("volume") ? Number("volume") : 0;

    /// <param name="name">the name of the piece, used for its dice and in error messages</param>
    public static Score Read(string name, string text)
    {
        var score = new Score(name);
        Section? section = null;
        foreach (string line in text.Split('\n', StringSplitOptions.TrimEntries))
        {
            string[] words = line.Split(' ', StringSplitOptions.RemoveEmptyEntries);
            if (words.Length == 0 || line[0] == '#')
            {
                continue;
            }
            if (line.Contains('|'))
            {
                section!.Write(words[0], line[line.IndexOf('|')..]);
            }
            else if (words[0] == "section")
            {
                score.sections[words[1]] = section = new Section(words.Length > 2 ? score.sections[words[3]] : null);
            }
            else if (words[0] == "part")
            {
                score.Players.Add(Player(words));
            }
            else
            {
                score.settings[words[0]] = string.Join(' ', words[1..]);
            }
        }
        return score;
    }

    // part NAME INSTRUMENT, then pairs such as pan 20.
    private static Dictionary<string, string> Player(string[] words)
    {
        var player = new Dictionary<string, string> { ["name"] = words[1], ["instrument"] = words[2] };
        for (int i = 3; i < words.Length; i += 2)
        {
            player[words[i]] = words[i + 1];
        }
        return player;
    }
}
