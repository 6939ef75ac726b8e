namespace Lanterns.Logic;

/// <summary>The raid bosses that the server last offered, in its order.</summary>
public sealed class KZ_RaidBossInfoTable : Lasting<KZ_RaidBossInfoTable>
{
    public List<KZ_RaidBossInfo> bossList { get; } = [];

    public static void ParseRaidBossInfoJSONObject(Json json, KZ_RaidBossInfo record) => record.ParseJSONObject(json);

    public void Reset() => bossList.Clear();

    public void ParseList(Json reply)
    {
        foreach (Json item in reply["list"].Objects)
        {
            var boss = new KZ_RaidBossInfo();
            boss.ParseJSONObject(item);
            bossList.Add(boss);
        }
    }
}
