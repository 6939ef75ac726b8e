using Lanterns.App;
using Lanterns.Logic;

namespace Lanterns.Ordeal.Career.Activities;

/// <summary>Collects presents and the rewards of achievements.</summary>
internal sealed class Presents(Player player) : Activity(player)
{
    public override int Order => 10;

    public override bool HasSign => Data.giftCount > 0 || Finished.Any();

    private static IEnumerable<KZ_AchievementDefine> Finished => KZ_AchievementsTable.Instance switch
    {
        var feats => feats.normal.Concat(feats.achEvent).Concat(feats.CharLimit).Where(static one => one is { IsFinished: true, gain: false, hide: false }),
    };

    public override bool Visit()
    {
        bool isAny = false;
        foreach (KZ_AchievementDefine feat in Finished.ToList())
        {
            if (Session.Ask<KZ_ClientGetAchievementReward>(request => request.Execute(feat.id, feat.version)) != null)
            {
                isAny = true;
                if (IsWorthAMention(feat))
                {
                    Player.Meet(feat.subject);
                }
            }
        }
        Session.Ask<KZ_ClientGetGiftAfterID>(static request => request.Execute(0));
        foreach (KZ_Gift gift in Data.giftList.Where(gift => !Player.Declines(gift)).ToList())
        {
            Session.Ledger.Enter(Player.SenderOf(gift)?.Name ?? Name);
            isAny |= Session.Ask<KZ_ClientReceiveGift>(request => request.Execute(gift.giftUID)) != null;
        }
        return isAny;
    }

    /// <summary>
    /// Whether a reward is interesting: a title, a lantern or something rare, not another handful of coins. New characters count
    /// as news by themselves.
    /// </summary>
    private static bool IsWorthAMention(KZ_AchievementDefine feat) => feat.playerTitle > 0 || feat.freeGacha > 0
        || feat.gift.type is KZ_LoginGiftType.GACHA_TICKET or KZ_LoginGiftType.GACHA_TICKET_EX;
}
