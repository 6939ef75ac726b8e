namespace Lanterns.Logic;

/// <summary>A player whose leader may join the next quest.</summary>
public sealed class KZ_AssistData
{
    /// <summary>They are a friend of the player's.</summary>
    public bool @friend;
    public KZ_FriendData data = new();

    /// <summary>The friend points that taking them along gives.</summary>
    public int pointAdd;
    public KZ_CharData leaderChar2 = new();

    public void Reset()
    {
        @friend = false;
        data.Reset();
        pointAdd = 0;
        leaderChar2.Reset();
    }

    public KZ_AssistData ParseJSONObject(Json json)
    {
        @friend = json["isFriend"] is { Exists: true } isFriend ? isFriend.Flag : @friend;
        pointAdd = json["pointAdd"] is { IsNumber: true } points ? points.Int : pointAdd;
        leaderChar2.ParseJSONObject(json["leader2"]);
        data.ParseJSONObject(json);
        return this;
    }

    public void Write(JsonWriter writer)
    {
        data.Write(writer);
        writer.Object("leader2", leaderChar2.Write).Add("isFriend", @friend).Add("pointAdd", pointAdd);
    }
}
