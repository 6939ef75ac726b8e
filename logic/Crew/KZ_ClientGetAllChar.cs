namespace Lanterns.Logic;

/// <summary>Fetches all of the player's characters.</summary>
public sealed class KZ_ClientGetAllChar() : KZ_Client("get_all_char")
{
    private static readonly JsonFields<KZ_ClientGetAllChar> Fields = new(Shared<KZ_ClientGetAllChar>())
    {
        { "charDataTS", static (_, value) => Data.charDataTS = value.Long },
        { "character", static (client, value) => client.ParseCharDictJSONObject(value) },
    };

    public List<KZ_CharData> charList = [];

    public void Execute() => SendRequest();

    protected override void ParseReply(Json reply)
    {
        charList.Clear();
        Fields.Read(reply, this);
        if (result)
        {
            Data.DeleteAllCharacter();
            charList.ForEach(static character => Data.StoreNewCharacter(character));
            Data.CharSorting(Data.charSortType, true);
        }
    }

    private void ParseCharDictJSONObject(Json characters)
    {
        foreach (Json json in characters.Members.Select(static member => member.Value).Where(static value => value.IsObject))
        {
            KZ_CharData character = Data.ParseCharDataJSONObject(json, new());
            if (character.UID < 1 || character.ID < 1)
            {
                KZ_Log.Error($"ParseCharDictJSONObject: add UID:{character.UID}, charID:{character.ID}");
                continue;
            }
            charList.Add(character);
        }
    }
}
