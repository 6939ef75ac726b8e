namespace Lanterns.App;

/// <summary>Warns before a quest in which the party can't be revived.</summary>
public sealed class NoConDialog : Window<NoConDialog>, IWindow
{
    [Child] private readonly UIFadeInOut fadeInOut = null!;
    [Child("Name")] private readonly Text title = null!;
    [Child("BGFrame/Type")] private readonly Sprite type = null!;

    private Action? go;

    public static string Layout => "NoConDialog";

    protected override bool KeepsBackKey => true;

    /// <param name="label">the kind of quest</param>
    /// <param name="go">runs when the player wants to go anyway</param>
    public void Show(string name, string label, Action go)
    {
        this.go = go;
        Node.Active = true;
        fadeInOut.ScaleEffect(0.2f, false);
        title.Words = name;
        type.Picture = Game.Layouts.PictureOf(label);
    }

    public void NoContinueOK()
    {
        DestroyUI();
        go?.Invoke();
    }

    public void NoContinueCancel() => DestroyUI();
}
