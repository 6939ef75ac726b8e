/*
 * Packs and sells items by tapping the same touch areas as a player, then compares the screen with
 * KZ_GlobalData. The sales also go through the port's server, whose Mischief refuses a request or
 * drops its answer. The steps of the sale test build on each other: the money and the count carry
 * over from one sale to the next.
 */
namespace Lanterns.Tests.App;

public class ItemTests
{
    private const int A = 1, B = 2, C = 3, Souls = 37;

    /// <summary>Taps on slots and items in order, and what the five slots hold afterwards.</summary>
    [Theory]
    [InlineData("slot 3, item 1", new[] { 0, B, 0, A, 0 })]
    [InlineData("item 2, slot 0", new[] { B, A, 0, 0, 0 })]
    [InlineData("slot 1, slot 4", new[] { A, 0, 0, 0, B })]
    [InlineData("slot 2, slot 2, item 3, item 3, slot 0", new[] { A, B, 0, 0, 0 })]
    [InlineData("item 1, item 3, slot 0", new[] { C, B, 0, 0, 0 })]
    [InlineData("slot 3, item 31", new[] { A, B, 0, 0, 0 })]
    public void Things_are_packed_for_a_fight(string touched, int[] packed)
    {
        using Port port = Port.At(HomeTarget.ItemEdit);
        port.Data.itemCarryID = [A, B, 0, 0, 0];
        KZ_ItemEditClass screen = KZ_ItemEditClass.instance!;
        foreach (string[] touch in touched.Split(", ").Select(static step => step.Split(' ')))
        {
            // A slot and an item can be tapped in either order, and the second tap completes the
            // move. In "slot 3, item 1" item 1 leaves slot 0 for slot 3, as an item is packed once
            // at most. A second tap on the same thing takes the choice back, and item 31 can't be
            // packed.
            port.Tap(touch[0] == "slot"
                ? screen.Node.Find<TouchArea>($"Equip/Slot{touch[1]}/Button")!
                : CellOf(screen.Node, int.Parse(touch[1])));
        }
        Assert.Equal(packed, port.Data.itemCarryID);
    }

    /// <summary>The server refuses first; then its answer gets lost and the player gives up.</summary>
    [Fact]
    public void Three_of_seven_are_sold_once_and_a_refusal_changes_nothing()
    {
        using Port port = Port.At(HomeTarget.ItemList);
        int money = port.Data.playerData.playerMoney, price = KZ_ItemDataDefine.Instance.Find(Souls)!.sellPrice;
        Node screen = KZ_ItemListClass.instance!.Node;
        port.Server.Mischief.Refuse("sell_item", "Not today.");
        Sell(port, screen);
        Assert.Equal((money, 7), (port.Data.playerData.playerMoney, port.Data.GetItemData(Souls).count));
        Assert.Equal("Not today.", KZ_MessageClass.instance!.Node.Find<Text>("Text")!.Words);

        port.Server.Mischief.Drop("sell_item");
        port.Tap(CellOf(screen, Souls));
        Sell(port, screen);
        port.GiveUp();
        port.Wait(0.6);

        port.Tap(CellOf(screen, Souls));
        Sell(port, screen);
        // Two sales were confirmed, but the first had reached the server before its answer was
        // lost. Repeating it must not sell again: 7 - 3 = 4 remain, and three are paid for.
        Assert.Equal((money + 3 * price, 4), (port.Data.playerData.playerMoney, port.Data.GetItemData(Souls).count));
        Assert.Equal("x4", CellOf(screen, Souls).Node.Find<Text>("ButtonGraphic/Count")!.Words);

        // Of the four, two are sold without an answer. Then the player asks for another number, but there aren't four any more.
        port.Server.Mischief.Drop("sell_item");
        Sell(port, screen, 2.1f / 4);
        port.GiveUp();
        port.Wait(0.6);
        port.Tap(CellOf(screen, Souls));
        Sell(port, screen, 1.1f / 4);
        // The lost sale of two counts and the later one of a single item doesn't: 3 + 2 = 5 are
        // paid for, and two remain.
        Assert.Equal((money + 5 * price, 2), (port.Data.playerData.playerMoney, port.Data.GetItemData(Souls).count));
        Assert.Equal("x2", CellOf(screen, Souls).Node.Find<Text>("ButtonGraphic/Count")!.Words);
    }

    /// <summary>
    /// The share is a little above a whole number of items: 3.1 / 7 of seven is 3.1, which gives 3.
    /// An exact 3 / 7 could land just below 3 through rounding.
    /// </summary>
    private static void Sell(Port port, Node screen, float share = 3.1f / 7)
    {
        port.Tap(CellOf(screen, Souls));
        port.Wait(0.6);
        screen.Find<Slider>("Foot/ItemInfo/SellFrame/SellScroll")!.Value = share;
        port.Tap(screen.Find<TouchArea>("Foot/ItemInfo/SellFrame/SellButton")!);
        port.Wait(0.6);
        port.Tap(TradeDialog.instance!.Node.Find<TouchArea>("Buttons/OKButton")!);
        port.Wait(1);
    }

    /// <summary>The cell of the item, found by the item's position in the bag.</summary>
    private static TouchArea CellOf(Node screen, int itemID)
    {
        int index = KZ_GlobalData.Instance.itemData.FindIndex(item => item.itemID == itemID);
        return screen.Find<ListView>("Paper/ScrollableArea")!.Cells.Single(cell => cell.Index == index).Get<TouchArea>()!;
    }
}
