/*
 * Runs the title bar on one clock, time, which Show sets to 0 and Step moves on until it passes 10
 * and the bar is idle.
 */
namespace Lanterns.App;

/// <summary>A scene's name, on a bar that opens, stays two seconds and closes.</summary>
internal sealed class SceneTitle(Node layer, HashSet<DramaActType> running)
{
    private readonly Sprite bar = layer.Find<Sprite>("TitleBar1")!;
    private readonly Text words = layer.Find<Text>("Title")!;
    private float time = 11;

    public void Show(string title)
    {
        (words.Words, time) = (title, 0);
        words.Color = words.Color with { A = 0 };
        Game.Current.Tweens.Fade(words, 1, 0.75f);
        layer.Active = words.Node.Active = true;
        running.Add(DramaActType.TITLE);
        Step(0);
    }

    public void Step(float seconds)
    {
        if (time > 10)
        {
            return;
        }
        // Four units a second: one to open, eight to stay, one to close, 2.5 seconds in all.
        time += seconds * 4;
        if (time > 10)
        {
            layer.Active = false;
            running.Remove(DramaActType.TITLE);
            return;
        }
        // Rises to 1, holds, and falls from 9 on, when the words disappear.
        float open = Math.Min(1, Math.Min(time, 10 - time));
        float wide = Math.Max(400, words.Extent.X + 60);
        bar.Size = new(150 + wide * (2 * open - open * open), bar.Size.Y);
        words.Node.Active = time < 9;
    }
}
