using System.Globalization;

namespace Lanterns.Logic;

/// <summary>
/// The rules of affection: how many heart points each level takes, what presents are worth, and what characters give in return.
/// All characters of a sync group share their points.
/// </summary>
public sealed class JX_CharHeartSettingTable : MasterTable<JX_CharHeartSettingTable>
{
    private static readonly JsonFields<JX_CharHeartSettingTable> Fields = new()
    {
        { "levelLimit", static (table, value) => table.levelLimit = value.Int },
        { "overLimit", static (table, value) => table.overLimit = value.Int },
        { "expTable", static (table, value) => table.ReadCurve(value) },
        { "baseGift", static (table, value) => table.Table.Add(0, GiftsByLevel(value)) },
        { "charGift", static (table, value) => Fill(table.Table, value, GiftsByLevel) },
        { "charGiftOver", static (table, value) => Fill(table.rateTable, value, WeightedGifts) },
        { "heartItem", static (table, value) => Fill(table.heartItem, value, static points => points.Int, isTold: true) },
        {
            "charHeartItem", static (table, value) =>
                Fill(table.charHeartItem, value, static items => items.Ints(), isTold: true)
        },
    };

    /// <summary>The heart points for each kind of present. Presents are special tickets.</summary>
    public Dictionary<int, int> heartItem { get; } = [];

    /// <summary>The favourite presents of each sync group.</summary>
    public Dictionary<int, List<int>> charHeartItem { get; } = [];

    /// <summary>The usual highest level.</summary>
    public int levelLimit { get; private set; }

    /// <summary>How far beyond <see cref="levelLimit"/> hearts can grow.</summary>
    public int overLimit { get; private set; }

    /// <summary>The heart points at which each level starts; 0 for levels that don't exist.</summary>
    public int[] expTable { get; private set; } = NoCurve;

    /// <summary>What characters give in return, by character and heart level. Character 0 stands for all.</summary>
    public Dictionary<int, Dictionary<int, KZ_Gift>> Table { get; } = [];

    public Dictionary<int, List<JX_CharHeartRateGiftDefine>> rateTable { get; } = [];

    public override string NAME => "KZ_CharHeartSetting";

    private static int[] NoCurve => new int[KZ_Define.MAX_HEART_LEVEL + 1];

    public int GetExp(int heartLevel) => expTable.ElementAtOrDefault(heartLevel);

    public int GetHeartLevel(int exp) =>
        Math.Max(0, Array.FindLastIndex(expTable, threshold => threshold != 0 && threshold <= exp));

    /// <summary>The figures for a heart's bar. At the highest level the next one starts at 0.</summary>
    public KZ_CharacterExpTable.ExpInfo GetExpInfo(int exp)
    {
        int level = GetHeartLevel(exp);
        return new(level, exp, GetExp(level), GetExp(level + 1));
    }

    /// <summary>So far the limit is the same for all characters.</summary>
    public int GetHeartLevelLimit(int charLevel, int evolve) => levelLimit;

    public KZ_Gift? GetGift(int charID, int heartLevel) => Table.GetValueOrDefault(charID)?.GetValueOrDefault(heartLevel);

    public List<JX_CharHeartRateGiftDefine> GetRateGift(int charID) => rateTable.GetValueOrDefault(charID) ?? [];

    public List<int> GetCharHeartItem(int charID) => charHeartItem.GetValueOrDefault(charID) ?? [];

    protected override void Clear()
    {
        heartItem.Clear();
        charHeartItem.Clear();
        Table.Clear();
        rateTable.Clear();
        levelLimit = overLimit = 0;
        expTable = NoCurve;
    }

    protected override void Parse(Json document) => Fields.Read(document, this);

    private static Dictionary<int, KZ_Gift> GiftsByLevel(Json levels)
    {
        var gifts = new Dictionary<int, KZ_Gift>();
        Fill(gifts, levels, static gift => new KZ_Gift().ParseJSONObject(gift));
        return gifts;
    }

    private static List<JX_CharHeartRateGiftDefine> WeightedGifts(Json list)
    {
        int sum = 0;
        return [.. list.Objects.Select(gift => new JX_CharHeartRateGiftDefine
        {
            rate = gift["rate"].Int,
            rateArea = sum += gift["rate"].Int,
            gift = new KZ_Gift().ParseJSONObject(gift),
        })];
    }

    /// <summary>Reads a group whose names are numbers from 1 on, and skips other names.</summary>
    /// <param name="isTold">writes skipped names into the log</param>
    private static void Fill<T>(Dictionary<int, T> map, Json group, Func<Json, T> read, bool isTold = false)
    {
        foreach ((string name, Json value) in group.Members)
        {
            if (int.TryParse(name, CultureInfo.InvariantCulture, out int number) && number >= 1)
            {
                map.Add(number, read(value));
            }
            else if (isTold)
            {
                KZ_Log.Error("#Heart item :" + name);
            }
        }
    }

    private void ReadCurve(Json levels)
    {
        if (!levels.IsObject)
        {
            return;
        }
        expTable = new int[levels.Members.Count() + 1];
        foreach ((int level, Json points) in levels.ByNumber.Where(one => (uint)one.Number < expTable.Length))
        {
            expTable[level] = points.Int;
        }
    }
}
