namespace Lanterns.App;

/// <summary>The rewards of a voyage, which are hidden in boxes at first.</summary>
public sealed class VoyageFinds : Component
{
    [Child("List")] private readonly ListView list = null!;

    private bool isOpen;

    public void Hide(IReadOnlyList<KZ_LoginGiftInfo> things) => list.Show(things, Fill);

    public void Open()
    {
        isOpen = true;
        if (Node.Active)
        {
            list.Refresh();
            foreach (Cell cell in list.Cells.Where(static cell => cell.Node.Active))
            {
                cell.Part<UIFadeInOut>("Open").ScaleEffect(0.8f, 1.3f, 5);
            }
        }
    }

    private void Fill(Cell cell, KZ_LoginGiftInfo thing)
    {
        (int count, bool isSomebody) = (Count(thing), thing.type == KZ_LoginGiftType.CHARACTER);
        cell.Show("Box", !isOpen);
        cell.Draw("Box", isSomebody ? "lantern-4" : "chest");
        cell.Show("Open", isOpen);
        cell.Write("Open/Number", $"{Math.Max(1, count):#,0}");
        cell.Part<RewardIcon>("Open/Thing").Show(thing);
    }

    /// <summary>These kinds use `number` for the id, so their amount is in `count`.</summary>
    private static int Count(KZ_LoginGiftInfo thing) =>
        thing.type is KZ_LoginGiftType.CHARACTER or KZ_LoginGiftType.ITEM or KZ_LoginGiftType.GACHA_TICKET_EX ? thing.count : thing.number;
}
