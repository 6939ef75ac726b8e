/*
 * Loads the evolution recipes from the "evolve" array and looks them up by character and path. The
 * two numbers are packed into one key, so loading and lookup must both go through GetKey. Find
 * gives a shared blank recipe instead of null when there is no match.
 */
namespace Lanterns.Logic;

public sealed class KZ_EvolveTable : MasterTable<KZ_EvolveTable>
{
    /// <summary>In the order of the file, see <see cref="GetKey"/>.</summary>
    public OrderedDictionary<int, KZ_EvolveDefine> dataList { get; } = [];

    /// <summary>
    /// Shared by all failed lookups, so callers must only read it. Its id and output are 0.
    /// </summary>
    public KZ_EvolveDefine emptyData { get; } = new();

    public override string NAME => "KZ_EvolveDefine";

    /// <summary>
    /// Character 12 with path 3 gives 1203. Keys are distinct only while path stays within 0 to 99:
    /// path 101 of character 12 would meet path 1 of character 13.
    /// </summary>
    public static int GetKey(int charID, int path) => charID * 100 + path;

    public KZ_EvolveDefine Find(int charID, int path)
    {
        if (dataList.TryGetValue(GetKey(charID, path), out KZ_EvolveDefine? define))
        {
            return define;
        }
        KZ_Log.Warning($"KZ_EvolveDefine charID {charID} not find !");
        return emptyData;
    }

    /// <summary>
    /// Tries paths 1 to 4 without the warning that Find logs.
    /// </summary>
    public bool Exist(int charID) => Enumerable.Range(1, 4).Any(path => dataList.ContainsKey(GetKey(charID, path)));

    /// <summary>All recipes that use up this character.</summary>
    public List<KZ_EvolveDefine> FindByStuff(int charID) =>
        [.. dataList.Values.Where(define => define.stuff.Contains(charID))];

    protected override void Clear() => dataList.Clear();

    protected override void Parse(Json document)
    {
        foreach (Json item in document["evolve"].Items)
        {
            var define = new KZ_EvolveDefine
            {
                id = item["CharID"].Int,
                path = item["path"] is { Exists: true } path ? path.Int : 1,
                output = item["output"].Int,
                keepLevel = item["keepLevel"].Flag,
            };
            if (!item["input"].IsArray)
            {
                KZ_Log.Error("error evolve table ID: " + define.id);
                continue;
            }
            List<int> input = item["input"].Ints();
            // Helpers beyond the fifth are dropped; missing ones leave 0, an empty place.
            input.CopyTo(0, define.stuff, 0, Math.Min(input.Count, KZ_EvolveDefine.MaxStuff));
            // The first recipe with a key stays, a later one is only logged.
            if (!dataList.TryAdd(GetKey(define.id, define.path), define))
            {
                KZ_Log.Error($"evolve : ID={define.id} path={define.path} alreadys exists");
            }
        }
    }
}
