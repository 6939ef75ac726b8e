namespace Lanterns.Logic;

/// <summary>Another player.</summary>
public sealed class KZ_FriendData
{
    private static readonly JsonFields<KZ_FriendData> Fields = new()
    {
        { "playerUID", static (player, value) => player.UID = value.Int },
        { "name", static (player, value) => player.playerName = value.Typed },
        { "rank", static (player, value) => player.playerRank = value.Int },
        { "favor", static (player, value) => player.favor = value.Int },
        { "isFavourite", static (player, value) => player.isFavourite = value.IsTrue },
        { "onlineTimeDiff", static (player, value) => player.onlineTimeDiff = value.Int },
        { "playerTitle", static (player, value) => player.playerTitle = value.Int },
        { "leader", static (player, value) => player.leaderChar.ParseJSONObject(value) },
    };

    public int UID;
    public string playerName = "";
    public int playerRank;
    public int favor;
    public bool isFavourite;

    /// <summary>The seconds since they were last online.</summary>
    public int onlineTimeDiff;
    public int playerTitle;
    public KZ_CharData leaderChar = new();

    /// <summary>Resets everything except whether they are a favourite.</summary>
    public void Reset()
    {
        UID = playerRank = favor = onlineTimeDiff = playerTitle = 0;
        playerName = "";
        leaderChar.Reset();
    }

    public KZ_FriendData ParseJSONObject(Json json) => Fields.Read(json, this);

    public void Write(JsonWriter writer) => writer
        .Add("playerUID", UID)
        .Add("name", playerName)
        .Add("rank", playerRank)
        .Add("favor", favor)
        .Add("onlineTimeDiff", onlineTimeDiff)
        .Object("leader", leaderChar.Write);
}
