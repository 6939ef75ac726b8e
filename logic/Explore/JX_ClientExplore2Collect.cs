namespace Lanterns.Logic;

/// <summary>Fetches what friends have found on a chapter's islands.</summary>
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

    /// <summary>An entry for each single thing.</summary>
    public List<KZ_ItemData> itemList = [];
    public List<KZ_CharData> charList = [];

    /// <summary>Presents for hearts, food for the furnace and the like. How many there are now is told besides.</summary>
    private List<KZ_Gift> tickets = [];

    /// <summary>All of it as the player is shown it: the same things together.</summary>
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
            Data.UpdateItemCount(id, Data.GetItemData(id).count + 1);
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
