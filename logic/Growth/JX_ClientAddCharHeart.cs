namespace Lanterns.Logic;

/// <summary>Gives a character one or more presents of the same kind.</summary>
public sealed class JX_ClientAddCharHeart() : KZ_Client("add_char_heart")
{
    private static readonly JsonFields<JX_ClientAddCharHeart> Fields = new(Shared<JX_ClientAddCharHeart>())
    {
        { "newHeart", static (client, value) => client.SetHeart(value.Int) },
        { "heartList", static (_, value) => Data.ParseHeartList(value) },
        { "exGachaTicketID", static (client, value) => client.item = value.Int },
        { "newExGachaTicketCount", static (client, value) => client.count = value.Int },
    };

    private int item, count;

    public int CharUID { get; private set; }

    protected override bool NeedsDecoding => true;

    public void Execute(int charUID, int itemID, int count)
    {
        CharUID = charUID;
        SendRequest(body => body.Add("charUID", charUID).Add("itemID", itemID).Add("itemCount", count));
    }

    protected override void ParseReply(Json reply)
    {
        Fields.Read(reply, this);
        if (item > 0)
        {
            Data.UpdateExGachaTicketCount(item, count);
        }
    }

    private void SetHeart(int points)
    {
        if (Data.FindCharByUID(CharUID) is { } character &&
            KZ_CharacterTable.Instance.GetCharDefine(character.ID).syncGroup is >= 1 and int group)
        {
            Data.charHeartList[group] = points;
        }
    }
}
