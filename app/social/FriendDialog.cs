namespace Lanterns.App;

/// <summary>Asks whether to send a friend request to the player who helped.</summary>
public sealed class FriendDialog : Window<FriendDialog>, IWindow
{
    private const int Question = 519;

    [Child] private readonly UIFadeInOut fade = null!;
    [Child("Face")] private readonly KZ_CharacterBoxButtonClass face = null!;
    [Child("Text")] private readonly Text text = null!;

    private Action<bool>? answered;

    public static string Layout => "FriendDialog";

    protected override bool KeepsBackKey => true;

    public static void Ask(string name, KZ_CharData? character, Action<bool> answered)
    {
        if (CreateUI() is not { } dialog)
        {
            answered(false);
            return;
        }
        dialog.answered = answered;
        dialog.text.Words = string.Format(ST.sys(Question), name);
        dialog.face.SetInfoOfOther(character ?? new(), dialog.Node);
        dialog.face.ShowLevel();
        dialog.Node.Active = true;
        dialog.fade.ScaleEffect(0.2f, 1.15f, 5, true);
    }

    public void OKButtonClick() => Answer(true);

    public void CancelButtonClick() => Answer(false);

    protected override void OnCreated()
    {
        base.OnCreated();
        face.Get<Button>()!.Enabled = false;
    }

    private void Answer(bool yes)
    {
        DestroyUI();
        answered?.Invoke(yes);
    }
}
