/*
 * Loads all tables as text and draws all people at once in Of, then answers lookups from memory.
 * Table parses a document when it is first asked for and keeps the result, and Text searches the
 * string table of one language through it. Whatever is missing or unreadable is reported as a
 * PosterException, except a missing text, which gives null.
 */
using Lanterns.Content;
using Lanterns.Content.Figures;
using Lanterns.Content.Tables;
using Lanterns.Logic;
using Lanterns.Platform;
using Figure = Lanterns.Content.Figures.Figure;

namespace Lanterns.Posters;

/// <summary>The game's tables and people, read from the project's sources: nothing has to be baked first.</summary>
/// <param name="documents">the finished tables by their names</param>
internal sealed class MasterData(IReadOnlyDictionary<string, string> documents, IReadOnlyDictionary<int, Figure> people)
{
    /// <summary>
    /// Tables already parsed, by name. Only those that turned out to be objects get in.
    /// </summary>
    private readonly Dictionary<string, Json> read = [];

    public static MasterData Of(string root)
    {
        try
        {
            Larder larder = new(root);
            return new(
                TableBook.Documents(larder).ToDictionary(static document => document.Name, static document => document.Text),
                FigureRow.Read(larder).ToDictionary(static row => row.Id, static row => row.Draw()));
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException or FormatException)
        {
            throw new PosterException($"The game's tables can't be read: {error.Message} Say --root DIR for another project.");
        }
    }

    public Json Table(string name)
    {
        if (!read.TryGetValue(name, out Json table))
        {
            table = Json.Parse(documents.GetValueOrDefault(name));
            // The throw comes before the assignment, so a bad table isn't kept, and asking again
            // fails again with the same message.
            read[name] = table.IsObject ? table : throw new PosterException($"The table {name} is missing, or can't be read.");
        }
        return table;
    }

    /// <summary>Returns null when there is no such text.</summary>
    public string? Text(bool en, int number) => Table(en ? "KZ_StringTableEN" : "KZ_StringTableTC").Members
        .Select(group => group.Value[$"{number}"].Text).FirstOrDefault(static text => text != null);

    /// <param name="picture">such as "Mon_0012_n.png"</param>
    public Figure Picture(int id, string picture) => people.GetValueOrDefault(id)
        ?? throw new PosterException($"There is no picture {picture}: nobody in KZ_CharacterDefine.json has the id {id}.");
}
