namespace Lanterns.App;

/// <summary>
/// Shows a quest's rewards, each in its own window: first those for clearing it for the first time, then the regular ones.
/// </summary>
internal static class QuestRewards
{
    private const int FirstClear = 903, Usual = 942;

    private static readonly Vector3 BeforeAll = new(0, 0, -580);

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public static IEnumerator Show()
    {
        if (Data.firstRewardMagicStone > 0)
        {
            if (KZ_QuestPrediction.Instance.ID == KZ_Define.TUTORIAL_QUEST_ENTRY)
            {
                KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, "tutorialphase19");
            }
            yield return Show(new() { magicStone = Data.firstRewardMagicStone }, ST.sys(FirstClear));
        }
        if (Data.firstRewardItemID > 0)
        {
            yield return Show(
                new() { itemID = Data.firstRewardItemID, itemCount = Data.firstRewardItemCount }, ST.sys(FirstClear));
        }
        if (Data.firstRewardExGachaTicketID > 0)
        {
            yield return Show(
                new() { exTicketID = Data.firstRewardExGachaTicketID, exTicketCount = Data.firstRewardExGachaTicketCount },
                ST.sys(FirstClear));
        }
        if (Data.firstRewardCharID > 0)
        {
            yield return Show(new() { charID = Data.firstRewardCharID, charCount = 1 }, ST.sys(FirstClear));
        }
        if (Data.questExGachaTicketAdded > 0)
        {
            yield return ShowTicket(Data.questExGachaTicketID, Data.questExGachaTicketAdded);
        }
        if (Data.rewardCharID > 0 || Data.rewardItemID > 0)
        {
            yield return Show(
                new()
                {
                    charID = Data.rewardCharID,
                    charCount = 1,
                    itemID = Data.rewardItemID,
                    itemCount = Data.rewardItemCount,
                    exTicketID = Data.rewardExGachaTicketID,
                    exTicketCount = Data.rewardExGachaTicketCount,
                },
                ST.sys(Usual));
        }
        else if (Data.rewardExGachaTicketID > 0)
        {
            yield return ShowTicket(Data.rewardExGachaTicketID, Data.rewardExGachaTicketCount);
        }
    }

    /// <summary>The window for a single ticket names it in the title.</summary>
    private static IEnumerator ShowTicket(int id, int count) =>
        Show(new() { exTicketID = id, exTicketCount = count }, ST.s(ST.EXTICKET + id));

    private static IEnumerator Show(KZ_Gift gift, string title)
    {
        KZ_PresentDialogClass.Show(gift);
        KZ_PresentDialogClass.SetMsg(title);
        KZ_PresentDialogClass.SetPos(BeforeAll);
        yield return KZ_PresentDialogClass.IsGone;
        yield return 0.1f;
    }
}
