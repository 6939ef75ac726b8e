namespace Lanterns.Logic;

/// <summary>Every text of the game in the player's language. Screens read it through <see cref="ST"/>.</summary>
public sealed class KZ_StringTable : TextTable<KZ_StringTable>
{
    /// <summary>Each kind of text has a block of this many numbers.</summary>
    private const int Block = 100000;

    /// <summary>Common words of the texts, which don't break at the end of a line any more than names do.</summary>
    private const int CommonWords = 1390000;

    private readonly HashSet<int> missed = [];

    public override string NAME => "KZ_StringTable";

    protected override IEnumerable<string> Documents => [NAME + Suffix];

    /// <summary>Simplified Chinese may lack a file of its own and then reads the common one.</summary>
    private static string Suffix =>
        Language switch
        {
            KZ_Localization.TraditionalChinese => "TC",
            KZ_Localization.English => "EN",
            KZ_Localization.SimplifiedChinese when Document.Exists("KZ_StringTableSC") => "SC",
            _ => "",
        };

    /// <summary>A text that is missing is told once. Before the table is there, all are.</summary>
    public string Read(int id)
    {
        if (stringMap.TryGetValue(id, out string? text))
        {
            return text;
        }
        if (loaded && missed.Add(id))
        {
            KZ_Log.Warning($"ERROR: There is no text {id}");
        }
        return "";
    }

    /// <summary>Of somebody, a thing, a quest or a skill.</summary>
    private static bool IsName(int id) => id / Block * Block is ST.CHAR_NAME or ST.ITEM_NAME or ST.SUPER_SKILL_NAME or ST.CHAR_NAME - Block;

    /// <summary>From now on layouts show these texts, and their labels in the same language.</summary>
    protected override void Link()
    {
        Game.Texts.Language = KZ_Define.GetLocalizationPath((int)Language).ToLowerInvariant();
        Game.Texts.Source = (id, _) => stringMap.GetValueOrDefault(id);
        Game.Texts.Names = new(stringMap.Where(static text => IsName(text.Key) || text.Key == CommonWords).Select(static text => text.Value));
    }
}
