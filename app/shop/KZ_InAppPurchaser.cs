namespace Lanterns.App;

/// <summary>
/// Connects the platform's store with the game's server. The server gets the receipt of each purchase and gives the player the
/// goods; only then is the purchase confirmed to the store. Receipts are sent one after another, so that answers can't be mixed
/// up.
/// </summary>
public sealed class KZ_InAppPurchaser : Single<KZ_InAppPurchaser>, IStoreListener
{
    private const int NotCompleted = 6, Thanks = 610, OnTheirWay = 1303801, NextTime = 1303802;

    /// <summary>Most receipts from the platform's store contain this word.</summary>
    private const string OwnMark = "Payload";

    /// <summary>Receipts to be sent.</summary>
    private readonly Queue<string> errands = new();

    /// <summary>Purchases that aren't confirmed to the store yet, by receipt.</summary>
    private readonly Dictionary<string, Purchase> open = [];

    private IStore? m_StoreController;
    private Hold? waiting;

    /// <summary>The instance, which is made when it is first needed and stays until the game ends.</summary>
    public static KZ_InAppPurchaser Ready =>
        instance ?? new Node("InAppPurchaser", Game.Current.World.Root).Add<KZ_InAppPurchaser>();

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public bool IsInitialized() => m_StoreController != null;

    /// <summary>Opens the store, unless it is open. The store then also reports unfinished purchases.</summary>
    public void InitializePurchasing()
    {
        if (IsInitialized())
        {
            TellPrices();
        }
        else
        {
            Game.Store.Initialize([.. KZ_ShopDefine.Instance.GoodsList.Select(static goods => goods.id)], this);
        }
    }

    /// <summary>Starts a purchase. Its result comes through <see cref="IStoreListener"/>.</summary>
    public void BuyProductID(string productId)
    {
        InitializePurchasing();
        if (m_StoreController?.Products.Any(product => product.Id == productId && product.IsAvailable) != true)
        {
            KZ_Log.Warning($"BuyProductID: FAIL. {productId} is either not found or not available for purchase");
            KZ_MessageDialogClass.Show(ST.sys(NotCompleted));
            return;
        }
        waiting?.Dispose();
        waiting = KZ_ConnectingMsgClass.Show(this);
        m_StoreController.Buy(productId);
    }

    /// <summary>Sends all receipts that the server hasn't answered yet.</summary>
    public void CheckUnreceivedPurchase()
    {
        InitializePurchasing();
        foreach (KZ_PurchaseLog log in Data.purchaseLogList.Where(static log => log.received == 0))
        {
            if (log.receipt.Length == 0)
            {
                KZ_Log.Warning($"[{Data.purchaseLogList.IndexOf(log)}] receipt is empty, skip");
            }
            else
            {
                Send(log.receipt);
            }
        }
    }

    void IStoreListener.OnInitialized(IStore store)
    {
        KZ_Log.Log("OnInitialized: PASS");
        m_StoreController = store;
        TellPrices();
        if (KZ_ShopGoogleClass.instance is { Node.Active: true } shop)
        {
            shop.ReloadShop();
        }
    }

    void IStoreListener.OnInitializeFailed(string reason) => KZ_Log.Error("OnInitializeFailed InitializationFailureReason:" + reason);

    void IStoreListener.ProcessPurchase(Purchase purchase)
    {
        waiting?.Dispose();
        open[purchase.Receipt] = purchase;
        if (!Data.purchaseLogList.Exists(log => log.receipt == purchase.Receipt))
        {
            Data.AddPurchaseIAPLog(new DateTimeOffset(Game.Clock.UtcNow).ToUnixTimeSeconds(), purchase.Receipt);
            Data.Save();
        }
        Send(purchase.Receipt);
    }

    void IStoreListener.OnPurchaseFailed(string productId, string reason)
    {
        waiting?.Dispose();
        KZ_Log.Warning($"OnPurchaseFailed: FAIL. Product: '{productId}', PurchaseFailureReason: {reason}");
    }

    /// <summary>Copies the store's prices into the table, which loses them when it is read again.</summary>
    private void TellPrices()
    {
        foreach (Product product in m_StoreController?.Products ?? [])
        {
            KZ_ShopDefine.Instance.UpdateLocalizedPriceString(product.Id, product.Price);
        }
    }

    private void Send(string receipt)
    {
        if (!errands.Contains(receipt))
        {
            errands.Enqueue(receipt);
            if (errands.Count == 1)
            {
                StartTask(SendAll());
            }
        }
    }

    /// <summary>Whether a receipt is from the platform's store, which may have forgotten it.</summary>
    private static bool IsOwn(string receipt) =>
        receipt.Contains(OwnMark) || Data.purchaseLogList.Exists(log => log.isIAP && log.receipt == receipt);

    private IEnumerator SendAll()
    {
        while (errands.TryPeek(out string? receipt))
        {
            yield return open.ContainsKey(receipt) || IsOwn(receipt)
                ? Redeem<KZ_ClientInAppPurchase>(receipt, request => request.Execute(receipt))
                : Redeem<KZ_ClientAddMagicStone>(receipt, request =>
                {
                    request.receipt = receipt;
                    request.Execute();
                });
            errands.Dequeue();
        }
    }

    private IEnumerator Redeem<T>(string receipt, Action<T> send)
        where T : PurchaseClient, new()
    {
        bool isRefused = false;
        var ask = new Ask<T>(send)
        {
            Cancelled = CancelInAppPurchase,
            Refused = reply =>
            {
                isRefused = true;
                Refuse(reply);
            },
        };
        yield return ask.Run();
        if (ask.Reply == null && !isRefused)
        {
            // No answer, or only that the player has to log in again: then the receipt is sent again, too.
            yield break;
        }
        Data.SetPurchaseReceived(receipt, 1, ask.Reply == null ? 1 : 0);
        Data.Save();
        if (!open.Remove(receipt, out Purchase? purchase))
        {
            yield break;
        }
        Game.Store.Confirm(purchase);
        if (ask.Reply != null)
        {
            Data.isShopListDirty = true;
            KZ_ShopGoogleClass.instance?.ReloadShop();
            KZ_GoodsDefine goods = KZ_ShopDefine.Instance.Find(purchase.ProductId);
            TradeDialog.Tell(string.Format(ST.sys(Thanks), goods.Title))?.ShowsStones(goods.count).Shines();
        }
    }

    /// <summary>Called when the player gives up waiting. They may have paid already, and get the goods later.</summary>
    private static void CancelInAppPurchase() => TradeDialog.Tell(ST.s(OnTheirWay))?.Shows("clock").Note(ST.s(NextTime));

    private static void Refuse(KZ_Client request)
    {
        KZ_Log.Error("KZ_ClientInAppPurchase Fail");
        TradeDialog.Tell(ST.sys(NotCompleted))?.Shows("warning");
    }
}
