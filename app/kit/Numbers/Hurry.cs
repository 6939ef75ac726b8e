namespace Lanterns.App;

/// <summary>
/// Lets a touch anywhere skip what is counted or shown right now, and nothing that comes after it:
/// <code>yield return hurry.Through(money.RunTo(900));
/// yield return hurry.Through(0.8f);</code>
/// Its layout has a button as large as the window behind everything, with <c>down="Touch"</c>.
/// </summary>
public sealed class Hurry : Component
{
    private bool isTouched;

    public void Touch() => isTouched = true;

    public IEnumerator Through(Tween change)
    {
        yield return Through(() => change.IsDone);
        change.Finish();
    }

    public IEnumerator Through(float seconds)
    {
        double end = Game.Clock.Time + seconds;
        return Through(() => Game.Clock.Time >= end);
    }

    public IEnumerator Through(Func<bool> isOver)
    {
        isTouched = false;
        while (!isOver() && !isTouched)
        {
            yield return null;
        }
    }
}
