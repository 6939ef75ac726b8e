namespace Lanterns.App;

/// <summary>Rules, in paragraphs.</summary>
public sealed class JX_PVPRuleDialogClass : Window<JX_PVPRuleDialogClass>, IWindow
{
    private const int FirstRule = 1320280, MostRules = 20;

    /// <summary>The space above the first paragraph, between paragraphs, and below the last.</summary>
    private const float Head = 110, Gap = 26, Foot = 150;

    [Child("Card")] private readonly UIFadeInOut popIn = null!;
    [Child("Card/Paper")] private readonly Sprite paper = null!;
    [Child("Card/Postmark")] private readonly Node postmark = null!;
    [Child("Card/Top")] private readonly Node top = null!;
    [Child("Card/Top/DummyButton")] private readonly Node DummyButton = null!;

    public static string Layout => "ExploreRuleDialog";

    protected override bool KeepsBackKey => true;

    public static JX_PVPRuleDialogClass? CreateUIExplore() => CreateUI();

    /// <param name="rankHighest">for rules that mention the player's best rank; 0 if there is none</param>
    public void Show(int rankHighest)
    {
        Node.Active = true;
        popIn.ScaleEffect(0.2f, false);
        BuildList(rankHighest);
    }

    private void Close() => DestroyUI();

    /// <summary>Adjusts the length of the paper.</summary>
    private void BuildList(int rankHighest)
    {
        float y = Head;
        var rows = new Pool(DummyButton, top);
        foreach (int rule in Enumerable.Range(FirstRule, MostRules).Where(ST.Has))
        {
            Node row = rows.Take();
            row.Y = -y;
            Text text = row.Find<Text>("Text")!;
            text.Words = ST.s(rule).Replace("{0}", rankHighest == 0 ? "" : $"{rankHighest}");
            y += text.Extent.Y + Gap;
        }
        y += Foot;
        paper.Size = paper.Size with { Y = y };
        top.Y = y / 2;
        postmark.Y = 100 - y / 2;
    }
}
