/*
 * Saves and restores what a battle has earned. Write puts the values of the field, the global
 * overkill points and the loot on the ground into JSON. ParseJSONObject reads them into private
 * fields without touching the battle, and Restore later copies them into the field, the global
 * data and the caller's loot list. The keys share one JSON object with those of KZ_BattleSnapshot,
 * so a new key must not clash with one there.
 */
namespace Lanterns.Logic;

/// <summary>The part of a saved battle with its rewards so far, the loot on the ground, and the items.</summary>
public sealed class GainsSnapshot
{
    /// <summary>
    /// Each key must be spelled as in Write, which is the other half of the format. A value added
    /// to only one of them is lost between saving and restoring.
    /// </summary>
    private static readonly JsonFields<GainsSnapshot> Fields = new()
    {
        { "rewardMoney", static (gains, value) => gains.reward[0] = value.Int },
        { "rewardSoul", static (gains, value) => gains.reward[1] = value.Int },
        { "rewardExp", static (gains, value) => gains.reward[2] = value.Int },
        { "eggGet", static (gains, value) => gains.eggGet = value.Int },
        { "coinGet", static (gains, value) => gains.coinGet = value.Int },
        { "exTicketGet", static (gains, value) => gains.exTicketGet = value.Int },
        { "typeEggGet", static (gains, value) => gains.typeEggGet = value.Ints() },
        { "eggDrop", static (gains, value) => gains.eggDrop = [.. value.Objects.Select(ReadEgg)] },
        { "itemDrop", static (gains, value) => gains.itemDrop = [.. value.Objects.Select(ReadItem)] },
        { "itemCarry", static (gains, value) => gains.itemCarry = [.. value.Objects.Select(ReadItem)] },
        { "itemUsed", static (gains, value) => gains.itemUsed = value.Ints() },
        { "itemCharCarry", static (gains, value) => gains.itemCharCarry = [.. value.Objects.Select(ReadItem)] },
        { "itemCharUsed", static (gains, value) => gains.itemCharUsed = value.Ints() },
        { "overkillSuccess", static (gains, value) => gains.overkillSuccess = value.Ints() },
        { "deadDropSuccess", static (gains, value) => gains.deadDropSuccess = value.Ints() },
        { "pointEventOverKill", static (gains, value) => gains.points = value.Int },
        { "loot", static (gains, value) => gains.loot = [.. value.Objects.Select(ReadLoot)] },
    };

    /// <summary>
    /// Money, soul and experience, in the same order as battleReward.
    /// </summary>
    private readonly int[] reward = new int[3];
    private int eggGet;
    private int coinGet;
    private int exTicketGet;
    private List<int> typeEggGet = [];
    private List<KZ_EggDrop> eggDrop = [];
    private List<KZ_ItemData> itemDrop = [];
    private List<KZ_ItemData> itemCarry = [];
    private List<int> itemUsed = [];
    private List<KZ_ItemData> itemCharCarry = [];
    private List<int> itemCharUsed = [];
    private List<int> overkillSuccess = [];
    private List<int> deadDropSuccess = [];
    private int points;
    private List<Loot> loot = [];

    public static GainsSnapshot ParseJSONObject(Json json) => Fields.Read(json, new());

    /// <summary>
    /// Adds to the object that the caller has open in the writer. KZ_GlobalData.instance must be
    /// set, as the overkill points come from there and not from the field.
    /// </summary>
    public static void Write(JsonWriter writer, BattleField field, IEnumerable<Loot> lying) => writer
        .Add("rewardMoney", field.battleReward[0]).Add("rewardSoul", field.battleReward[1])
        .Add("rewardExp", field.battleReward[2])
        .Add("eggGet", field.eggGet).Add("coinGet", field.coinGet).Add("exTicketGet", field.exTicketGet)
        .Array("typeEggGet", field.typeEggGet)
        .Array("eggDrop", field.eggDropList, static (w, egg) => w.Item(w => w
            .Add("UID", egg.UID).Add("eggID", egg.eggID).Add("eggLevel", egg.eggLevel).Add("eggSync", egg.eggSync)))
        .Array("itemDrop", field.itemDropList, WriteItem)
        .Array("itemCarry", field.itemCarry, WriteItem).Array("itemUsed", field.itemUsed)
        .Array("itemCharCarry", field.itemCharCarry, WriteItem).Array("itemCharUsed", field.itemCharUsed)
        .Array("overkillSuccess", field.overkillSuccessList).Array("deadDropSuccess", field.deadDropSuccessList)
        .Add("pointEventOverKill", KZ_GlobalData.instance!.PointEventOverKill)
        .Array("loot", lying, static (w, one) => w.Item(w => w
            .Add("type", (int)one.Type).Add("value", one.Value).Add("isOverkill", one.IsOverkill)));

    /// <param name="lying">the loot on the ground</param>
    public void Restore(BattleField field, List<Loot> lying)
    {
        // battleReward needs room for three numbers, or CopyTo throws before anything else is
        // restored.
        reward.CopyTo(field.battleReward, 0);
        (field.eggGet, field.coinGet, field.exTicketGet) = (eggGet, coinGet, exTicketGet);
        Fill(field.typeEggGet, typeEggGet);
        Fill(field.eggDropList, eggDrop);
        Fill(field.itemDropList, itemDrop);
        // The carried and used items are arrays of fixed size in the field, so they are copied by
        // index, while the lists around them are refilled.
        Copy(itemCarry, field.itemCarry);
        Copy(itemUsed, field.itemUsed);
        Copy(itemCharCarry, field.itemCharCarry);
        Copy(itemCharUsed, field.itemCharUsed);
        Fill(field.overkillSuccessList, overkillSuccess);
        Fill(field.deadDropSuccessList, deadDropSuccess);
        // The global list of new items gets the same entries as itemDropList, so the two agree
        // after a restore.
        Fill(KZ_GlobalData.instance!.newItemList, itemDrop);
        KZ_GlobalData.instance.PointEventOverKill = points;
        Fill(lying, loot);
    }

    /// <summary>
    /// Keeps the list object and replaces its content, so whoever holds a reference to it sees the
    /// restored entries. The two arguments must be different lists, as Clear would otherwise empty
    /// the source too.
    /// </summary>
    private static void Fill<T>(List<T> list, List<T> with)
    {
        list.Clear();
        list.AddRange(with);
    }

    /// <summary>
    /// Copies no more than the array can hold. With 5 saved entries and an array of 4, the fifth is
    /// dropped; with 3 saved entries, the last element keeps the value it had.
    /// </summary>
    private static void Copy<T>(List<T> saved, T[] to) => saved.Take(to.Length).ToArray().CopyTo(to, 0);

    private static KZ_EggDrop ReadEgg(Json json) => new()
    {
        UID = json["UID"].Int,
        eggID = json["eggID"].Int,
        eggLevel = json["eggLevel"].Int,
        eggSync = json["eggSync"].Int,
    };

    /// <summary>
    /// ReadItem reads these two keys back. Dropped items, carried items and those carried by
    /// characters share this form.
    /// </summary>
    private static void WriteItem(JsonWriter writer, KZ_ItemData item) =>
        writer.Item(w => w.Add("itemID", item.itemID).Add("count", item.count));

    private static KZ_ItemData ReadItem(Json json) => new(json["itemID"].Int, json["count"].Int);

    /// <summary>
    /// The type is saved as a number, so renumbering KZ_DropType would change the meaning of
    /// existing saves. The cast accepts numbers that have no name in the enum.
    /// </summary>
    private static Loot ReadLoot(Json json) =>
        new((KZ_DropType)json["type"].Int, json["value"].Int, json["isOverkill"].Flag);
}
