namespace Lanterns.App;

/// <summary>The player's points in the running feast, and the next reward.</summary>
public sealed class FeastProgress : Component
{
    [Child("Total")] private readonly Text total = null!;
    [Child("Next")] private readonly Node next = null!;
    [Child("Next/Icon")] private readonly RewardIcon icon = null!;
    [Child("Next/Name")] private readonly Text name = null!;
    [Child("Next/Bar")] private readonly Gauge bar = null!;
    [Child("Next/Missing")] private readonly Text missing = null!;
    [Child("Complete")] private readonly Node complete = null!;
    [Child("Complete/Words")] private readonly Text allReached = null!;

    public void Show(int points)
    {
        total.Write($"{points:#,0}");
        KZ_PointEventGift? goal = FeastTable.Next(points);
        next.Active = goal != null;
        complete.Active = goal == null && points > 0;
        allReached.Words = FeastWords.ForAll;
        if (goal != null)
        {
            int before = KZ_PointEventTableClass.Instance.GiftList.Select(static gift => gift.Condition).Where(one => one <= points).DefaultIfEmpty().Max();
            icon.Show(goal.Gift);
            name.Words = KZ_PresentDialogClass.CountedNameOf(goal.Gift);
            bar.Value = (float)(points - before) / (goal.Condition - before);
            missing.Words = KZ_PointEventTableClass.Instance.IsOver ? "" : FeastWords.Missing(goal.Condition - points);
        }
    }
}
