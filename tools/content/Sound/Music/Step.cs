namespace Lanterns.Content.Sound;

/// <summary>A word of a row, with its start and length in bars.</summary>
internal readonly record struct Step(string Word, double Start, double Length)
{
    public double End => Start + Length;

    /// <summary>
    /// Reads bars: the words of a bar have equal lengths, (words in brackets) share one of these, and - prolongs the last word.
    /// </summary>
    public static List<Step> Read(IEnumerable<string> bars)
    {
        var steps = new List<Step>();
        foreach (var (number, bar) in bars.Index())
        {
            string[] words = bar.Replace("(", " ( ").Replace(")", " ) ")
                .Split(' ', StringSplitOptions.RemoveEmptyEntries);
            Share(Group(new Queue<string>(words)), number, 1, steps);
        }
        return steps;
    }

    // A group contains words and nested groups, up to its closing bracket.
    private static List<object> Group(Queue<string> words)
    {
        var group = new List<object>();
        while (words.TryDequeue(out string? word) && word != ")")
        {
            group.Add(word == "(" ? Group(words) : word);
        }
        return group;
    }

    private static void Share(List<object> group, double start, double length, List<Step> steps)
    {
        double share = length / group.Count;
        for (int i = 0; i < group.Count; i++)
        {
            double at = start + i * share;
            if (group[i] is List<object> inner)
            {
                Share(inner, at, share, steps);
            }
            else if (group[i] is not "-")
            {
                steps.Add(new Step((string)group[i], at, share));
            }
            else if (steps.Count > 0)
            {
                steps[^1] = steps[^1] with { Length = at + share - steps[^1].Start };
            }
        }
    }
}
