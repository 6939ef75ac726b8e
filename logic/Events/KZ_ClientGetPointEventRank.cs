namespace Lanterns.Logic;

/// <summary>Fetches some rows of a feast's ranking, and the player's own row.</summary>
public sealed class KZ_ClientGetPointEventRank() : KZ_Client("get_point_event_rank")
{
    private static readonly JsonFields<KZ_ClientGetPointEventRank> Fields = new(Shared<KZ_ClientGetPointEventRank>())
    {
        { "rankSelf", static (client, value) => client.RankSelf = KZ_PointEventRank.Parse(value) },
        { "rankList", static (client, value) => client.RankList.AddRange(value.Objects.Select(KZ_PointEventRank.Parse)) },
    };

    public KZ_PointEventRank RankSelf = new();

    public List<KZ_PointEventRank> RankList { get; } = [];

    /// <param name="start">the number of rows to skip</param>
    public void Execute(int eventID, int start, int length) =>
        SendRequest(body => body.Add("eventid", $"{eventID}").Add("start", $"{start}").Add("length", $"{length}"));

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);
}
