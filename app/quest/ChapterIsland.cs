namespace Lanterns.App;

/// <summary>A chapter's island. Away from the middle of the screen it is darker, and its name fades out.</summary>
public sealed class ChapterIsland : Component
{
    private static readonly Color Dusk = new(0.66f, 0.66f, 0.86f);

    [Child("Ball/Picture")] private readonly TextureQuad ball = null!;
    [Child("Name/Picture")] private readonly TextureQuad plate = null!;

    /// <summary>Its scale beside the middle.</summary>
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
