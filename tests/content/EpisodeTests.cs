using System.Text.Json;
using System.Text.RegularExpressions;
using Lanterns.Content;

namespace Lanterns.Tests.Content;

/// <summary>A misspelt name would leave an empty place on the stage, a missing language somebody else's words.</summary>
public sealed partial class EpisodeTests
{
    private const string Figure = "name flip ani aniLoop offset scale moveX moveY shake emotion jump scaleTo";

    private static readonly string[] Spoken =
        ["title", "name", "content", "contentSRW", "miniDramaName", "miniDramaContent", "systemDramaContent", "choose"];

    private static readonly string[] Silent =
    [
        .. ("menu areaButton areaButtonL areaButtonR areaButtonClick miniDrama miniDramaPos miniDramaIcon systemDrama " +
            "systemDramaPos voice npcTalk npc1 npc2 npc3 npc4 npc5 npcClearAll bg bgEffect bgm bgmPlay fadeIn fadeOut frame " +
            "frame2 shakeCam se chapter continue wait clear clearWithout").Split(' '),
    ];

    private static readonly Larder Larder = new(DataTests.Root());

    private static readonly HashSet<string> Baked = [.. typeof(Cookbook).Assembly.GetTypes()
        .Where(static type => type.IsAssignableTo(typeof(Cookbook)) && !type.IsAbstract)
        .SelectMany(static type => ((Cookbook)Activator.CreateInstance(type)!).Recipes(Larder))
        .Select(static recipe => recipe.Path)];

    private static readonly Dictionary<string, JsonElement[]> Scripts = Larder.Files("drama", "*.json").ToDictionary(
        static file => Path.GetFileNameWithoutExtension(file),
        static file => Larder.Json(file).GetProperty("drama").EnumerateArray().ToArray());

    [Fact]
    public void Every_script_names_what_exists_and_speaks_four_languages() => Assert.Empty(
        from script in Scripts
        from section in script.Value.Index()
        from fault in Faults(section.Item)
        select $"{script.Key}, section {section.Index + 1}: {fault}");

    [Fact]
    public void Everybody_in_the_list_has_a_script_and_a_title()
    {
        HashSet<int> people = [.. Larder.Json("data/KZ_CharacterDefine.json").GetProperty("character").EnumerateArray()
            .Select(static person => person.GetProperty("id").GetInt32())];
        JsonProperty[] owners = [.. Larder.Json("data/KZ_CharDrama.json").EnumerateObject()];
        JsonElement[] episodes = [.. owners.SelectMany(static owner => owner.Value.EnumerateArray())];

        Assert.All(owners, owner => Assert.Contains(int.Parse(owner.Name), people));
        Assert.All(episodes, static episode => Assert.Empty(Untold(episode, "name")));
        Assert.Equal(Scripts.Keys.Order(),
            episodes.Select(static episode => episode.GetProperty("drama").GetString()).Distinct().Order());
    }

    /// <summary>A command that no script uses could break without anybody noticing.</summary>
    [Fact]
    public void Between_them_the_scripts_do_all_that_can_be_done()
    {
        JsonProperty[] acts = [.. Scripts.Values.SelectMany(static script => script)
            .SelectMany(static section => section.EnumerateObject())];
        IEnumerable<string> figures = acts.Where(static act => act.Value.ValueKind == JsonValueKind.Object)
            .SelectMany(static act => act.Value.EnumerateObject()).Select(static act => act.Name);

        Assert.Empty(Spoken.Concat(Silent).Except(acts.Select(static act => act.Name)));
        Assert.Empty(Figure.Split(' ').Except(figures));
    }

    private static IEnumerable<string> Faults(JsonElement section)
    {
        string[] keys = [.. section.EnumerateObject().Select(static act => act.Name)];
        foreach (string key in keys.Select(static key => Language().Replace(key, "")).Distinct().Except([.. Spoken, .. Silent]))
        {
            yield return $"no act is called {key}";
        }
        foreach (string fault in Spoken.Where(key => keys.Contains(key)).SelectMany(key => Untold(section, key)))
        {
            yield return fault;
        }
        foreach (JsonProperty act in section.EnumerateObject())
        {
            bool isFigure = act.Value.ValueKind == JsonValueKind.Object;
            string? name = isFigure ? act.Value.TryGetProperty("name", out JsonElement figure) ? figure.GetString() : null
                : act.Name is "bg" or "bgm" or "se" or "miniDramaIcon" or "clear" or "clearWithout" ? act.Value.GetString()
                : act.Name == "voice" ? "Voice/" + act.Value.GetString() : null;
            if (name is not (null or "clear") && !Baked.Contains(name))
            {
                yield return $"there is no {name}";
            }
            IEnumerable<string> parts = isFigure ? act.Value.EnumerateObject().Select(static part => part.Name) : [];
            foreach (string key in parts.Except(Figure.Split(' ')))
            {
                yield return $"a figure has no {key}";
            }
        }
    }

    /// <summary>
    /// The key without a suffix is traditional Chinese and comes first; the other languages follow. A narrator has no name.
    /// </summary>
    private static IEnumerable<string> Untold(JsonElement texts, string key)
    {
        string[] names = [.. texts.EnumerateObject().Select(static text => text.Name)];
        string[] languages = texts.GetProperty(key).GetString() == "" ? [] : ["EN", "JP", "SC"];
        return languages.Select(language => key + language)
            .Where(name => Array.IndexOf(names, name) < Array.IndexOf(names, key) || texts.GetProperty(name).GetString() == "")
            .Select(static name => $"{name} is missing or stands too early");
    }

    [GeneratedRegex("(?<=.)(EN|JP|SC)$")]
    private static partial Regex Language();
}
