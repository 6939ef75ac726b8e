namespace Lanterns.App;

/// <summary>An icon that rises over a card and fades: the bonus of its slot, or a shield for guarding.</summary>
public sealed class RisingSign : Component
{
    private const float Seconds = 1.5f, Speed = 40;

    [Child] private readonly Sprite sprite = null!;

    private Vector3 start;
    private float time = Seconds;

    public void Show(Picture? picture)
    {
        sprite.Picture = picture;
        time = 0;
        Node.Active = true;
        OnFrame();
    }

    protected override void OnCreated()
    {
        start = Node.Position;
        Node.Active = false;
    }

    protected override void OnFrame()
    {
        time += Delta;
        Node.Position = start + new Vector3(0, Speed * time, 0);
        sprite.Color = Color.White.Fade(MathF.Sin(Math.Min(time / Seconds, 1) * MathF.PI));
        Node.Active = time < Seconds;
    }
}
