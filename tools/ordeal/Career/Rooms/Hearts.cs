using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Rooms;

/// <summary>Gives presents until somebody has a story to tell, and reads it.</summary>
internal sealed class Hearts(Player player) : SittingRoom(player)
{
    /// <summary>Seconds for an episode.</summary>
    private const double Reading = 60;

    public override int Turn => 40;

    private static JX_CharHeartSettingTable Table => JX_CharHeartSettingTable.Instance;

    /// <summary>First to those who need the fewest to tell something.</summary>
    protected override bool LookIn()
    {
        List<KZ_CharData> tellers = [.. Data.charData.Where(Crew.IsPerson).DistinctBy(static one => Crew.Design(one).syncGroup)
            .OrderBy(one => Wish(one) - Data.HeartOf(one.ID)).ToList().Where(Please)];
        foreach (KZ_CharData one in tellers)
        {
            Berth.Ledger.Spend(Reading);
            Player.Today.News.Add($"an episode of {Player.NameOf(one.ID)}");
        }
        return tellers.Count > 0;
    }

    /// <summary>What opens the next episode; 0 when all are open.</summary>
    private int Wish(KZ_CharData one) => JX_CharDramaTable.Instance.Find(Crew.Design(one).syncGroup).drama
        .Select(static episode => Table.GetExp(episode.heartLevel)).FirstOrDefault(points => points > Data.HeartOf(one.ID));

    /// <summary>Gives presents until there is an episode to read.</summary>
    private bool Please(KZ_CharData one)
    {
        int wish = Wish(one);
        bool isNew = Data.HeartOf(one.ID) < wish;
        while (Data.HeartOf(one.ID) < wish)
        {
            if (!Data.exGachaTicket.Exists(IsPresent)
                && !(Player.Knows<Market>() && Player.Stalls.Buy(static gift => Table.heartItem.ContainsKey(gift.exTicketID))))
            {
                return false;
            }
            int present = Data.exGachaTicket.Find(IsPresent)!.itemID;
            Berth.Ask<JX_ClientAddCharHeart>(request => request.Execute(one.UID, present, 1));
        }
        return isNew;

        static bool IsPresent(KZ_ItemData thing) => thing.count > 0 && Table.heartItem.ContainsKey(thing.itemID);
    }
}
