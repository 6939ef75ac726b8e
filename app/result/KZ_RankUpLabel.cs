namespace Lanterns.App;

/// <summary>Announces a new rank: it rises, lights up and fades. The next rank restarts it.</summary>
public sealed class KZ_RankUpLabel : Component
{
    private const float MAX_TIME = 2, MOVE_DIST = 40, Lowest = 30;

    [Child("Rank")] private readonly Text number = null!;

    private (Visual Part, float Alpha)[] parts = [];
    private float curTime;

    public void Show(int rank)
    {
        // Restarts its sparks, too.
        Node.Active = false;
        Node.Active = true;
        number.Write($"{rank}");
        curTime = 0;
        Node.Y = Lowest;
        Chime.Play("RankUp");
        Shine();
    }

    protected override void OnCreated() => parts = [.. Node.GetAll<Visual>().Select(static part => (part, part.Color.A))];

    protected override void OnFrame()
    {
        if (curTime >= MAX_TIME)
        {
            Node.Active = false;
            return;
        }
        curTime += Delta;
        Node.Y += MOVE_DIST * Delta;
        Shine();
    }

    private void Shine()
    {
        float light = MathF.Max(0, MathF.Sin(curTime * MathF.PI / 2));
        foreach ((Visual part, float alpha) in parts)
        {
            part.Color = part.Color with { A = alpha * light };
        }
    }
}
