using Lanterns.App;
using Lanterns.Desktop;
using Lanterns.Logic;
using Lanterns.Platform;

namespace Lanterns.Ordeal;

/// <summary>A game whose player buys one pack after another, and doesn't always wait for them to arrive.</summary>
internal sealed class Buyer : IDisposable
{
    public const string Task = "buy-for-ever", Calm = "calm";

    /// <summary>
    /// How each line of output begins: the stones at home, a receipt that was paid, the number of packs still on their way, an
    /// error.
    /// </summary>
    public const string Has = "has ", Paid = "paid ", Open = "open ", Fault = "fault ";

    /// <summary>Seconds after which everything must have arrived.</summary>
    private const int Rest = 20;

    private readonly Random chance = new();
    private readonly Start start;
    private readonly Tour tour;

    private Buyer(string folder, string server)
    {
        start = new(Options.Read(["--tour", Task, "--data", folder, "--language", "en", "--server", server]));
        Crash.Report(start.Log, static text => Say(Fault, text));
        tour = new(clock => start.Game(new(1080, 1920), clock));
    }

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <param name="task">
    /// the device's folder, the server's address, and perhaps <see cref="Calm"/>: then it buys nothing more
    /// </param>
    public static int Run(string[] task)
    {
        Victim.DieWithTheOther();
        Console.SetError(TextWriter.Null);
        try
        {
            bool isNew = !Directory.Exists(task[0]);
            using var buyer = new Buyer(task[0], task[1]);
            if (isNew)
            {
                buyer.tour.Run(File.ReadAllText(Path.Combine(AppContext.BaseDirectory, "tours", "first-start.tour")));
            }
            buyer.ComeHome();
            if (task.Contains(Calm))
            {
                buyer.tour.Wait(Rest);
                Say(Open, $"{Pending(task[0]).Count() + Data.TotalUnreceivedPurchase()}");
                Say(Has, $"{Data.playerData.magicStone}");
                return 0;
            }
            Say(Has, $"{Data.playerData.magicStone}");
            while (true)
            {
                buyer.Buy();
            }
        }
        catch (Exception error)
        {
            Say(Fault, error.ToString());
            return 1;
        }
    }

    /// <summary>The receipts that the device's store still keeps, because the game hasn't confirmed them.</summary>
    public static IEnumerable<string> Pending(string device) =>
        Json.Parse(new Folder(device).Read("purchases.json"))["pending"].Items.Select(static one => one["receipt"].Word);

    public void Dispose()
    {
        tour.Game.Dispose();
        start.Dispose();
    }

    private static void Say(string what, string words) => Console.WriteLine(what + words.ReplaceLineEndings(" "));

    private void ComeHome()
    {
        while (!Data.purchaseLogChecked || KZ_MainInfoClass.instance == null)
        {
            if (tour.Game.World.FindAny<KZ_TitleClass>() is { } title && title.Node.Find("TitleLayer/StartButton")!.Active)
            {
                title.StarButtonClick();
            }
            KZ_LoginBonusClass.instance?.OkButtonClick();
            KZ_LoginBonusExClass.instance?.OkButtonClick();
            KZ_NoticeMainClass.instance?.CloseButton();
            GoOn(isPatient: true);
        }
    }

    private void Buy()
    {
        if (chance.Next(10) == 0)
        {
            List<KZ_GoodsDefine> goods = KZ_ShopDefine.Instance.GoodsList;
            KZ_InAppPurchaser.Ready.BuyProductID(goods[chance.Next(goods.Count)].id);
            tour.Game.World.Find(chance.Next(10) == 0 ? "LeaveButton" : "PayButton")!.Get<Button>()!.Clicked!();
            // Read them now: nothing is confirmed before the next frame.
            foreach (string receipt in Pending(tour.Game.Folders.Saved.Root))
            {
                Say(Paid, receipt);
            }
        }
        GoOn(isPatient: chance.Next(3) > 0);
    }

    /// <summary>Runs one frame and answers open dialogs.</summary>
    private void GoOn(bool isPatient)
    {
        tour.Frame();
        if (KZ_ConnectingMsgClass.instance is { } overlay)
        {
            if (overlay.Node.Find("FailLayer2")!.IsActiveInTree || (isPatient && overlay.Node.Find("FailLayer")!.IsActiveInTree))
            {
                overlay.TryAgainButtonClick();
            }
            else if (overlay.Node.Find("FailLayer")!.IsActiveInTree)
            {
                overlay.CancelButtonClick();
            }
        }
        if (KZ_MessageDialogClass.instance is { } dialog && dialog.IsEnable())
        {
            dialog.CloseButtonClick();
        }
    }
}
