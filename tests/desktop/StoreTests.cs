using Lanterns.Desktop.Services;
using Lanterns.Platform;

namespace Lanterns.Tests.Desktop;

/// <summary>Purchases in the desktop's own store, paid for by tapping its button.</summary>
public sealed class StoreTests : IStoreListener, IDisposable
{
    private const string Stones = "lanterns.stones10";

    private readonly Folder saved = new(Directory.CreateTempSubdirectory("lanterns").FullName);
    private readonly List<Purchase> paid = [];
    private readonly List<string> unpaid = [];
    private Game game = null!;

    [Fact]
    public void A_purchase_is_reported_at_each_start_until_it_is_confirmed()
    {
        Start();
        game.Store.Buy(Stones);
        Tap("PayButton");
        Start();

        Assert.Equal(2, paid.Count);
        Assert.Equal(paid[0], paid[1]);
        Assert.Equal(Stones, Json.Parse(paid[0].Receipt)["Payload"]["productId"].Word);

        game.Store.Confirm(paid[1]);
        Start();
        Assert.Equal(2, paid.Count);
        Assert.Empty(unpaid);
    }

    [Fact]
    public void Leaving_the_store_cancels_the_purchase()
    {
        Start();
        Action[] ways =
        [
            () => Tap("LeaveButton"),
            () => game.Input.Post(new(InputKind.KeyDown, Text: "Escape")),
            () => game.World.LoadScene("KZ_TitleScene"),
        ];
        foreach (Action leave in ways)
        {
            game.Store.Buy(Stones);
            leave();
            game.Step(0.1f);
            game.Step(0.1f);
        }

        Assert.Equal(ways.Length, unpaid.Count);
        Assert.Empty(paid);
    }

    public void Dispose()
    {
        game.Dispose();
        Directory.Delete(saved.Root, recursive: true);
    }

    void IStoreListener.OnInitialized(IStore store) => Assert.Equal(Stones, Assert.Single(store.Products).Id);

    void IStoreListener.OnInitializeFailed(string reason) => Assert.Fail(reason);

    void IStoreListener.ProcessPurchase(Purchase purchase) => paid.Add(purchase);

    void IStoreListener.OnPurchaseFailed(string productId, string reason) => unpaid.Add(reason);

    /// <summary>The program again, as after a crash.</summary>
    private void Start()
    {
        var content = new Folder(Path.Combine(ProgramTests.Root, "baked", "builtin"), Path.Combine(ProgramTests.Root, "content"));
        game = new(new(new(saved, content, content))
        {
            Store = new TestStore(saved, new()),
            ComponentAssemblies = [typeof(Lanterns.App.UIFadeInOut).Assembly],
        });
        new Node("Main Camera", game.World.SceneRoot).Add<Camera>();
        game.Store.Initialize([Stones], this);
    }

    private void Tap(string button)
    {
        for (int i = 0; i < 10; i++)
        {
            game.Step(0.1f);
        }
        System.Numerics.Vector2 place = Picker.MiddleOf(game.World.Find(button)!.Get<Button>()!)!.Value;
        game.Input.Post(new(InputKind.Down, place));
        game.Input.Post(new(InputKind.Up, place));
        game.Step(0.1f);
        game.Step(0.1f);
    }
}
