using System.Globalization;

namespace Lanterns.App;

/// <summary>The boss of a hunt as its windows show it: eyes, level, and what life it has left.</summary>
public sealed class BossPicture : Component
{
    private const float Outside = 1100, SlideSpeed = 2000, FallSeconds = 0.33f;

    [Child("Window")] private readonly UIFadeInOut window = null!;
    [Child("Window/Mask/Face")] private readonly TextureQuad face = null!;
    [Child("Window/Lv")] private readonly Text level = null!;
    [Child("HpBar")] private readonly LifeBar bar = null!;
    [Child("Hp")] private readonly Text life = null!;
    [Child("Stamp")] private readonly Node stamp = null!;

    private int most;

    public bool IsThere => window.IsMoveEnd();

    /// <param name="hp">may be below 0</param>
    public void Show(int bossLevel, int hp, int maxHP)
    {
        level.Write($"Lv {bossLevel}");
        most = maxHP;
        Write(hp);
        bar.SetHP(hp, most);
        bar.Arrive();
        var loader = Node.GetOrAdd<KZ_AssetsBundleLoaderClass>();
        loader.CharCutInFace(KZ_RaidEventTableClass.Instance.EventCutInID);
        face.Texture = loader.texture;
        loader.Reset();
    }

    public void SlideIn() => window.MoveEffect(ScreenCmd.Outside(Outside), 0, SlideSpeed, false);

    /// <summary>Down to what is left. Who has nothing left is stamped.</summary>
    public IEnumerator Fall(int hp)
    {
        bar.SetHP(hp, most);
        yield return Game.Tweens.Add(this, FallSeconds, done => Write((int)double.Lerp(most, hp, done))).With(Ease.Even);
        stamp.Active = hp <= 0;
    }

    private void Write(int hp)
    {
        hp = Math.Max(0, hp);
        life.Words = string.Create(CultureInfo.InvariantCulture, $"{hp:#,0}/{most:#,0}");
    }
}
