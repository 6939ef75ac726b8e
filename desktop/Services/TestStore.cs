namespace Lanterns.Desktop.Services;

/// <summary>
/// A desktop has no store for games. This one takes no money: it says so, and asks before it acts as if something was paid for.
/// </summary>
internal sealed class TestStore(Folder folder, Log log) : IStore
{
    private const string File = "purchases.json";

    private readonly List<Purchase> pending = [.. Json.Parse(folder.Read(File))["pending"].Items
        .Select(static one => new Purchase(one["product"].Word, one["receipt"].Word))];

    private IStoreListener? listener;

    public IReadOnlyList<Product> Products { get; private set; } = [];

    public void Initialize(IEnumerable<string> productIds, IStoreListener listener)
    {
        this.listener = listener;
        Products = [.. productIds.Select(static id => new Product(id))];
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

    /// <summary>What a crash could lose doesn't count as paid.</summary>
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
