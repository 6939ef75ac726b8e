namespace Lanterns.Logic;

/// <summary>Uses up a character for a random area skill. The player still has to accept the skill.</summary>
public sealed class KZ_ClientCharExchangeTerrain() : GrowthClient("char_exchange_terrain_skill")
{
    private static readonly JsonFields<KZ_ClientCharExchangeTerrain> Own = new()
    {
        { "charUID", static (client, value) => client.charUID = value.Int },
        { "timestamp", static (client, value) => client.timestamp = value.Int },
        { "oldTerrainSkillID", static (client, value) => client.oldTerrainSkillID = value.Int },
        { "oldTerrainSkillLevel", static (client, value) => client.oldTerrainSkillLevel = value.Int },
        { "newTerrainSkillID", static (client, value) => client.newTerrainSkillID = value.Int },
    };

    public int charUID;

    /// <summary>Identifies the offer; 0 if there is nothing to decide.</summary>
    public int timestamp;
    public int oldTerrainSkillID;
    public int oldTerrainSkillLevel;
    public int newTerrainSkillID;

    public int deletedCharUID => Gone.FirstOrDefault();

    public void Execute(int baseUID, int foodUID) =>
        SendRequest(body => body.Add("charUID", baseUID.ToString()).Add("food0", foodUID.ToString()));

    protected override void ParseReply(Json reply)
    {
        Own.Read(reply, this);
        base.ParseReply(reply);
    }

    /// <summary>This reply has a single number, not a list.</summary>
    protected override void Deleted(Json value) => Gone = value.Int == 0 ? [] : [value.Int];
}
