namespace Lanterns.App;

/// <summary>Shows one of the game's legal texts.</summary>
public sealed class KZ_RegulationClass : Window<KZ_RegulationClass>, IWindow
{
    /// <summary>Texts whose lines with "@" are headings.</summary>
    private const int Terms = 1303901, Payment = 1303902, Legal = 1303903, Contact = 1303905;

    private const float HeadingHigh = 50, Gap = 40;

    [Child] private readonly UIFadeInOut fade = null!;
    [Child("Head/Title")] private readonly Sprite title = null!;
    [Child("ScrollableArea")] private readonly ListView list = null!;

    public static string Layout => "RegulationLayer";

    protected override bool KeepsBackKey => true;

    public void ShowRegulation() => Show("About/Terms_of_use_title2", Terms);

    public void ShowRegulationShopping() => Show("About/paymentpolicy_title2", Payment);

    public void ShowRegulationUseMoney() => Show("About/Copyright_title2", Legal);

    public void CloseButton() => DestroyUI();

    /// <summary>Opens a legal text on the web or, if this system text has no address, in the game.</summary>
    internal static void Open(int page, Action inGame)
    {
        if (ST.Page(page) is { } address)
        {
            Game.Current.OpenPage(address);
        }
        else
        {
            inGame();
        }
    }

    /// <summary>For dialogs that ask the player to agree.</summary>
    internal static void ShowTerms(ListView list) => Write(Terms, list);

    /// <summary>For dialogs that lead to the support.</summary>
    internal static void ShowContact(ListView list) => Write(Contact, list);

    private static void Write(int text, ListView list) =>
        list.Show(StringCommand.Unescape(ST.s(text)).Split('@', StringSplitOptions.RemoveEmptyEntries), Fill);

    private static void Fill(Cell cell, string chapter)
    {
        string[] parts = chapter.Split('\n', 2);
        cell.Write("Heading", parts[0]);
        cell.Write("Text", parts.ElementAtOrDefault(1)?.Trim() ?? "");
        cell.Length = HeadingHigh + cell.Part<Text>("Text").Extent.Y + Gap;
    }

    private void Show(string name, int text)
    {
        Node.Active = true;
        title.Picture = Game.Layouts.PictureOf(name);
        fade.ScaleEffect(0.2f, false);
        Write(text, list);
    }
}
