namespace Lanterns.App;

/// <summary>The player's presents, the newest first.</summary>
public sealed partial class KZ_PresentClass : FeatureScreen<KZ_PresentClass>, IWindow
{
    [Child("ScrollableArea")] private readonly ListView PresentList = null!;
    [Child("Behind/Places")] private readonly Node places = null!;
    [Child("Foot/CountBox/TextCount")] private readonly Text TextMeshCount = null!;
    [Child("Foot/CountBox/Sign")] private readonly Node countSign = null!;
    [Child("Foot/GetAllButton")] private readonly Node getAllButton = null!;

    /// <summary>In the list's order. A present that has expired keeps an empty row.</summary>
    private readonly List<KZ_Gift> presents = [];

    public static string Layout => "PresentLayer";

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>The screen appears when the list has been loaded.</summary>
    protected override void Enter()
    {
        Node.X = Away;
        StartTask(Open());
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        PresentList.OnTap("Take", i => ReceiveButtonClick(presents[i]));
        PresentList.Tapped = i => DetailButtonClick(presents[i]);
    }

    /// <summary>The background scrolls with the rows, and repeats.</summary>
    protected override void OnLateFrame() => places.Y = PresentList.Area.Position * 1000 % PresentList.Step.Y;

    private static void DetailButtonClick(KZ_Gift gift)
    {
        if (gift.content.Length > 0)
        {
            KZ_MailDialogClass.Show(new KZ_Mail { subject = gift.subject, content = gift.content });
        }
    }

    private IEnumerator Open()
    {
        yield return GetAllPresent();
        base.Enter();
    }

    private IEnumerator GetAllPresent()
    {
        List<KZ_Gift> known = Data.giftList;
        Data.giftList = [];
        Ask<KZ_ClientGetGiftAfterID> ask = ListAsk.For<KZ_ClientGetGiftAfterID>(static request => request.Execute(0));
        yield return ask.Run();
        if (ask.Reply == null)
        {
            Data.giftList = known;
            yield break;
        }
        BuildList();
    }

    private void BuildList()
    {
        presents.Clear();
        presents.AddRange(Enumerable.Reverse(Data.giftList));
        PresentList.Show(presents, Fill, stays: true);
        ShowCount();
    }

    private static void Fill(Cell cell, KZ_Gift gift)
    {
        bool isOver = KZ_PresentButtonClass.IsOver(gift);
        (cell.Face.Active, cell.CanTap) = (!isOver, gift.content.Length > 0 && !isOver);
        cell.Get<KZ_PresentButtonClass>()!.SetInfo(gift);
    }

    private void ShowCount()
    {
        Data.giftCount = Data.giftList.Count;
        TextMeshCount.Write($"{Data.giftCount}");
        getAllButton.Active = Data.giftCount > 1;
    }

    /// <summary>Removes the rows of presents that the player has received.</summary>
    private void RemoveReceived()
    {
        presents.RemoveAll(static gift => !Data.giftList.Contains(gift) || KZ_PresentButtonClass.IsOver(gift));
        PresentList.Refresh();
        ShowCount();
        Data.isDirty = true;
    }

    /// <summary>Null if the row isn't visible.</summary>
    private KZ_PresentButtonClass? RowOf(KZ_Gift gift) =>
        PresentList.Cells.FirstOrDefault(cell => cell.Node.Active && presents.ElementAtOrDefault(cell.Index) == gift)?
            .Get<KZ_PresentButtonClass>();
}
