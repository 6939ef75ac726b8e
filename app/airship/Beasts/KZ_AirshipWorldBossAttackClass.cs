namespace Lanterns.App;

/// <summary>Plays an attack on a great beast. The server has already decided the damage; this only shows it.</summary>
public sealed class KZ_AirshipWorldBossAttackClass : FeatureScreen<KZ_AirshipWorldBossAttackClass>, IWindow
{
    /// <summary>The damage is shown as hits 5 to 20: hit n takes n/200 of it, and the last one takes the rest.</summary>
    private const int FirstHit = 5, LastHit = 20, Parts = 200;

    private const float Outside = 1900, HeadAbove = 400;

    /// <summary>How much of a window the wall of clouds covers without its frayed sides.</summary>
    private const float WallWide = 1300, WallHigh = 2240;

    [Child("LoadingLayer")] private readonly Node LoadingLayer = null!;
    [Child("Sky")] private readonly Node sky = null!;
    [Child("BeastSky")] private readonly Node beastSky = null!;
    [Child("Airship")] private readonly UIFadeInOut Airship = null!;
    [Child("Airship/Ship")] private readonly ClosedShip ship = null!;
    [Child("AirshipBeam")] private readonly Node AirshipBeam = null!;
    [Child("AirshipBeam2")] private readonly Node AirshipBeam2 = null!;
    [Child("FadeIOut")] private readonly UIFadeInOut FadeIOut = null!;
    [Child("Enemy")] private readonly UIFadeInOut Enemy = null!;
    [Child("Enemy/Shake")] private readonly Node shake = null!;
    [Child("Enemy/Shake/Size/EnemyBody")] private readonly TextureQuad EnemyBody = null!;
    [Child("Top/Head")] private readonly Node head = null!;
    [Child("Top/Head/BossName")] private readonly Text BossName = null!;
    [Child("Top/Head/EnemyHPText")] private readonly Text EnemyHPText = null!;
    [Child("Top/Head/EnemyHPCover")] private readonly Gauge EnemyHPCover = null!;
    [Child("DummyDamage")] private readonly Node DummyDamage = null!;
    [Child("TotalDamageNumber")] private readonly Node TotalDamageNumber = null!;
    [Child("TotalDamageNumber/Number")] private readonly Text total = null!;
    [Child] private readonly KZ_SoundPlayer sound = null!;
    [Child] private readonly JX_DownLoadPatchClass download = null!;

    private long Damage, Hp, HpMax;
    private bool skip;

    public static string Layout => "AirshipWorldBossAttackLayer";

    /// <param name="hp">the beast's life after the attack</param>
    /// <param name="win">unused</param>
    public void Show(int bossID, long hp, long damage, int win)
    {
        _ = win;
        Node.Active = true;
        KZ_TopBarClass.instance?.Hide();
        KZ_MainButtonBarClass.instance?.Hide();
        (Damage, Hp) = (damage, hp + damage);
        LoadingLayer.Active = true;
        StartTask(LoadingSchedul(KZ_AirShipWorldBossTable.Instance.Find(bossID)));
    }

    public void SkipButtonClick()
    {
        if (!skip)
        {
            skip = true;
            KZ_MainButtonBarClass.To(HomeTarget.Airship);
        }
    }

    public void OnBackButtonClick() => SkipButtonClick();

    protected override IEnumerator Leave()
    {
        KZ_TopBarClass.instance?.Show();
        KZ_MainButtonBarClass.instance?.ShowfromHide();
        yield break;
    }

    private static IEnumerator Slide(UIFadeInOut what, float from, float to, float speed)
    {
        what.MoveEffect(from, to, speed, false);
        yield return new Func<bool>(what.IsMoveEnd);
    }

    private IEnumerator LoadingSchedul(KZ_AirShipWorldBossDefine? def)
    {
        if (def != null)
        {
            (BossName.Words, HpMax) = (def.name, def.hp);
            if (def.bodyName.Length > 0)
            {
                yield return download.DownLoad([def.bodyName]);
                yield return LoadBody(def.bodyName);
            }
        }
        ship.Show(AirshipStrength.FirstOf(1)?.ID ?? 0);
        LoadingLayer.Active = false;
        Hp = HpMax > 0 ? Math.Min(Hp, HpMax) : Hp;
        HpMax = HpMax > 0 ? HpMax : Hp;
        ShowHp();
        yield return PlayScene();
    }

    private IEnumerator LoadBody(string name)
    {
        string path = Path.ChangeExtension(name, null);
        if (name.Contains(".png", StringComparison.Ordinal))
        {
            EnemyBody.Texture = Game.Assets.Texture(path);
            yield break;
        }
        var figure = KZ_AssetsBundlePrefabClass.Load(Node, path);
        yield return new Func<bool>(() => figure.Loaded);
        if (figure.Data is { } body)
        {
            EnemyBody.Node.Parent!.Add(body);
            (body.Position, body.Active) = (EnemyBody.Node.Position, true);
        }
    }

    private void ShowHp()
    {
        EnemyHPText.Words = $"{Hp}/{HpMax}";
        EnemyHPCover.Value = HpMax > 0 ? (float)((double)Hp / HpMax) : 0;
    }

    private IEnumerator PlayScene()
    {
        // Ship and beast take as long in wide windows, although they come from farther away.
        float outside = Math.Max(Outside, ScreenCmd.Outside(1360)), pace = outside / Outside;
        yield return Slide(Airship, -outside, 0, 500 * pace);
        yield return 0.5f;
        yield return Slide(Airship, 0, -600, 1500);
        sound.Play("GreatLight");
        yield return Open(AirshipBeam);
        Airship.MoveEffect(-600, -outside, 1500 * pace, false);
        yield return 0.5f;

        Screen window = Game.Screen;
        float wall = Math.Max(1, Math.Max(window.Width / WallWide, window.Height / WallHigh) / window.Scale);
        (FadeIOut.Node.Scale, FadeIOut.Node.Active) = (new(wall), true);
        yield return Slide(FadeIOut, 1600 * wall, 0, 1500 * wall);
        AirshipBeam.Active = sky.Active = false;
        beastSky.Active = true;
        FadeIOut.MoveEffect(0, -1600 * wall, 1000 * wall, false);
        yield return new Func<bool>(() => Airship.IsMoveEnd() && FadeIOut.IsMoveEnd());
        FadeIOut.Node.Active = false;
        Game.Tweens.Move(head, head.Position with { Y = head.Y - HeadAbove }, 0.4f);
        yield return 0.5f;

        Enemy.Node.Active = true;
        sound.Play("MasterGathers");
        yield return Slide(Enemy, outside, 0, 1000 * pace);
        sound.Play("Damage_cannon");
        yield return Open(AirshipBeam2);
        yield return Strike();
        yield return 0.75f;

        total.Words = $"{Damage:#,0}";
        TotalDamageNumber.Active = true;
        sound.Play("Super1");
        yield return 0.5f;
        for (float t = 1; t > 0;)
        {
            t = Math.Max(0, t - Delta);
            Stretch(AirshipBeam2, t);
            yield return null;
        }
        yield return 1f;
        SkipButtonClick();
    }

    private IEnumerator Strike()
    {
        Vector3 rest = shake.Position;
        var numbers = new Pool(DummyDamage, DummyDamage.Parent!);
        long left = Damage;
        for (int i = FirstHit; i <= LastHit; i++)
        {
            long hit = i < LastHit ? (long)((Int128)i * Damage / Parts) : left;
            left -= hit;
            Hp -= hit;
            ShowHp();
            Node number = numbers.Take();
            number.Find<Text>("Number")!.Words = $"{hit:#,0}";
            number.Scale = new(0.6f + (0.4f * i / LastHit));
            shake.Position = rest + new Vector3((i % 2 == 0 ? 1 : -1) * (5 + (0.6f * i)), ((i % 3) - 1) * 4, 0);
            sound.Play("Hit", 0.5f);
            yield return 0.1f;
        }
        // The last hit throws the beast back.
        shake.Position = rest + new Vector3(60, -10, 0);
        Game.Tweens.Move(shake, rest, 1.2f).With(Ease.SineInOut);
    }

    private static void Stretch(Node beam, float t) => beam.Scale = new(1, (2 * t) - (t * t), 1);

    private IEnumerator Open(Node beam)
    {
        beam.Active = true;
        float t = 0.1f;
        do
        {
            t = Math.Min(1, t + (2 * Delta));
            Stretch(beam, t);
            yield return null;
        }
        while (t < 1);
    }
}
