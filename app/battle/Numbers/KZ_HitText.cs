namespace Lanterns.App;

/// <summary>A word over somebody's head: what was special about a blow.</summary>
public sealed class KZ_HitText : Component
{
    public const float FADEOUT_TIME = 0.3f, hideScale = 0.5f;

    public static readonly IReadOnlyList<string> spriteName = ["fusion", "critical", "overkill", "act_charge", "resist"];

    private static readonly IReadOnlyList<float> Hold = [1.3f, 0.3f, 1.3f, 0.8f, 1];

    [Child("Word")] private readonly Sprite sprite = null!;

    private KZ_HitTextType type;
    private float curTime, totalTime;

    public bool isActive => Node.Active;

    public void Show(KZ_HitTextType type, Vector3 place)
    {
        (this.type, curTime, totalTime) = (type, 0, FADEOUT_TIME + Hold[(int)type]);
        string language = KZ_Define.GetLocalizationPath();
        sprite.Picture = Game.Assets.Picture($"{language}/UI/BattleMainTextSpriteCollection/{spriteName[(int)type]}");
        Node.WorldPosition = place;
        Node.Active = true;
        Fit();
    }

    protected override void OnFrame()
    {
        curTime += Delta;
        if (type == KZ_HitTextType.CHARGE && curTime < totalTime - FADEOUT_TIME)
        {
            Node.Y += 2 * Delta;
        }
        Fit();
        Node.Active = curTime < totalTime;
    }

    private void Fit()
    {
        float left = Math.Clamp((totalTime - curTime) / FADEOUT_TIME, 0, 1), alpha = MathF.Sin(left * MathF.PI / 2);
        float full = type == KZ_HitTextType.CRITICAL ? 0.5f + MathF.Sin(Math.Min(1, curTime / totalTime) * MathF.PI / 2) : 1;
        float size = left < 1 ? float.Lerp(hideScale, full, alpha) : full;
        Node.Scale = new(size, size, 1);
        sprite.Color = Color.White.Fade(alpha);
    }
}
