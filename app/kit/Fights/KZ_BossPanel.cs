namespace Lanterns.App;

/// <summary>Announces a fight, or a boss.</summary>
public sealed class KZ_BossPanel : Component
{
    private float curTime;

    public float Seconds { get; set; } = 1.2f;

    public void Show()
    {
        curTime = 0;
        Node.Scale = new(1, 0, 1);
        Node.Active = true;
    }

    protected override void OnFrame()
    {
        curTime += Delta;
        Node.Scale = new(1, Math.Clamp(Math.Min(curTime, Seconds - curTime) / 0.2f, 0, 1), 1);
        Node.Active = curTime < Seconds;
    }
}
