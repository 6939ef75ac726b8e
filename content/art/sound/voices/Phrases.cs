namespace Lanterns.Content.Sound;

/// <summary>What characters say without words. For each occasion, one of several phrases is chosen at random.</summary>
internal static class Phrases
{
    public static readonly Dictionary<string, string[]> All = new()
    {
        ["Appear"] = ["ya:0>4:14 ho:7>4:36", "ha:2>4:13 lo:5>2:32", "la:0:12 la:4:12 lai:7>5:34"],
        ["Attack"] = ["ha:3>6:18", "ya:4>7:19", "ta:5>2:16", "he:1>4:10 ya:6>3:18"],
        ["Skill"] = ["ha:0>2:18 a:2>4:14 ya:8>5:50", "wa:0>2:16 ho:3>5:16 yai:9>6:46", "o:0>3:24 la:5:12 ha:8>5:46"],
        ["Hit"] = ["u:3>-2:17", "a:5>-1:18", "mu:2>-4:20", "wa:4>-2:19"],
        ["Win"] =
            ["ya:4>7:14 ya:4>7:14 hai:9>7:42", "la:0:12 la:4:12 la:7:12 la:9>7:40", "ho:2>4:14 ho:4>5:14 ha:7>4:40"],
        ["Die"] = ["a:4>-1:24 u:-1>-7:60", "wo:3>-7:75", "na:2>0:20 o:0>-8:66"],
    };
}
