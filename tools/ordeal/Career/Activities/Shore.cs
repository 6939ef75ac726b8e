using Lanterns.App;
using Lanterns.FightTool;
using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>Collects what explorers have found on the islands, and sends characters who aren't needed.</summary>
internal sealed class Shore : SittingActivity
{
    /// <summary>An explorer is only replaced by somebody who is this much better.</summary>
    private const float Better = 1.3f;

    /// <summary>Characters who would be in the party at this level stay aboard to be levelled up.</summary>
    private const int OneDay = 70;

    /// <summary>Seconds to read the letters and look at the finds.</summary>
    private const double Reading = 20;

    private readonly HashSet<int> known = [];
    private List<KZ_CharData> eaters = [];

    public Shore(Player player)
        : base(player) => Session.Load(JX_Explore2Table.Instance, JX_Explore2ItemPoolTable.Instance, JX_ExploreSkillTable.Instance);

    public override int Order => 20;

    protected override bool IsWorthALook => Data.newExploreEnabled;

    /// <summary>New islands first, then those with the most money.</summary>
    private JX_Explore2Define? Wish => JX_Explore2Table.Instance.dataMap.Values.Where(static map => ExploreMaps.IsAvailable(map.map))
        .OrderBy(map => known.Contains(map.map)).ThenByDescending(Wealth).FirstOrDefault();

    protected override bool LookIn()
    {
        Session.Ask<JX_ClientExplore2ListGet>(static request => request.Execute());
        foreach (JX_ExploreData map in Data.exploreMap.Values.Where(ExploreMaps.Waits).ToList())
        {
            Session.Ask<JX_ClientExplore2Collect>(request => request.Execute(map.map));
            Session.Ledger.Spend(Reading);
        }
        if (Wish is not { } there || !GoTo(there.map))
        {
            return false;
        }
        known.Add(there.map);
        eaters = [.. Player.Crew.Choose().Union(Player.Crew.Dream(OneDay))];
        Send(there, there.leaderZone, JX_ExploreSkillType.LEADER);
        Send(there, there.leaderZone, JX_ExploreSkillType.WAREHOUSE);
        foreach (int zone in there.zoneList.Where(zone => zone != there.leaderZone))
        {
            Send(there, zone, JX_ExploreSkillType.MEMBER);
            Player.Meet($"{ST.s(JX_Explore2Class.ZoneNames + zone)} ashore");
        }
        return true;
    }

    private static int Wealth(JX_Explore2Define map) =>
        map.zoneList.Where(zone => zone != map.leaderZone).Sum(zone => map.Find(zone)!.money);

    private bool GoTo(int map)
    {
        if (Data.exploreMap.ContainsKey(map))
        {
            return true;
        }
        if (ExploreMaps.Left <= 0)
        {
            int old = Data.exploreMap.Keys.First();
            Session.Ask<JX_ClientExplore2Close>(request => request.Execute(old));
        }
        return Session.Ask<JX_ClientExplore2Open>(request => request.Execute(map)) != null;
    }

    private void Send(JX_Explore2Define map, int zone, JX_ExploreSkillType place)
    {
        JX_ExploreData now = Data.exploreMap[map.map];
        JX_ExploreChar? there = place switch
        {
            JX_ExploreSkillType.LEADER => now.leaderChar,
            JX_ExploreSkillType.WAREHOUSE => now.warehouseChar,
            _ => now.memberCharList.GetValueOrDefault(zone),
        };
        float worth = Data.FindCharByUID(there?.UID ?? 0) is { } friend && !eaters.Contains(friend) ? Worth(friend, place) : 0;
        KZ_CharData? best = Data.charData.Where(Crew.IsPerson).OrderByDescending(Crews.Strength)
            .DistinctBy(static one => Crew.Design(one).syncGroup)
            .Where(one => !Data.IsNeeded(one.UID) && !eaters.Contains(one)).MaxBy(one => Worth(one, place));
        if (best != null && Worth(best, place) > worth * Better)
        {
            Session.Ask<JX_ClientExplore2SetZoneChar>(request => request.Execute(map.map, zone, place, best.UID));
        }
    }

    /// <summary>For the store, only the right exploration skill matters.</summary>
    private static float Worth(KZ_CharData one, JX_ExploreSkillType place) =>
        (place == JX_ExploreSkillType.WAREHOUSE ? 1 : JX_ExplorePowerClass.Power(one))
        * (JX_ExplorePowerClass.Knack(one.ID, place) != null ? Better : 1);
}
