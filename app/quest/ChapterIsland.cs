namespace Lanterns.App;

/// <summary>A chapter among its neighbours. Away from the middle the island lies in the dusk, and its name isn't seen.</summary>
public sealed class ChapterIsland : Component
{
    private static readonly Color Dusk = new(0.66f, 0.66f, 0.86f);

    [Child("Ball/Picture")] private readonly TextureQuad ball = null!;
    [Child("Name/Picture")] private readonly TextureQuad plate = null!;

    /// <summary>How large it is beside the middle.</summary>
    public float Smallest { get; set; } = 0.56f;

    public void Show(Texture? island, Texture? name)
    {
        (ball.Texture, plate.Texture) = (island, name);
        Follow();
    }

    protected override void OnLateFrame() => Follow();

    private void Follow()
    {
        float near = Math.Clamp((Node.Scale.X - Smallest) / (1 - Smallest), 0, 1);
        ball.Color = Dusk + (Color.White - Dusk) * near;
        plate.Color = Color.White with { A = near * near };
    }
}
