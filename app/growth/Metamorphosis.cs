namespace Lanterns.App;

/// <summary>The moment of an evolution: the old figure darkens and gives way to the new one, then the gains are shown.</summary>
public sealed class Metamorphosis : Component
{
    [Child("CharFull")] private readonly FullPicture CharFull = null!;
    [Child("CharFullEff")] private readonly FullPicture CharFullNew = null!;
    [Child("bg_firefly")] private readonly Node BGEffect = null!;
    [Child("Light")] private readonly Node BGLight = null!;
    [Child("Light/Glow")] private readonly Sprite glow = null!;
    [Child("Light/Rays")] private readonly Sprite rays = null!;
    [Child("Better")] private readonly UIFadeInOut better = null!;
    [Child("Better/Name")] private readonly Text newName = null!;
    [Child("Better/Top")] private readonly Text top = null!;
    [Child("Better/Add")] private readonly GainChips gains = null!;
    [Child] private readonly KZ_SoundPlayer sound = null!;

    /// <summary>Loads both pictures, and fades the old one in.</summary>
    public IEnumerator Begin(int charId, int newCharId)
    {
        yield return CharFull.Load(charId);
        yield return CharFullNew.Load(newCharId);
        Fade(CharFull, new(1, 1, 1, 0), Color.White, 0.3f);
    }

    public IEnumerator Change(int charId, int newCharId)
    {
        BGEffect.Active = BGLight.Active = true;
        Fade(CharFull, Color.White, Color.Black, 0.5f);
        FadeLight(0, 1);
        yield return Swell(4);
        yield return 0.1f;

        Fade(CharFull, Color.Black, new(0, 0, 0, 0), 0.3f);
        CharFullNew.Get<UIFadeInOut>()!.ScaleEffect(0.9f, 1.05f, 4);
        Fade(CharFullNew, new(0, 0, 0, 0), Color.White, 0.3f);
        yield return 0.2f;
        FadeLight(1, 0.7f);
        yield return Swell(1);
        sound.Play("Evolve");
        yield return 0.3f;
        yield return ShowBetter(charId, newCharId);
    }

    /// <summary>Compares the highest levels: at level 1 the new character is weaker than the old one was.</summary>
    private IEnumerator ShowBetter(int charId, int newCharId)
    {
        KZ_CharacterTable table = KZ_CharacterTable.Instance;
        KZ_CharacterDefine old = table.GetCharDefine(charId), now = table.GetCharDefine(newCharId);
        newName.Words = ST.s(ST.CHAR_NAME + newCharId);
        top.Words = $"{old.maxLevel} → {now.maxLevel}";
        better.Node.Active = true;
        better.ScaleEffect(0.5f, 1.08f, 5);
        int[] then = GrowthFigures.Of(charId, old.maxLevel);
        yield return gains.Come([.. GrowthFigures.Of(newCharId, now.maxLevel).Zip(then, static (after, before) => after - before)]);
    }

    /// <summary>Scales the light to a size, by 10 a second.</summary>
    private IEnumerator Swell(float to)
    {
        const float ASecond = 10;
        while (BGLight.Scale.X != to)
        {
            yield return null;
            float step = ASecond * Delta, size = BGLight.Scale.X;
            BGLight.Scale = new(size < to ? Math.Min(to, size + step) : Math.Max(to, size - step));
        }
    }

    private void FadeLight(float from, float to)
    {
        foreach (Sprite part in new[] { glow, rays })
        {
            part.Color = part.Color with { A = from };
            Game.Tweens.Fade(part, to, 0.5f);
        }
    }

    private static void Fade(FullPicture who, Color from, Color to, float seconds)
    {
        who.Picture.Enabled = true;
        UIEffectColor fader = who.Picture.Get<UIEffectColor>()!;
        (fader.ColorStart, fader.ColorEnd, fader.LifeTime) = (from, to, seconds);
        fader.ReStart();
    }
}
