namespace Lanterns.Platform;

/// <summary>
/// The platform's store, for things that cost real money. A paid purchase stays pending, even after a crash, until the
/// game confirms that the player has received it.
/// </summary>
public interface IStore
{
    /// <summary>Everything that can be bought. Empty until the store is open.</summary>
    IReadOnlyList<Product> Products { get; }

    /// <summary>Opens the store. The listener is then also told about all pending purchases.</summary>
    void Initialize(IEnumerable<string> productIds, IStoreListener listener);

    /// <summary>Asks the player to pay. The listener is told whether that happened.</summary>
    void Buy(string productId);

    /// <summary>Ends a pending purchase: the player has received it, or never will.</summary>
    void Confirm(Purchase purchase);
}

/// <summary>Told by the store what happens, always on the game's thread.</summary>
public interface IStoreListener
{
    void OnInitialized(IStore store);

    /// <summary>The store isn't open. It can be initialized again later.</summary>
    void OnInitializeFailed(string reason);

    /// <summary>
    /// The player has paid, now or earlier. Called again at each start until the purchase is confirmed.
    /// </summary>
    void ProcessPurchase(Purchase purchase);

    /// <summary>Nothing was paid.</summary>
    void OnPurchaseFailed(string productId, string reason);
}

/// <param name="Price">in the player's currency, as the store writes it; may be empty</param>
public sealed record Product(string Id, string Price = "", bool IsAvailable = true);

/// <param name="Receipt">proves the purchase to the game's server: a JSON object as text</param>
public sealed record Purchase(string ProductId, string Receipt);

/// <summary>For games without a store: remembers what the player was asked to pay for, and lets tests pay.</summary>
public sealed class NoStore : IStore
{
    private IStoreListener? listener;

    public IReadOnlyList<Product> Products { get; private set; } = [];

    /// <summary>What the player was asked to pay for.</summary>
    public List<string> Asked { get; } = [];

    /// <summary>Paid for and not yet confirmed.</summary>
    public List<Purchase> Pending { get; } = [];

    public void Initialize(IEnumerable<string> productIds, IStoreListener listener)
    {
        this.listener = listener;
        Products = [.. productIds.Select(static id => new Product(id))];
        listener.OnInitialized(this);
        foreach (Purchase purchase in Pending.ToArray())
        {
            listener.ProcessPurchase(purchase);
        }
    }

    public void Buy(string productId) => Asked.Add(productId);

    public void Confirm(Purchase purchase) => Pending.Remove(purchase);

    /// <summary>Pays for the product that was last asked for.</summary>
    public void Pay(string receipt = "{}")
    {
        Pending.Add(new(Asked[^1], receipt));
        listener!.ProcessPurchase(Pending[^1]);
    }

    public void Refuse(string reason) => listener!.OnPurchaseFailed(Asked[^1], reason);
}
