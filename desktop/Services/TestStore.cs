using System.Globalization;
using Lanterns.Logic;

namespace Lanterns.Desktop.Services;

/// <summary>
/// A desktop has no store for games. This one takes no money: it says so, and asks whether to pretend that something
/// was paid for.
/// </summary>
internal sealed class TestStore(Folder folder, Log log) : IStore
{
    private const string File = "purchases.json";

    private readonly List<Purchase> pending = [.. Json.Parse(folder.Read(File))["pending"].Items
        .Select(static one => new Purchase(one["product"].Word, one["receipt"].Word))];

    private IStoreListener? listener;

    private string[] ids = [];

    public IReadOnlyList<Product> Products => [.. ids.Select(static id => new Product(id, PriceOf(id)))];

    public void Initialize(IEnumerable<string> productIds, IStoreListener listener)
    {
        this.listener = listener;
        ids = [.. productIds];
        listener.OnInitialized(this);
        foreach (Purchase purchase in pending.ToArray())
        {
            listener.ProcessPurchase(purchase);
        }
    }

    public void Buy(string productId) => TestStoreSheet.Ask(productId, pays =>
    {
        if (pays && Pay(productId) is { } purchase)
        {
            listener?.ProcessPurchase(purchase);
        }
        else
        {
            listener?.OnPurchaseFailed(productId, pays ? "It can't be written down." : "The player doesn't want to.");
        }
    });

    public void Confirm(Purchase purchase)
    {
        pending.Remove(purchase);
        Save();
    }

    /// <summary>In the currency that goes with the player's language.</summary>
    private static string PriceOf(string id)
    {
        float price = KZ_ShopDefine.Instance.Find(id).price;
        return price == 0 ? "" : price.ToString(KZ_ProjectSetting.Instance.localization switch
        {
            KZ_Localization.English => "$#,0.00",
            KZ_Localization.TraditionalChinese => "NT$#,0",
            _ => "¥#,0",
        }, CultureInfo.InvariantCulture);
    }

    /// <summary>Null if it can't be saved: a purchase that a crash could lose doesn't count as paid.</summary>
    private Purchase? Pay(string productId)
    {
        var purchase = new Purchase(productId, JsonWriter.Write(receipt => receipt
            .Add("Store", "TestStore")
            .Add("TransactionID", Guid.NewGuid().ToString("N"))
            .Object("Payload", payload => payload.Add("productId", productId))));
        pending.Add(purchase);
        if (Save())
        {
            return purchase;
        }
        pending.Remove(purchase);
        return null;
    }

    private bool Save()
    {
        try
        {
            folder.Write(File, JsonWriter.Write(
                file => file.Array("pending", pending, static (list, purchase) => list.Item(item => item
                    .Add("product", purchase.ProductId)
                    .Add("receipt", purchase.Receipt))),
                forPeople: true));
            return true;
        }
        catch (Exception error) when (error is IOException or UnauthorizedAccessException)
        {
            log.Error($"{File}: {error.Message}");
            return false;
        }
    }
}
