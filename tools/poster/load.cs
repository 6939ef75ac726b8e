/*
 * Gathers what the tables know of one character, both as loose properties and as the finished
 * CardData in Shown, which is null until showall has succeeded once. showall checks the id, finds
 * the rows and the picture, and only then begins to set properties, so that a missing row leaves
 * the former card whole. The language is read while it runs: after a change of en, showall has to
 * run again. The banner takes its element and type from ele and type here.
 */
using System.Globalization;
using Lanterns.Content.Icons;
using Lanterns.Content.Posters;
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.Posters;

/// <summary>Everything on the data card of one character, as found in the tables.</summary>
internal sealed class load(MasterData data)
{
    /// <summary>Higher numbers aren't abilities of the character's own.</summary>
    private const int LastAbility = 94000;

    private static readonly (string Key, string Word)[] Elements =
        [("fire", "火"), ("water", "水"), ("wood", "木"), ("light", "光"), ("dark", "暗")];

    private static readonly (string English, string Chinese)[] Types =
        [("Lion", "獅子"), ("Wolf", "狂狼"), ("Bull", "戰牛"), ("Eagle", "獵鷹"), ("Snake", "魔蛇"), ("Unicorn", "幻獸")];

    private static readonly string[] Rarities = ["一星", "二星", "三星", "四星", "五星", "六星"];

    /// <summary>
    /// Ten slots that are reused for each character; 0 is an empty slot, which showall skips when
    /// it looks up the names.
    /// </summary>
    private readonly int[] abindex = new int[10];

    /// <summary>English instead of Traditional Chinese.</summary>
    public bool en { get; set; }

    public int tid { get; private set; }

    /// <summary>
    /// The Chinese word in either language, or "-" if the table's element isn't among the known
    /// ones. In that case Shown takes over the element key of the card before it, or "fire" if
    /// there was none.
    /// </summary>
    public string ele { get; private set; } = "";

    public string type { get; private set; } = "";

    public string rare { get; private set; } = "";

    public string skill { get; private set; } = "0";

    public string leader { get; private set; } = "0";

    /// <summary>The file of the full picture.</summary>
    public string Picture { get; private set; } = "";

    public int PictureID { get; private set; }

    public CardData? Shown { get; private set; }

    /// <summary>Fills the card for an id. After an error the card stays as it was.</summary>
    /// <exception cref="PosterException">there is no such character, or something about it is missing</exception>
    public void showall(string idinput)
    {
        // NumberStyles.None lets only digits through: "0050" gives 50, but "-5" and " 50" are
        // refused.
        if (!int.TryParse(idinput, NumberStyles.None, CultureInfo.InvariantCulture, out int id))
        {
            throw new PosterException($"\"{idinput}\" is no id: it is a number, such as 50.");
        }
        Json one = Find("KZ_CharacterDefine", "character", "id", id)
            ?? throw new PosterException($"There is no character {id}. Their ids stand in content/data/KZ_CharacterDefine.json.");
        Json sync = Find("KZ_SyncRateDefine", "sync", "charID", id)
            ?? throw new PosterException($"KZ_SyncRateDefine has no row for character {id}.");
        // The last entry stands for the highest level, and the card's base values come from it. An
        // empty or missing list gives a default Json, which the check below turns into an error.
        Json top = data.Table("KZ_AllCharLevel")[$"{id}"].Items.LastOrDefault();
        if (!top.IsObject)
        {
            throw new PosterException($"Character {id} has no levels.");
        }
        // A positive alias borrows another character's picture, otherwise the own id counts: 50
        // without an alias gives Mon_0050_n.png.
        int pictureID = one["fullPicAlias"].Int is > 0 and int alias ? alias : id;
        string picture = $"Mon_{pictureID:D4}_n.png";
        // The result isn't needed. The call stands before the first assignment, so that an
        // exception from it leaves the card unchanged.
        _ = data.Picture(pictureID, picture);

        (tid, PictureID, Picture) = (id, pictureID, picture);
        (string element, ele) = Elements.FirstOrDefault(known => known.Key == one["element"].Word, (Key: Shown?.Element ?? "fire", Word: "-"));
        // The table counts types from 1, the array from 0. A type of 0 becomes -1, which as uint
        // is a huge number, so the single comparison below catches both ends of the range.
        int kind = one["type"].Int - 1;
        type = (uint)kind < (uint)Types.Length ? en ? Types[kind].English : Types[kind].Chinese : "-";
        rare = Rarities.ElementAtOrDefault(one["rare"].Int - 1) ?? "-";
        (skill, leader) = one["skill"].Exists && one["leaderSkill"].Exists ? (one["skill"].ToString(), one["leaderSkill"].ToString()) : ("0", "0");
        (int Race, string? Name)[] races = [.. new[] { one["race"].Int, one["race2"].Int }
            .Where(static race => race > 0).Select(race => (race, data.Text(en, ST.RACE + race))).Where(static race => race.Item2 != null)];
        ReadAbilities(one["ability"]);

        bool hasSkills = skill != "0" && leader != "0";
        // Texts are found by adding the number to the start of their group. A "0" in either skill
        // or leader puts "-" in all four skill texts.
        string Of(int group, string number) => hasSkills ? data.Text(en, group + int.Parse(number, CultureInfo.InvariantCulture)) ?? "-" : "-";
        string[] abilities = [.. abindex.Where(static ability => ability > 0).Select(ability => data.Text(en, ST.ABILITY_NAME + ability)).OfType<string>()];
        int breaks = sync["breakLimit"].Int;
        Shown = new(
            id, data.Text(en, ST.CHAR_NAME + id) ?? one["name"].Word, element, type, [.. races.Select(static race => race.Name!)],
            one["rare"].Int is >= 1 and <= 6 and int stars ? stars : 6,
            Of(ST.SUPER_SKILL_NAME, skill), Of(ST.SUPER_SKILL_DESC, skill), Of(ST.SKILL_NAME, leader), Of(ST.SKILL_DESC, leader),
            abilities.Length > 0 ? string.Join(" / ", abilities) : "-",
            Each(static name => name.ToLowerInvariant(), top), Each(static name => "maxAdd" + name, sync),
            [.. Each(static name => "break" + name, sync).Select(gain => gain * breaks)], breaks is >= 1 and <= 5 ? breaks : 0)
        {
            TypeIcon = GameNames.Icons.GetValueOrDefault($"Icon_Type{kind + 1}", "balance"),
            RaceIcons = [.. races.Select(static race => RaceIcons.Set.Icons.ElementAtOrDefault(race.Race - 1)?.Name ?? "human")],
        };
    }

    /// <summary>
    /// Always in the order Hp, Atk, Def, Hel, so that the three arrays of the card match place by
    /// place. The caller's function makes the column name: "Hp" becomes "hp", "maxAddHp" or
    /// "breakHp". The break columns hold the gain of one break, hence the product with the number
    /// of breaks: 20 with 4 breaks gives 80.
    /// </summary>
    private static int[] Each(Func<string, string> named, Json row) =>
        [.. new[] { "Hp", "Atk", "Def", "Hel" }.Select(name => row[named(name)].Int)];

    /// <summary>Skips the first entry if it isn't the character's own; a later one of that kind ends the list.</summary>
    private void ReadAbilities(Json list)
    {
        // Without this, a shorter list would leave abilities of the former character behind. As an
        // example, 94001, 12, 94005, 7 is stored as 0, 12 and nothing more: the first is blanked,
        // the third ends the loop and 7 is never reached.
        Array.Clear(abindex);
        List<int> ids = list.Ints();
        for (int i = 0; i < Math.Min(ids.Count, abindex.Length) && (i == 0 || ids[i] <= LastAbility); i++)
        {
            abindex[i] = ids[i] <= LastAbility ? ids[i] : 0;
        }
    }

    /// <summary>
    /// The first matching row wins. The cast to a nullable makes "no row" a null, on which the
    /// callers throw, instead of a default Json that looks like an empty row.
    /// </summary>
    private Json? Find(string table, string list, string key, int id) =>
        data.Table(table)[list].Objects.Where(row => row[key].Int == id).Cast<Json?>().FirstOrDefault();
}
