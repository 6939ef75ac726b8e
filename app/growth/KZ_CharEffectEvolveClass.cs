namespace Lanterns.App;

/// <summary>Somebody becomes somebody else: helpers stand round her, turn into light and draw in; she changes in the white.</summary>
public sealed class KZ_CharEffectEvolveClass : ResultScene<KZ_CharEffectEvolveClass>, IWindow
{
    /// <summary>Where helpers stand, by how many they are.</summary>
    private static readonly IReadOnlyList<Vector2[]> RunePos =
    [
        [new(0, 350)],
        [new(-250, 0), new(250, 0)],
        [new(0, 300), new(300, -150), new(-300, -150)],
        [new(0, 350), new(350, 0), new(0, -350), new(-350, 0)],
        [new(0, 350), new(330, 100), new(200, -270), new(-200, -270), new(-330, 100)],
    ];

    [Child("Stage/Magic2")] private readonly UIFadeInOut Magic2 = null!;
    [Child("Stage/Icon5")] private readonly Node StuffIcon5 = null!;
    [Child("Stage/Icon5/Stuff{0}")] private readonly GuestFace[] stuff = null!;
    [Child("Stage/Icon5/Stuff{0}/Ball")] private readonly Node[] Ball5Obj = null!;
    [Child("Stage/CharFull")] private readonly FullPicture CharFull = null!;
    [Child("Stage/CharFullEff")] private readonly FullPicture CharFullNew = null!;
    [Child("Stage/bg_firefly")] private readonly Node BGEffect = null!;
    [Child("Stage/Light")] private readonly Node BGLight = null!;
    [Child("Stage/Light/Glow")] private readonly Sprite glow = null!;
    [Child("Stage/Light/Rays")] private readonly Sprite rays = null!;
    [Child("Stage/Better")] private readonly Node better = null!;
    [Child("Stage/Better/Name")] private readonly Text newName = null!;
    [Child("Stage/Better/Top")] private readonly Text top = null!;
    [Child("Stage/Better/Add")] private readonly GainChips gains = null!;

    public static string Layout => "CharEffectEvolveLayer";

    /// <param name="charId">who she was</param>
    /// <param name="stuffId">who has helped; 0 is an empty place</param>
    /// <param name="callBack">runs when the player has seen it</param>
    public static void ShowEvolveEff(int charId, int[] stuffId, int newCharId, Action callBack)
    {
        if (CreateUI() is { } scene)
        {
            scene.Begin(scene.coEvolveEff(charId, [.. stuffId.Where(static id => id > 0)], newCharId), callBack);
        }
    }

    private IEnumerator coEvolveEff(int charId, int[] help, int newCharId)
    {
        Seat(help);
        yield return CharFull.Load(charId);
        yield return CharFullNew.Load(newCharId);
        Fade(CharFull, new(1, 1, 1, 0), Color.White, 0.75f);
        Magic2.Node.Active = StuffIcon5.Active = true;
        Magic2.ScaleEffect(0.01f, 1.1f, 1);
        yield return 1f;

        sound.Play("light");
        Array.ForEach(Ball5Obj, static ball => ball.Active = true);
        IClips ring = StuffIcon5.Get<IClips>()!;
        ring.Play("Gather");
        yield return new Func<bool>(() => StuffIcon5.Scale.X <= 0.011f);
        StuffIcon5.Active = false;
        yield return 0.1f;

        BGEffect.Active = BGLight.Active = true;
        Fade(CharFull, Color.White, Color.Black, 0.5f);
        FadeLight(0, 1);
        yield return Swell(4);
        yield return 0.5f;

        Fade(CharFull, Color.Black, new(0, 0, 0, 0), 0.5f);
        CharFullNew.Get<UIFadeInOut>()!.ScaleEffect(0.9f, 1.05f, 4);
        Fade(CharFullNew, new(0, 0, 0, 0), Color.White, 0.5f);
        yield return 1f;
        FadeLight(1, 0.7f);
        yield return Swell(1);
        sound.Play("Evolve");
        yield return 0.3f;
        yield return ShowBetter(charId, newCharId);
        End();
    }

    private void Seat(int[] help)
    {
        for (int i = 0; i < stuff.Length; i++)
        {
            stuff[i].Node.Active = i < help.Length;
            Ball5Obj[i].Active = false;
            if (i < help.Length)
            {
                stuff[i].Node.Position = new(RunePos[help.Length - 1][i], 0);
                stuff[i].Show(help[i]);
            }
        }
    }

    /// <summary>What she can be now: who begins anew is weaker at first, but grows farther.</summary>
    private IEnumerator ShowBetter(int charId, int newCharId)
    {
        KZ_CharacterDefine old = KZ_CharacterTable.Instance.GetCharDefine(charId), now = KZ_CharacterTable.Instance.GetCharDefine(newCharId);
        newName.Words = ST.s(ST.CHAR_NAME + newCharId);
        top.Words = $"{old.maxLevel} → {now.maxLevel}";
        better.Active = true;
        better.Get<UIFadeInOut>()!.ScaleEffect(0.5f, 1.08f, 5);
        int[] then = GrowthFigures.Of(charId, old.maxLevel);
        yield return gains.Come([.. GrowthFigures.Of(newCharId, now.maxLevel).Zip(then, static (after, before) => after - before)]);
    }

    /// <summary>The light grows or falls back, ten times its size a second.</summary>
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
