using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>Gives presents to characters until they have a new episode, and reads it.</summary>
internal sealed class Hearts(Player player) : SittingActivity(player)
{
    /// <summary>Seconds to read an episode.</summary>
    private const double Reading = 60;

    public override int Order => 40;

    private static JX_CharHeartSettingTable Table => JX_CharHeartSettingTable.Instance;

    /// <summary>Starts with characters who need the fewest presents.</summary>
    protected override bool LookIn()
    {
        List<KZ_CharData> tellers = [.. Data.charData.Where(Crew.IsPerson).DistinctBy(static one => Crew.Design(one).syncGroup)
            .OrderBy(one => Wish(one) - Data.HeartOf(one.ID)).ToList().Where(Please)];
        foreach (KZ_CharData one in tellers)
        {
            Session.Ledger.Spend(Reading);
            Player.Today.News.Add($"an episode of {Player.NameOf(one.ID)}");
        }
        return tellers.Count > 0;
    }

    /// <summary>The heart points that unlock the next episode, or 0 if all are unlocked.</summary>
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
                && !(Player.Visits<Market>() && Player.Stalls.Buy(static gift => Table.heartItem.ContainsKey(gift.exTicketID))))
            {
                return false;
            }
            int present = Data.exGachaTicket.Find(IsPresent)!.itemID;
            Session.Ask<JX_ClientAddCharHeart>(request => request.Execute(one.UID, present, 1));
        }
        return isNew;

        static bool IsPresent(KZ_ItemData thing) => thing.count > 0 && Table.heartItem.ContainsKey(thing.itemID);
    }
}
