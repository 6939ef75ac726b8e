namespace Lanterns.App;

/// <summary>Lists what the player has just achieved. It stays until its button is touched.</summary>
public sealed class KZ_AchievementResultClass : Window<KZ_AchievementResultClass>, IWindow
{
    [Child("ResultLayer")] private readonly RowPaper ResultLayer = null!;
    [Child] private readonly UIFadeInOut popIn = null!;

    public static string Layout => "AchievementResultLayer";

    protected override bool KeepsBackKey => true;

    /// <param name="msg">the titles, in their order</param>
    public static void Show(IReadOnlyList<string> msg)
    {
        if (CreateUI() is { } window)
        {
            window.Node.Active = true;
            window.ResultLayer.Show(msg, static (row, title) => row.Write("Name", title));
            window.popIn.ScaleEffect(0.2f, false);
        }
    }

    public void CloseButton() => DestroyUI();
}
