using System.Text.Json;

namespace Lanterns.Content.Figures;

/// <summary>What a row of the character table says about somebody's pictures. Missing values get a sensible default.</summary>
/// <param name="Creature">its name in the <see cref="Bestiary"/>; null for people</param>
/// <param name="CutInOffset">how far the face is right of the cut-in's middle, in units of the screen</param>
/// <param name="Speaker">the start of its cries' file names; null for somebody without a voice</param>
/// <param name="Aliases">for each alias, the id of the character whose pictures are used instead</param>
public sealed record FigureRow(
    int Id, CharacterRecord Person, string? Creature, float CutInOffset, string? Speaker,
    IReadOnlyDictionary<string, int> Aliases)
{
    public const string IconAlias = "iconAlias", FullAlias = "fullPicAlias", BattleAlias = "battleCharAlias";
    public const string CutInAlias = "cutInAlias";

    public static IReadOnlyList<FigureRow> Read(Larder larder) =>
    [
        .. larder.Json("data/KZ_CharacterDefine.json").GetProperty("character").EnumerateArray()
            .Select(Read).Where(row => row.Id > 0).DistinctBy(row => row.Id),
    ];

    /// <summary>Created only when needed, so that a wrong name in one row doesn't stop the others.</summary>
    public Figure Draw() =>
        Creature is { } name ? new CreatureFigure(Bestiary.Find(name)) : new PersonFigure(Person);

    private static FigureRow Read(JsonElement row)
    {
        int Number(string name) => row.TryGetProperty(name, out JsonElement value) ? (int)value.GetDouble() : 0;
        string? Text(string name) => row.TryGetProperty(name, out JsonElement value) ? value.GetString() : null;

        int id = Number("id"), look = Number("look"), sex = Number("sex");
        var person = new CharacterRecord(
            look > 0 ? look : id,
            Enum.TryParse(Text("element"), ignoreCase: true, out Element element) ? element : Element.Fire,
            Choice<UnitType>(Number("type")) ?? UnitType.Balance,
            Choice<Race>(Number("race")) ?? Race.Human,
            Choice<Race>(Number("race2")),
            Math.Clamp(Number("rare"), 1, 6),
            sex == 0 ? null : sex == 2,
            Text("wears") ?? "");
        string[] kinds = [IconAlias, FullAlias, BattleAlias, CutInAlias];
        return new(id, person, Text("creature"), Number("cutInOffsetX"), SpeakerOf(row), kinds.ToDictionary(kind => kind, Number));
    }

    private static string? SpeakerOf(JsonElement row) =>
        row.TryGetProperty("Voice", out JsonElement lists)
            ? lists.EnumerateObject().SelectMany(static list => list.Value.EnumerateArray())
                .Select(static clip => clip.GetString()!.Split('_')[0]).FirstOrDefault()
            : null;

    /// <summary>The tables count from 1; 0 is none.</summary>
    private static T? Choice<T>(int number)
        where T : struct, Enum => number > 0 && number <= Enum.GetValues<T>().Length ? Enum.GetValues<T>()[number - 1] : null;
}
