namespace Lanterns.Logic;

/// <summary>A present, or any other reward.</summary>
public sealed class KZ_Gift
{
    private static readonly JsonFields<KZ_Gift> Fields = new()
    {
        { "giftUID", static (gift, value) => gift.giftUID = value.Int },
        { "time", static (gift, value) => gift.time = (uint)value.Long },
        { "endTime", static (gift, value) => gift.endTime = (uint)value.Long },
        { "subject", static (gift, value) => gift.subject = value.Word },
        { "content", static (gift, value) => gift.content = value.Word },
        { "s", static (gift, value) => gift.magicStone = value.Int },
        { "magicStone", static (gift, value) => gift.magicStone = value.Int },
        { "f", static (gift, value) => gift.friendPoint = value.Int },
        { "friendPoint", static (gift, value) => gift.friendPoint = value.Int },
        { "m", static (gift, value) => gift.money = value.Int },
        { "money", static (gift, value) => gift.money = value.Int },
        { "c", static (gift, value) => gift.charID = value.Int },
        { "char", static (gift, value) => gift.charID = value.Int },
        { "cnum", static (gift, value) => gift.charCount = value.Int },
        { "cc", static (gift, value) => gift.charCount = value.Int },
        { "charCount", static (gift, value) => gift.charCount = value.Int },
        { "i", static (gift, value) => gift.itemID = value.Int },
        { "item", static (gift, value) => gift.itemID = value.Int },
        { "inum", static (gift, value) => gift.itemCount = value.Int },
        { "ic", static (gift, value) => gift.itemCount = value.Int },
        { "itemCount", static (gift, value) => gift.itemCount = value.Int },
        { "count", static (gift, value) => gift.SetCount(value.Int) },
        { "gacha", static (gift, value) => gift.gachaTicket = value.Int },
        { "gachaTicket", static (gift, value) => gift.gachaTicket = value.Int },
        { "stamina", static (gift, value) => gift.staminaTicket = value.Int },
        { "staminaTicket", static (gift, value) => gift.staminaTicket = value.Int },
        { "continue", static (gift, value) => gift.continueTicket = value.Int },
        { "continueTicket", static (gift, value) => gift.continueTicket = value.Int },
        { "energy", static (gift, value) => gift.energyTicket = value.Int },
        { "energyTicket", static (gift, value) => gift.energyTicket = value.Int },
        { "quest", static (gift, value) => gift.questTicket = value.Int },
        { "questTicket", static (gift, value) => gift.questTicket = value.Int },
        { "gachaEx", static (gift, value) => gift.exTicketID = value.Int },
        { "gachaExCount", static (gift, value) => gift.exTicketCount = value.Int },
        { "exGacha", static (gift, value) => gift.exTicketID = value.Int },
        { "exGachaTicketID", static (gift, value) => gift.exTicketID = value.Int },
        { "exGachaCount", static (gift, value) => gift.exTicketCount = value.Int },
        { "exGachaTicketCount", static (gift, value) => gift.exTicketCount = value.Int },
    };

    /// <summary>The server's id of a present.</summary>
    public int giftUID;
    public uint time;

    /// <summary>In seconds since 1970; 0 if it never expires.</summary>
    public uint endTime;
    public string subject = "";
    public string content = "";
    public int magicStone;
    public int friendPoint;
    public int money;
    public int charID;
    public int charCount;
    public int itemID;
    public int itemCount;
    public int gachaTicket;
    public int staminaTicket;
    public int continueTicket;
    public int energyTicket;
    public int questTicket;
    public int exTicketID;
    public int exTicketCount;
    public int titleID;

    /// <summary>Its contents one by one, in the order in which players see them.</summary>
    public IEnumerable<KZ_LoginGiftInfo> Things => new KZ_LoginGiftInfo[]
    {
        new() { type = KZ_LoginGiftType.MONEY, number = money },
        new() { type = KZ_LoginGiftType.FRIEND_POINT, number = friendPoint },
        new() { type = KZ_LoginGiftType.MAGIC_STONE, number = magicStone },
        new() { type = KZ_LoginGiftType.CHARACTER, number = charID, count = charCount },
        new() { type = KZ_LoginGiftType.ITEM, number = itemID, count = itemCount },
        new() { type = KZ_LoginGiftType.GACHA_TICKET, number = gachaTicket },
        new() { type = KZ_LoginGiftType.STAMINA_TICKET, number = staminaTicket },
        new() { type = KZ_LoginGiftType.CONTINUE_TICKET, number = continueTicket },
        new() { type = KZ_LoginGiftType.ENERGY_TICKET, number = energyTicket },
        new() { type = KZ_LoginGiftType.QUEST_TICKET, number = questTicket },
        new() { type = KZ_LoginGiftType.GACHA_TICKET_EX, number = exTicketID, count = exTicketCount },
    }.Where(static thing => thing.number > 0);

    public KZ_Gift ParseJSONObject(Json json) => Fields.Read(json, this);

    public void Write(JsonWriter writer) => writer
        .Add("giftUID", giftUID).Add("time", time).Add("endTime", endTime)
        .Add("subject", subject).Add("content", content)
        .Add("magicStone", magicStone).Add("friendPoint", friendPoint).Add("money", money)
        .Add("char", charID).Add("charCount", charCount).Add("item", itemID).Add("itemCount", itemCount)
        .Add("gachaTicket", gachaTicket).Add("staminaTicket", staminaTicket).Add("continueTicket", continueTicket)
        .Add("energyTicket", energyTicket).Add("questTicket", questTicket)
        .Add("exGachaTicketID", exTicketID).Add("exGachaTicketCount", exTicketCount);

    /// <summary>A "count" on its own belongs to the thing before it.</summary>
    private void SetCount(int count)
    {
        if (charID != 0)
        {
            charCount = count;
        }
        else if (itemID != 0)
        {
            itemCount = count;
        }
        else if (exTicketID != 0)
        {
            exTicketCount = count;
        }
    }
}
