namespace Lanterns.App;

/// <summary>The first five characters that are used as material: their faces turn into lights, which spiral into the middle.</summary>
public sealed class MaterialLights : Component
{
    private const float Apart = 205, Rise = 410, Bow = 26;

    /// <summary>Seconds until the first turns into a light, until the next one does, and for the way to the middle.</summary>
    private const float First = 0.25f, Next = 0.12f, Way = 1.7f;

    private const float Turns = 1.25f;

    [Child("Icon5")] private readonly Node StuffIcon5 = null!;
    [Child("Icon5/Stuff{0}")] private readonly CharacterFace[] Stuff = null!;
    [Child("BallObj{0}")] private readonly Node[] Ball5Obj = null!;

    private int count;
    private float time;

    /// <summary>The lights are still moving.</summary>
    public bool IsPlaying { get; private set; }

    /// <summary>Places the faces side by side in an arc, still hidden.</summary>
    public void Seat(int[] ids)
    {
        count = Math.Min(ids.Length, Stuff.Length);
        for (int i = 0; i < Stuff.Length; i++)
        {
            float side = i - (count - 1) / 2f;
            Stuff[i].Node.Position = new(side * Apart, Rise - Bow * MathF.Abs(side), 0);
            Stuff[i].Show(i < count ? ids[i] : 0);
            Ball5Obj[i].Active = false;
        }
        StuffIcon5.Active = false;
    }

    public void Come()
    {
        StuffIcon5.Active = true;
        for (int i = 0; i < count; i++)
        {
            Stuff[i].Get<UIFadeInOut>()!.ScaleEffect(0.3f, 1.1f, 5);
        }
    }

    public void Play() => (IsPlaying, time) = (true, 0);

    /// <summary>Hides faces and lights.</summary>
    public void Hide()
    {
        IsPlaying = StuffIcon5.Active = false;
        Array.ForEach(Ball5Obj, static ball => ball.Active = false);
    }

    protected override void OnFrame()
    {
        if (!IsPlaying)
        {
            return;
        }
        time += Delta;
        for (int i = 0; i < count; i++)
        {
            float done = (time - First - i * Next) / Way;
            Stuff[i].Node.Active = done < 0;
            Ball5Obj[i].Active = done is >= 0 and < 1;
            if (Ball5Obj[i].Active)
            {
                Vector3 start = Stuff[i].Node.Position;
                float angle = MathF.Atan2(start.Y, start.X) + done * done * Turns * MathF.Tau;
                float far = MathF.Sqrt(start.X * start.X + start.Y * start.Y) * (1 - done * done);
                Ball5Obj[i].Position = new(far * MathF.Cos(angle), far * MathF.Sin(angle), 0);
            }
        }
        if (time > First + (count - 1) * Next + Way)
        {
            Hide();
        }
    }
}
