namespace Lanterns.Desktop.Services;

/// <summary>Asks the player whether to pretend that something was paid for. It covers everything else.</summary>
internal sealed class TestStoreSheet : Component
{
    private Action<bool>? answer;
    private Hold? input;

    /// <param name="answer">called once; with false also if the sheet can't be shown, or its scene is closed</param>
    public static void Ask(string productId, Action<bool> answer)
    {
        World world = Platform.Game.Current.World;
        Node? node = world.Game.Layouts.Make("Shop/TestStore", world.Find("Anchor (MiddleCenter)") ?? world.SceneRoot);
        if (node == null)
        {
            answer(false);
            return;
        }
        TestStoreSheet sheet = node.Add<TestStoreSheet>();
        sheet.answer = answer;
        sheet.input = sheet.Game.Input.Unlock(sheet);
        node.Find<Text>("Product")!.Words = productId;
        node.Find<Button>("PayButton")!.Clicked = () => sheet.Close(pays: true);
        node.Find<Button>("LeaveButton")!.Clicked = () => sheet.Close(pays: false);
        node.Get<App.UIFadeInOut>()!.ScaleEffect(0.2f, 1.15f, 5);
    }

    protected override void OnFrame()
    {
        if (Game.Input.Pressed("Escape"))
        {
            Close(pays: false);
        }
    }

    protected override void OnDestroyed() => Answer(pays: false);

    private void Close(bool pays)
    {
        input?.Dispose();
        Answer(pays);
        Node.Destroy();
    }

    private void Answer(bool pays)
    {
        Action<bool>? once = answer;
        answer = null;
        once?.Invoke(pays);
    }
}
