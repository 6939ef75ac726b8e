namespace Lanterns.Logic;

/// <summary>Collects what the characters have found on a chapter's map.</summary>
public sealed class JX_ClientExplore2Collect() : ExploreClient("explore2_collect")
{
    private static readonly JsonFields<JX_ClientExplore2Collect> Fields = new()
    {
        { "moneyAdded", static (client, value) => client.moneyAdded = value.Int },
        { "item", static (client, value) => client.ReadItems(value) },
        { "newCharacter", static (client, value) => client.ReadCharacters(value) },
        { "ticket", static (client, value) => client.tickets = [.. value.Objects.Select(static one => new KZ_Gift().ParseJSONObject(one))] },
        { "charDataTS", static (_, value) => Data.charDataTS = value.Long },
    };

    public int moneyAdded;

    /// <summary>One entry for each piece.</summary>
    public List<KZ_ItemData> itemList = [];
    public List<KZ_CharData> charList = [];

    /// <summary>Special tickets, such as presents and furnace material. Their new totals come separately.</summary>
    private List<KZ_Gift> tickets = [];

    /// <summary>All finds as the player sees them, with equal things added up.</summary>
    public IReadOnlyList<KZ_Gift> Finds =>
    [
        .. moneyAdded > 0 ? [new KZ_Gift { money = moneyAdded }] : Array.Empty<KZ_Gift>(),
        .. tickets.Where(static ticket => ticket.exTicketID == 0),
        .. tickets.Where(static ticket => ticket.exTicketID != 0).GroupBy(static ticket => ticket.exTicketID)
            .Select(static same => new KZ_Gift { exTicketID = same.Key, exTicketCount = same.Sum(static ticket => ticket.exTicketCount) }),
        .. charList.GroupBy(static character => character.ID).Select(static same => new KZ_Gift { charID = same.Key, charCount = same.Count() }),
        .. itemList.GroupBy(static item => item.itemID).Select(static same => new KZ_Gift { itemID = same.Key, itemCount = same.Count() }),
    ];

    public void Execute(int map) => SendRequest(body => body.Add("map", map));

    protected override void ParseReply(Json reply)
    {
        base.ParseReply(reply);
        Fields.Read(reply, this);
    }

    private void ReadItems(Json items)
    {
        itemList.Clear();
        foreach (int id in items.Ints().Where(static id => id >= 1))
        {
            itemList.Add(new(id, 1));
        }
    }

    private void ReadCharacters(Json characters)
    {
        foreach (Json character in characters.Objects)
        {
            KZ_CharData newcomer = Data.ParseCharDataJSONObject(character, new());
            Data.StoreNewCharacter(newcomer);
            charList.Add(newcomer);
        }
    }
}
