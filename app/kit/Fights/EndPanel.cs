namespace Lanterns.App;

/// <summary>A panel that says how a fight has ended. It opens, stays for a while and closes.</summary>
public abstract class EndPanel : Component
{
    public const float APPEAR_TIME = 0.5f, DISAPPEAR_START_TIME = 2.5f, MAX_TIME = 3;

    private float curTime;

    public void Show()
    {
        curTime = 0;
        Node.Scale = new(1, 0, 1);
        Node.Active = true;
    }

    public void Hide() => Node.Active = false;

    protected override void OnFrame()
    {
        curTime += Delta;
        float open = curTime < DISAPPEAR_START_TIME ? curTime / APPEAR_TIME : (MAX_TIME - curTime) / APPEAR_TIME;
        Node.Scale = new(1, Math.Clamp(open, 0, 1), 1);
        Node.Active = curTime < MAX_TIME;
    }
}
