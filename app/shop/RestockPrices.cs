namespace Lanterns.App;

/// <summary>The prices for restocking a shop of the market, which rise each time. The next one is marked.</summary>
public sealed class RestockPrices : Window<RestockPrices>, IWindow
{
    /// <summary>The first of three texts for the first three times, then those for further times and for all later ones.</summary>
    private const int FirstTime = 9081, OtherTimes = 9084, AfterThat = 9085;

    /// <summary>The distance between two rows, and the space above and below them.</summary>
    private const float Step = 116, Head = 130, Foot = 214;

    [Child] private readonly UIFadeInOut fade = null!;
    [Child("Panel")] private readonly Sprite panel = null!;
    [Child("Head")] private readonly Node head = null!;
    [Child("Row{0}")] private readonly Node[] rows = null!;
    [Child("OKButton")] private readonly Node button = null!;

    public static string Layout => "RestockPrices";

    protected override bool KeepsBackKey => true;

    /// <param name="done">how often the shop was restocked before</param>
    public static void Show(IReadOnlyList<int> prices, int done, Currency currency)
    {
        DestroyUI();
        CreateUI()?.Fill(prices, done, currency);
    }

    public void Close() => DestroyUI();

    private void Fill(IReadOnlyList<int> prices, int done, Currency currency)
    {
        string[] times =
        [
            .. prices.Take(rows.Length - 1).Select(static (_, i) => string.Format(ST.sys(Math.Min(FirstTime + i, OtherTimes)), i + 1)),
            string.Format(ST.sys(AfterThat), prices.Count),
        ];
        float high = Head + times.Length * Step + Foot, top = high / 2;
        for (int i = 0; i < times.Length; i++)
        {
            Node row = rows[i];
            (row.Active, row.Y) = (true, top - Head - (i + 0.5f) * Step);
            row.Find("Next")!.Active = i == Math.Min(done, times.Length - 1);
            row.Find<Text>("Time")!.Words = times[i];
            row.Find<Sprite>("Currency")!.Picture = Game.Layouts.PictureOf(currency.Icon);
            row.Find<Price>("Price")!.Show(prices[Math.Min(i, prices.Count - 1)], currency.Have());
        }
        panel.Size = panel.Size with { Y = high };
        (head.Y, button.Y, Node.Active) = (top - 4, Foot / 2 - 6 - top, true);
        fade.ScaleEffect(0.2f, false);
    }
}
