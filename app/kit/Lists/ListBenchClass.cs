namespace Lanterns.App;

/// <summary>The workbench's page with lists and their cells.</summary>
public sealed class ListBenchClass : Component
{
    private const int Price = 400;

    [Child("Things")] private readonly ListView things = null!;
    [Child("Chest/Coins")] private readonly RunningNumber coins = null!;
    [Child("Flights")] private readonly Flights flights = null!;
    [Child("Search")] private readonly TextField search = null!;
    [Child("Found")] private readonly CountBox found = null!;
    [Child("List")] private readonly ListView list = null!;
    [Child("Buy/Count")] private readonly Stepper count = null!;
    [Child("Buy/Cost")] private readonly Cost cost = null!;
    [Child("Buy/Time")] private readonly Countdown time = null!;

    private readonly Choice<int> chosen = new(5);

    private int[] all = [], shown = [];

    protected override void OnStart()
    {
        int[] items = [.. KZ_ItemDataDefine.Instance.itemList.Keys.Order()];
        all = [.. Enumerable.Range(0, 200).Select(i => items[i * items.Length / 200])];

        things.Show(items, (cell, item) =>
        {
            cell.Get<ThingCell>()!.ShowItem(item, item);
            cell.Mark(chosen.PlaceOf(item));
            cell.Get<Carry>()!.Dropped = _ => Sell(cell.Node, item * 100);
        });
        things.Tapped = i =>
        {
            chosen.Toggle(items[i]);
            things.Refresh();
        };

        list.GroupOf = i => KindOf(shown[i]);
        list.FillHeading = (heading, first) => heading.Draw("", $"Workbench/Kind{KindOf(shown[first])}");
        Filter();
        count.Changed = Buy;
        count.Show(1, 99, 1);
        Buy(1);
        time.For(3 * 86400);
    }

    private void Sell(Node thing, int price)
    {
        for (int i = 0; i < 5; i++)
        {
            flights.Take().Shows("money").Go(thing, coins.Node, () => coins.RunTo(coins.Value + price / 5), 0.1f * i);
        }
    }

    /// <summary>1 to 12 go into battle, the twenties are gifts, the others material.</summary>
    private static int KindOf(int item) => item < 20 ? 1 : item < 30 ? 2 : 3;

    private void Filter()
    {
        shown = Array.FindAll(all, item => ST.s(ST.ITEM_NAME + item).Contains(search.Words, StringComparison.OrdinalIgnoreCase));
        list.Show(shown, static (cell, item) =>
        {
            cell.Part<JX_SlotIconClass>("Icon").SetItemIcon(item);
            cell.Write("Title", ST.s(ST.ITEM_NAME + item));
            cell.Write("Note", ST.s(ST.ITEM_DESC + item));
            cell.Write("Count", cell.Index + 1);
            cell.Length = Math.Max(148, 100 + cell.Part<Text>("Note").Extent.Y);
            cell.Part<Sprite>("").Size = new(1000, cell.Length);
        });
        found.Show(shown.Length, all.Length);
    }

    private void Buy(int howMany) => cost.Show(new("money", "", static () => 5000, ""), howMany * Price);
}
