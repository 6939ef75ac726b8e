namespace Lanterns.Logic;

/// <summary>Fetches the player's points and rank in a feast.</summary>
public sealed class KZ_ClientGetPointEvent() : KZ_Client("get_point_event")
{
    private static readonly JsonFields<KZ_ClientGetPointEvent> Own = new()
    {
        { "Point", static (client, value) => client.EventPoint = Data.PointEventPoint = value.Int },
        { "Rank", static (client, value) => client.EventRank = Data.PointEventRank = value.Int },
    };

    private static readonly JsonFields<KZ_ClientGetPointEvent> Fields = new(Shared<KZ_ClientGetPointEvent>())
    {
        { "pointEvent", static (client, value) => Own.Read(value, client) },
    };

    public int EventPoint;
    public int EventRank;

    public void Execute(int eventID) => SendRequest(body => body.Add("eventid", $"{eventID}"));

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
