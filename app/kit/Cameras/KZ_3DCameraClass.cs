namespace Lanterns.App;

/// <summary>Fits the 3D cameras on its object into the upper half of the screen, and shakes them together on heavy hits.</summary>
public sealed class KZ_3DCameraClass : Component
{
    private const float MAX_SHAKE_TIME = 1;

    private (int Width, int Height) last;
    private Vector3 originalPos;
    private bool isShaking;
    private float shakeAmount, shakeDecay, shakeTime;

    /// <summary>The part of the screen's height that they fill: about half, and less in a window narrower than 2:3.</summary>
    public float Share
    {
        get
        {
            float width = (float)Game.Screen.Width / Game.Screen.Height / 0.6666667f;
            return width < 1 ? (width * 0.5f) + 0.04f : 0.5f;
        }
    }

    public void AdjustScale()
    {
        last = (Game.Screen.Width, Game.Screen.Height);
        foreach (Camera camera in Node.GetAll<Camera>())
        {
            camera.Viewport = new(0, 0.5f, 1, Share);
        }
    }

    /// <summary>Shakes for a second, at first by up to this many units.</summary>
    public void Shake(float amount) => (isShaking, shakeAmount, shakeDecay, shakeTime) = (true, amount, amount * 0.5f, 0);

    protected override void OnStart()
    {
        originalPos = Node.WorldPosition;
        AdjustScale();
    }

    protected override void OnFixedStep(float seconds)
    {
        if (last != (Game.Screen.Width, Game.Screen.Height))
        {
            AdjustScale();
        }
    }

    protected override void OnFrame()
    {
        if (!isShaking)
        {
            return;
        }
        shakeTime += Delta;
        isShaking = shakeTime <= MAX_SHAKE_TIME;
        Node.WorldPosition = isShaking ? originalPos + Game.RandomForShow.InsideBall() * shakeAmount : originalPos;
        shakeAmount -= shakeDecay * Delta;
    }
}
