namespace Lanterns.Server;

/// <summary>
/// A player who was invited can enter the UID of the one who did it, once. Both get a present when the guest has won the quests of the
/// first island: otherwise it would pay to invite players who don't exist.
/// </summary>
internal sealed class Invitations : Feature
{
    private const int LastOfFirstIsland = 10115;

    private static readonly Reward Present = new() { SpecialTicket = 1001, Count = 1 };

    private static readonly Text Subject = new("邀請的謝禮", "招待のお礼", "邀请的谢礼", "Two ships see more");

    private static readonly Text AlreadyUsed = new(
        "你已經輸入過邀請代碼了。", "招待コードはもう入力済みです。", "你已经输入过邀请代码了。", "You have told us already who invited you.");

    private static readonly Text Younger = new(
        "這位船長比你更晚出航。", "この船長は、あなたより後に出航しました。", "这位船长比你还晚出航。",
        "This captain set sail after you. Perhaps it was you who invited them?");

    public override IEnumerable<string> Switches => ["inviteCodeEnabled"];

    public override void AddTo(Verbs verbs) => verbs.Act("use_invite_code", Use);

    public override void WinQuest(Call call, QuestRow quest, Spoils spoils) => Thank(call);

    /// <summary>Only an older player can have invited a newer one, so that two can't invite each other.</summary>
    private static void Use(Call call)
    {
        Account player = call.Player;
        int code = call.Request.Int("code");
        if (player.InvitedBy != 0)
        {
            throw new RefusedException(AlreadyUsed);
        }
        if (code == player.Uid || call.Transaction.Find(code) is not { } host)
        {
            throw new RefusedException(Texts.BadCode);
        }
        if (host.Uid > player.Uid)
        {
            throw new RefusedException(Younger);
        }
        (player.InvitedBy, player.IsNewGuest) = (host.Uid, true);
        Thank(call);
        call.Reply["UID"] = player.Uid;
    }

    private static void Thank(Call call)
    {
        Account player = call.Player;
        if (player.IsNewGuest && player.QuestClear.Contains(LastOfFirstIsland))
        {
            player.IsNewGuest = false;
            player.AddGift(Subject, Present, call.Now);
            call.Transaction.Find(player.InvitedBy)?.AddGift(Subject, Present, call.Now);
        }
    }
}

internal sealed partial class Account
{
    /// <summary>The UID of the player who has invited this one; 0 if none was entered.</summary>
    public int InvitedBy { get; set; }

    /// <summary>The presents for that are still to come.</summary>
    public bool IsNewGuest { get; set; }
}
