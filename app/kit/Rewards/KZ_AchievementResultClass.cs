namespace Lanterns.App;

/// <summary>Lists what the player has just achieved. It stays until its button is touched.</summary>
public sealed class KZ_AchievementResultClass : Window<KZ_AchievementResultClass>, IWindow
{
    [Child("ResultLayer")] private readonly RowPaper ResultLayer = null!;
    [Child] private readonly UIFadeInOut popIn = null!;

    public static string Layout => "AchievementResultLayer";

    protected override bool KeepsBackKey => true;

    /// <param name="msg">titles, each perhaps with a description in a second line</param>
    public static void Show(IReadOnlyList<string> msg)
    {
        if (CreateUI() is { } window)
        {
            window.Node.Active = true;
            window.ResultLayer.Show(msg, static (row, words) =>
            {
                string[] lines = words.Split('\n', 2);
                row.Write("Name", lines[0]);
                row.Write("Deed", lines.ElementAtOrDefault(1) ?? "");
            });
            window.popIn.ScaleEffect(0.2f, false);
        }
    }

    public void CloseButton() => DestroyUI();
}
