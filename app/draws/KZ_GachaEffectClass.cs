namespace Lanterns.App;

/// <summary>
/// Reveals the drawn characters. Seals break, lanterns pop up and open one after another. New and featured characters get a scene of
/// their own. Nothing can be skipped; a tap only ends a pause.
/// </summary>
public sealed partial class KZ_GachaEffectClass : Window<KZ_GachaEffectClass>, IWindow
{
    private const int MaxGacha = 11;

    private static readonly IReadOnlyList<Vector2[]> RunePos =
    [
        [],
        [new(0, 50)],
        [new(-250, 50), new(250, 50)],
        [new(0, 350), new(300, -100), new(-300, -100)],
        [new(0, 400), new(350, 50), new(0, -300), new(-350, 50)],
        [new(0, 400), new(330, 150), new(200, -220), new(-200, -220), new(-330, 150)],
        [new(0, 400), new(300, 220), new(300, -120), new(0, -300), new(-300, -120), new(-300, 220)],
        [new(0, 50), new(0, 400), new(300, 220), new(300, -120), new(0, -300), new(-300, -120), new(-300, 220)],
        [
            new(0, 450), new(400, 50), new(0, -350), new(-400, 50), new(180, 230), new(180, -130), new(-180, -130), new(-180, 230),
        ],
        [
            new(0, 50), new(0, 450), new(270, 350), new(400, 50), new(270, -250), new(0, -350), new(-270, -250), new(-400, 50),
            new(-270, 350),
        ],
        [
            new(0, 550), new(270, 400), new(400, 50), new(270, -300), new(0, -450), new(-270, -300), new(-400, 50), new(-270, 400),
            new(0, -120), new(0, 220),
        ],
        [
            new(0, 550), new(270, 400), new(400, 50), new(270, -300), new(0, -450), new(-270, -300), new(-400, 50), new(-270, 400),
            new(0, 220), new(120, -90), new(-120, -90),
        ],
    ];

    [Child] private readonly KZ_SoundPlayer sound = null!;
    [Child("Sky")] private readonly Node sky = null!;
    [Child("GachaEffect")] private readonly Node GachaEffectLayer = null!;
    [Child("GachaEffect/Lanterns")] private readonly Node place = null!;
    [Child("GachaEffect/GachaDrama1")] private readonly Node comet = null!;
    [Child("GachaEffect/GachaDrama1a")] private readonly Node fallingStar = null!;
    [Child("GachaEffectChar")] private readonly DrawnCharacter GachaEffectChar = null!;
    [Child("Eyes")] private readonly CutIn eyes = null!;
    [Child("CoverW")] private readonly UIEffectColor CoverW = null!;
    [Child("Hint")] private readonly Node hint = null!;
    [Child("Buttons/ContinueButton")] private readonly Node ContinueButton = null!;
    [Child("Buttons/ExitButton")] private readonly Node ExitButton = null!;

    private DrawnLantern[] lanterns = [];
    private LanternOrder order = null!;
    private Hold? input;
    private bool isClick;

    public static string Layout => "GachaEffectLayer";

    /// <summary>Seconds: see the steps of <see cref="StartGacha"/>.</summary>
    public float Step1BlackScreen { get; set; } = 0.3f;

    public float Step2Rune { get; set; } = 0.25f;

    public float Step3RuneEff { get; set; } = 0.7f;

    public float Step3EggPopUp { get; set; } = 1.1f;

    public float Step4EggHide { get; set; } = 0.9f;

    public float Step5WhileScreen { get; set; } = 0.35f;

    protected override bool KeepsBackKey => true;

    protected override string OpeningSound => "";

    public void GachaStartClick() => isClick = true;

    public void Show(LanternOrder order)
    {
        this.order = order;
        StopInput();
        Node.Active = true;
        // The screen behind fades to black first, so that this scene's sky doesn't flash up before.
        GachaEffectLayer.Active = sky.Active = false;
        StartTask(StartGacha());
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        ShowBars();
    }

    /// <summary>Brings the home bars back. The gacha screen has no top bar.</summary>
    private static void ShowBars()
    {
        if (KZ_GachaMainExClass.instance == null)
        {
            KZ_TopBarClass.instance?.Show();
        }
        KZ_MainButtonBarClass.instance?.ShowfromHide();
    }

    private void StopInput()
    {
        input?.Dispose();
        input = Game.Input.Lock(this);
    }

    private void LetTouch()
    {
        input?.Dispose();
        input = null;
    }

    private IEnumerator StartGacha()
    {
        using (KZ_MainButtonBarClass.instance?.FullScreenBlackBG(this))
        {
            yield return Step1BlackScreen;
            KZ_GachaMainExClass.instance?.Node.Active = false;
            KZ_TopBarClass.instance?.Hide();
            KZ_MainButtonBarClass.instance?.Hide();
            Game.Assets.ReleaseUnused();
            sky.Active = true;
            InitGacha();
        }
        yield return Step1BlackScreen;

        hint.Active = lanterns.Length > 0;
        yield return WaitClick(lanterns.Length > 0 ? 30 : 0);
        hint.Active = false;
        sound.Play("LanternTouch");
        StartTask(After(Step3RuneEff, static lantern => lantern.Glow()));
        StartTask(After(Step3EggPopUp, static lantern => lantern.Rise()));
        yield return After(0, static lantern => lantern.Break());
        yield return new Func<bool>(() => !lanterns.Any(static lantern => lantern.IsBreaking));
        yield return SpecialDrama();
        Array.ForEach(lanterns, static lantern => lantern.Beat());
        yield return Step4EggHide;
        foreach (DrawnLantern lantern in lanterns)
        {
            bool isPresented = lantern.IsNew || lanterns.Length == 1 || order.Info.ultraCharList.Contains(lantern.Character.ID);
            sound.Play("LanternOpen");
            lantern.Open(isPresented);
            yield return null;
            yield return new Func<bool>(() => lantern.IsOpen);
            if (isPresented)
            {
                yield return Present(lantern);
            }
        }
        yield return 0.75f;
        End();
    }

    /// <summary>Makes a sealed lantern for each character. Those beyond the last place aren't shown, but the player has them too.</summary>
    private void InitGacha()
    {
        KZ_CharData[] people = [.. order.People.Take(MaxGacha)];
        if (people.Length < order.People.Count)
        {
            KZ_Log.Error($"{order.People.Count} lanterns are more than can be shown");
        }
        Array.ForEach(lanterns, static lantern => lantern.Node.Destroy());
        List<int> featured = order.Info.ultraCharList;
        string seal = order.Info.useFriendPoint ? "Heart" : "Star";
        lanterns = [.. people.Select((character, i) =>
        {
            Node node = Game.Layouts.Make("Draws/Lantern", place)!;
            node.Position = new(RunePos[people.Length][i], 0);
            node.Scale = new(people.Length == 1 ? 1.5f : 1);
            DrawnLantern lantern = node.Get<DrawnLantern>()!;
            lantern.Fill(character, featured.Contains(character.ID), seal);
            return lantern;
        })];
        hint.Find("One")!.Active = people.Length == 1;
        hint.Find("Many")!.Active = people.Length > 1;
        GachaEffectLayer.Active = true;
        GachaEffectChar.Node.Active = ContinueButton.Active = ExitButton.Active = false;
    }

    /// <summary>Does the same with all lanterns, one after another.</summary>
    private IEnumerator After(float seconds, Action<DrawnLantern> act)
    {
        yield return seconds;
        foreach (DrawnLantern lantern in lanterns)
        {
            act(lantern);
            yield return Step2Rune;
        }
    }

    /// <summary>Waits for a tap, but no longer than this.</summary>
    private IEnumerator WaitClick(float seconds)
    {
        isClick = false;
        LetTouch();
        do
        {
            yield return null;
            seconds -= Delta;
        }
        while (!isClick && seconds > 0);
        isClick = false;
        StopInput();
    }

    /// <summary>A comet passes, and a star falls on each lantern with a very rare character.</summary>
    private IEnumerator SpecialDrama()
    {
        DrawnLantern[] rare = [.. lanterns.Where(static lantern => lantern.HasComet)];
        if (rare.Length == 0)
        {
            yield break;
        }
        comet.Active = true;
        yield return 2.3f;
        comet.Active = false;
        foreach (DrawnLantern lantern in rare)
        {
            fallingStar.Position = lantern.Node.Position;
            fallingStar.Active = true;
            yield return 0.75f;
            fallingStar.Active = false;
        }
        yield return 0.5f;
    }

    private IEnumerator Present(DrawnLantern lantern)
    {
        CoverW.FadeIn(Step5WhileScreen);
        yield return Step5WhileScreen;
        GachaEffectLayer.Active = false;
        lantern.Reveal();
        int id = lantern.Character.ID;
        if (lantern.IsNew)
        {
            Game.Assets.ReleaseUnused();
            yield return eyes.Show(id, CoverW);
        }
        yield return GachaEffectChar.Load(id);
        GachaEffectChar.Come(lantern.IsNew);
        CoverW.FadeOut(Step5WhileScreen);
        yield return GachaEffectChar.Tell();
        CoverW.Node.Active = false;
        yield return WaitClick(3);
        if (lanterns.Length > 1)
        {
            Game.Stage.FadeOut(GachaEffectChar.Node);
            GachaEffectChar.Node.Active = false;
            GachaEffectLayer.Active = true;
        }
    }

    private void End()
    {
        LetTouch();
        if (lanterns.Length == 1)
        {
            lanterns[0].InfoButtonClick();
        }
        if (order.Message.Length > 0)
        {
            KZ_MessageDialogClass.Show(order.Message);
        }
        Array.ForEach(lanterns, static lantern => lantern.LetTouch());
        ExitButton.Active = true;
        ContinueButton.Active = !order.WasCheap;
        ExitButton.X = order.WasCheap ? 0 : -ContinueButton.X;
    }
}
