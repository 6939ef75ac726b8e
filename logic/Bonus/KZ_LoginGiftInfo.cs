/*
 * Turns one reward from JSON into a kind, a number and a count, and back again. Parse runs Fields
 * over a new object, where several spellings lead to the same kind through Set. Write uses one
 * spelling for each kind, taken from Names, so a reward read as "money" is saved as "m". The login
 * and welcome-back tables use both directions for their files.
 */
namespace Lanterns.Logic;

/// <summary>
/// The values are positions in Names: ENERGY_TICKET is 10, and Names[10] is "energy". A new kind
/// needs its name at the same position, or Write saves the reward under another kind's name or
/// fails.
/// </summary>
public enum KZ_LoginGiftType
{
    INVALID = 0,
    MONEY = 1,
    FRIEND_POINT = 2,
    MAGIC_STONE = 3,
    CHARACTER = 4,
    ITEM = 5,
    GACHA_TICKET = 6,
    STAMINA_TICKET = 7,
    CONTINUE_TICKET = 8,
    GACHA_TICKET_EX = 9,
    ENERGY_TICKET = 10,
    QUEST_TICKET = 11,
}

/// <summary>One reward of one kind: what a login, an achievement or an event's threshold gives.</summary>
public sealed class KZ_LoginGiftInfo
{
    private static readonly JsonFields<KZ_LoginGiftInfo> Fields = new()
    {
        { "m", static (gift, value) => gift.Set(KZ_LoginGiftType.MONEY, value) },
        { "money", static (gift, value) => gift.Set(KZ_LoginGiftType.MONEY, value) },
        { "f", static (gift, value) => gift.Set(KZ_LoginGiftType.FRIEND_POINT, value) },
        { "friendPoint", static (gift, value) => gift.Set(KZ_LoginGiftType.FRIEND_POINT, value) },
        { "s", static (gift, value) => gift.Set(KZ_LoginGiftType.MAGIC_STONE, value) },
        { "magicStone", static (gift, value) => gift.Set(KZ_LoginGiftType.MAGIC_STONE, value) },
        { "c", static (gift, value) => gift.Set(KZ_LoginGiftType.CHARACTER, value) },
        { "char", static (gift, value) => gift.Set(KZ_LoginGiftType.CHARACTER, value) },
        { "i", static (gift, value) => gift.Set(KZ_LoginGiftType.ITEM, value) },
        { "item", static (gift, value) => gift.Set(KZ_LoginGiftType.ITEM, value) },
        { "gacha", static (gift, value) => gift.Set(KZ_LoginGiftType.GACHA_TICKET, value) },
        { "stamina", static (gift, value) => gift.Set(KZ_LoginGiftType.STAMINA_TICKET, value) },
        { "continue", static (gift, value) => gift.Set(KZ_LoginGiftType.CONTINUE_TICKET, value) },
        { "gachaEx", static (gift, value) => gift.Set(KZ_LoginGiftType.GACHA_TICKET_EX, value) },
        { "exGacha", static (gift, value) => gift.Set(KZ_LoginGiftType.GACHA_TICKET_EX, value) },
        { "energy", static (gift, value) => gift.Set(KZ_LoginGiftType.ENERGY_TICKET, value) },
        { "energyTicket", static (gift, value) => gift.Set(KZ_LoginGiftType.ENERGY_TICKET, value) },
        { "quest", static (gift, value) => gift.Set(KZ_LoginGiftType.QUEST_TICKET, value) },
        { "questTicket", static (gift, value) => gift.Set(KZ_LoginGiftType.QUEST_TICKET, value) },
        { "count", static (gift, value) => gift.count = value.Int },
        { "gachaExCount", static (gift, value) => gift.count = value.Int },
        { "exGachaCount", static (gift, value) => gift.count = value.Int },
    };

    /// <summary>The names under which rewards are written, by kind.</summary>
    private static readonly IReadOnlyList<string> Names =
        ["", "m", "f", "s", "c", "i", "gacha", "stamina", "continue", "gachaEx", "energy", "quest"];

    /// <summary>
    /// Stays INVALID if the JSON names no kind. If it names several, the one read last wins,
    /// together with its number.
    /// </summary>
    public KZ_LoginGiftType type;

    /// <summary>How much of it; for characters, items and special tickets, which one.</summary>
    public int number;

    /// <summary>How many, where <see cref="number"/> says which one.</summary>
    public int count = 1;

    public static KZ_LoginGiftInfo Parse(Json json) => Fields.Read(json, new());

    public void Write(JsonWriter file)
    {
        // Nothing is written for an empty reward, not even its number.
        if (type == KZ_LoginGiftType.INVALID)
        {
            return;
        }
        file.Add(Names[(int)type], number);
        // Only for these kinds is the number an id that needs an amount beside it: character 105,
        // twice, becomes "c" 105 and "count" 2. For the others the count is left out and is 1
        // after reading.
        if (type is KZ_LoginGiftType.CHARACTER or KZ_LoginGiftType.ITEM or KZ_LoginGiftType.GACHA_TICKET_EX)
        {
            file.Add("count", count);
        }
    }

    /// <summary>
    /// Leaves count alone, so it doesn't matter whether the count or the kind is read first.
    /// </summary>
    private void Set(KZ_LoginGiftType type, Json value) => (this.type, number) = (type, value.Int);
}
