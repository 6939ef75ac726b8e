namespace Lanterns.Logic;

/// <summary>Makes a new player's account.</summary>
public sealed class KZ_ClientNewPlayer() : KZ_Client("new_player")
{
    public const int SIG = 2;

    private static readonly JsonFields<KZ_ClientNewPlayer> Fields = new(Shared<KZ_ClientNewPlayer>())
    {
        { "UID", static (_, value) => Data.playerData.UID = value.Int },
        { "checksum", static (_, value) => Data.playerData.checksum = (uint)value.Long },
        { "creationTime", static (_, value) => Data.playerData.creationTime = (uint)value.Long },
        { "player", static (client, value) =>
            {
                if (client.result)
                {
                    Data.ParsePlayerJSONObject(value);
                }
            }
        },
        { "character", static (client, value) => client.charList.AddRange(
            value.Members.Where(static member => member.Value.IsObject)
                .Select(static member => Data.ParseCharDataJSONObject(member.Value, new()))) },
    };

    /// <summary>The characters that the player starts with.</summary>
    public List<KZ_CharData> charList = [];

    protected override bool NeedsDecoding => true;

    /// <param name="firstSelected">which of the first characters: 1 to 3</param>
    public void Execute(string playerName, int firstSelected, string betaCode) => SendRequest(body => body
        .Add("playerName", playerName)
        .Add("firstSelected", firstSelected)
        .Add("pad", Pad())
        .Add("sig", SIG)
        .Add("betaCode", betaCode));

    protected override void ParseReply(Json reply)
    {
        charList.Clear();
        Fields.Read(reply, this);
        if (!result)
        {
            return;
        }
        if (Data.playerData.UID == 0)
        {
            KZ_Log.Error("ERROR: CHECK: KZ_ClientNewPlayer with UID == 0");
        }
        Data.DeleteAllCharacter();
        charList.ForEach(static character => Data.StoreNewCharacter(character));
        Data.SetDefaultParty();
        KZ_Log.Warning("New Game save");
        Data.ChangeAccount();
    }
}
