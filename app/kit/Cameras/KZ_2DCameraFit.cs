namespace Lanterns.App;

/// <summary>Enlarges the interface on 3:4 screens, which would otherwise have empty margins at their sides.</summary>
public sealed class KZ_2DCameraFit : Component
{
    private (int Width, int Height) last;

    public void AdjustScale()
    {
        last = (Game.Screen.Width, Game.Screen.Height);
        float aspect = (float)last.Width / last.Height;
        Game.Log.Debug($"aspect: {aspect}");
        if (Get<Camera>() is { } camera)
        {
            camera.Zoom = aspect == 0.75f ? 1.19f : 1;
        }
    }

    protected override void OnStart() => AdjustScale();

    protected override void OnFixedStep(float seconds)
    {
        if (last != (Game.Screen.Width, Game.Screen.Height))
        {
            AdjustScale();
        }
    }
}
