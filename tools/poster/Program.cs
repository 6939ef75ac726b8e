/*
 * Turns the command line into one card or banner, which is saved or opened in a window for
 * editing. The options are taken out of the words first, so that the rest can be matched as kind,
 * id and language. A PosterException from any step becomes its message on the error stream and
 * exit code 1.
 */
using Lanterns.Content;
using Lanterns.Posters;

const string Usage = """
    Makes cards and banners of the game's people.

    dotnet run -c Release --project tools/poster -- card 50      a card with all that the tables know of character 50: data_no0050.png
    dotnet run -c Release --project tools/poster -- banner 50    a campaign's banner, in the colours of their element: banner.png

    card ID, banner ID       as above; with "en" behind the id in English, otherwise in Traditional Chinese
    edit card ID             opens a window in which the mouse arranges the card; "edit banner ID" does the same with the banner

    --other-fruit            the banner gives the other fruit
    --out DIR                where to, instead of "out/posters"
    --root DIR               the project, when the current folder isn't in it

    The ids are in content/data/KZ_CharacterDefine.json.
    """;

List<string> words = [.. args];
// Removes the option together with the word behind it, so that neither is taken for a kind or an
// id later. An absent option gives null; one with nothing or an empty word behind it is an error.
string? Option(string name)
{
    int at = words.IndexOf(name);
    if (at < 0)
    {
        return null;
    }
    string value = words.ElementAtOrDefault(at + 1) is { Length: > 0 } folder ? folder : throw new PosterException($"{name} needs a folder.");
    words.RemoveRange(at, 2);
    return value;
}

try
{
    if (words.Count == 0 || words.Contains("--help"))
    {
        Console.WriteLine(Usage);
        return 0;
    }
    string root = Option("--root") ?? Larder.FindRoot(Environment.CurrentDirectory)
        ?? throw new PosterException("Run this inside the project, or say --root DIR.");
    string output = Option("--out") ?? Path.Combine(root, "out", "posters");
    bool hasOtherFruit = words.Remove("--other-fruit"), isEdited = words[0] == "edit" && words.Remove("edit");
    // From here on words[0] is the kind, words[1] the id and words[^1] the language, or the id
    // again if no language was given. A leftover such as a second "--out" fails here.
    if (words is not (["card" or "banner", _] or ["card" or "banner", _, "en" or "tc"]))
    {
        throw new PosterException($"That isn't understood.\n\n{Usage}");
    }

    var poster = new Poster(MasterData.Of(root), isBanner: words[0] == "banner");
    poster.Show(words[1]);
    if (words[^1] == "en")
    {
        poster.ToggleLanguage();
    }
    if (hasOtherFruit)
    {
        poster.Refresh();
    }
    if (isEdited)
    {
        using var window = new PosterWindow(poster, output);
        window.Run();
    }
    else
    {
        Console.WriteLine(poster.Save(output));
    }
    return 0;
}
catch (PosterException error)
{
    Console.Error.WriteLine(error.Message);
    return 1;
}
