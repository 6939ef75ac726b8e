using System.Collections;

namespace Lanterns.App;

/// <summary>Fades the colour of what its object shows. A screen starts it, and checks in each frame whether it has ended.</summary>
public sealed class UIEffectColor : Component
{
    /// <summary>Starts whenever the object comes into use.</summary>
    public bool PlayOnEnable { get; set; }

    /// <summary>Seconds; 0 is taken as 1.</summary>
    public float LifeTime { get; set; }

    public Color ColorStart { get; set; } = Color.White;

    public Color ColorEnd { get; set; } = Color.White;

    private float timeCount;
    private Color colorDiff;
    private bool isStarting;

    /// <summary>Starts from the beginning; the first step is seen at once.</summary>
    public void ReStart()
    {
        timeCount = 0;
        colorDiff = ColorEnd - ColorStart;
        // Activating the object would start the fade a second time.
        isStarting = true;
        (Enabled, Node.Active) = (true, true);
        isStarting = false;
        SetColor(ColorStart);
        StopTask(nameof(StartEffect));
        StartTask(StartEffect());
    }

    public void FadeIn(float lifeTime) => StartAlpha(lifeTime, 0, 1);

    public void FadeOut(float lifeTime) => StartAlpha(lifeTime, 1, 0);

    public void StartAlpha(float lifeTime, float startAlpha, float endAlpha)
    {
        LifeTime = lifeTime;
        ColorStart = ColorStart with { A = startAlpha };
        ColorEnd = ColorEnd with { A = endAlpha };
        ReStart();
    }

    public void SetColor(Color c)
    {
        if (Get<Visual>() is { } target)
        {
            target.Color = c;
        }
    }

    /// <summary>White when the object shows nothing.</summary>
    public Color GetColor() => Get<Visual>()?.Color ?? Color.White;

    public bool IsEnd() => timeCount >= LifeTime;

    /// <summary>Ends the fade; the colour stays as it is.</summary>
    public void Stop() => StopTask(nameof(StartEffect));

    protected override void OnCreated() => LifeTime = LifeTime == 0 ? 1 : LifeTime;

    protected override void OnEnabled()
    {
        if (PlayOnEnable && !isStarting)
        {
            ReStart();
        }
    }

    private IEnumerator StartEffect()
    {
        while (true)
        {
            LifeTime = LifeTime == 0 ? 1 : LifeTime;
            timeCount = MathF.Min(LifeTime, timeCount + Delta);
            float u = timeCount / LifeTime;
            SetColor(ColorStart + colorDiff * (2 * u - u * u));
            yield return null;
            if (timeCount >= LifeTime)
            {
                Enabled = false;
                yield break;
            }
        }
    }
}
