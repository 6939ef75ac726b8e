namespace Lanterns.Logic;

/// <summary>Fetches who has done how much damage to a great beast.</summary>
public sealed class KZ_ClientGetAirshipWorldBossLog() : KZ_Client("get_airship_world_boss_log")
{
    private static readonly JsonFields<KZ_ClientGetAirshipWorldBossLog> Fields = new(Shared<KZ_ClientGetAirshipWorldBossLog>())
    {
        { "damageRank", static (client, value) => Fill(value, client.Boss?.damageList) },
        { "friendDamageRank", static (client, value) => Fill(value, client.Boss?.friendDamageList) },
    };

    public int EventID { get; private set; }

    protected override bool NeedsDecoding => true;

    private KZ_AirShipWorldBossData? Boss => Data.airShipBossList.Find(boss => boss.eventID == EventID);

    /// <param name="friend">1: friends as well</param>
    public void Execute(int eventID, int friend)
    {
        EventID = eventID;
        SendRequest(body => body.Add("eventID", eventID).Add("friend", friend));
    }

    protected override void ParseReply(Json reply) => Fields.Read(reply, this);

    private static void Fill(Json rows, List<KZ_AirShipWorldBossLogDefine>? list) => IfArray(rows, read =>
    {
        list?.Clear();
        list?.AddRange(read.Items.Select(static row =>
        {
            var entry = new KZ_AirShipWorldBossLogDefine();
            entry.ParseJSONObject(row);
            return entry;
        }).OrderBy(static row => row.damage));
    });
}
