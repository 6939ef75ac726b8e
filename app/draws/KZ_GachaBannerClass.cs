namespace Lanterns.App;

/// <summary>The banners of the chosen lanterns, to page through. A tap runs the lanterns' banner command.</summary>
public sealed class KZ_GachaBannerClass : Component
{
    private const float Outside = 1100, Speed = 3500, FadeSeconds = 0.3f, Turns = 125, Slip = 20, DotsApart = 45;

    private static readonly Color Off = Color.Parse("F0DCC088"), On = Color.Parse("FFD978");

    [Child("Frame/Info")] private readonly TextureQuad picture = null!;
    [Child("Frame/Info")] private readonly UIFadeInOut slide = null!;
    [Child("DraggableButton")] private readonly Node drag = null!;
    [Child("LastButton")] private readonly Node last = null!;
    [Child("NextButton")] private readonly Node next = null!;
    [Child("Dot/Dummy")] private readonly Node dot = null!;

    private readonly List<Node> dots = [];
    private KZ_GachaInfo info = new();
    private int current;
    private bool isDown;

    /// <summary>The banner is changing.</summary>
    public bool IsLoading { get; private set; }

    public void LoadGachaInfo(KZ_GachaInfo info)
    {
        (this.info, current) = (info, 0);
        int count = info.bannerList.Count;
        while (dots.Count < count)
        {
            dots.Add(dot.Copy(dot.Parent));
        }
        for (int i = 0; i < dots.Count; i++)
        {
            (dots[i].Active, dots[i].X) = (i < count && count > 1, (i - (count - 1) / 2f) * DotsApart);
        }
        last.Active = next.Active = count > 1;
        Change(1);
    }

    public void ButtonNext() => Step(1);

    public void ButtonLast() => Step(-1);

    public void InfoDragButtonDown() => isDown = true;

    public void InfoDragButtonRelease()
    {
        if (isDown && MathF.Abs(drag.X) < Slip)
        {
            KZ_BannerDefine command = info.bannerCommand;
            KZ_BannerCommandClass.Cmd(command.Type, command.value, command.valueStr);
        }
        isDown = false;
        drag.X = 0;
    }

    protected override void OnCreated() => dot.Active = false;

    protected override void OnDisabled() => (IsLoading, isDown) = (false, false);

    protected override void OnFrame()
    {
        if (isDown && info.bannerList.Count > 1 && MathF.Abs(drag.X) > Turns)
        {
            isDown = false;
            Step(drag.X > 0 ? -1 : 1);
        }
    }

    private void Step(int by)
    {
        int count = info.bannerList.Count;
        if (count > 1 && !IsLoading)
        {
            current = (current + by + count) % count;
            Change(by);
        }
    }

    private void Change(int way)
    {
        IsLoading = true;
        StopTask(nameof(Turn));
        StartTask(Turn(way));
    }

    private IEnumerator Turn(int way)
    {
        if (picture.Texture != null)
        {
            Game.Tweens.Fade(picture, 0, FadeSeconds);
            slide.MoveEffect(picture.Node.X, -way * Outside, Speed, false);
            yield return new Func<bool>(slide.IsMoveEnd);
        }
        KZ_GachaMainExClass.instance?.RefreshGachaExchange(current);
        for (int i = 0; i < dots.Count; i++)
        {
            dots[i].Find<Sprite>("Light")!.Color = i == current ? On : Off;
        }
        var loader = new KZ_ImageLoader();
        yield return loader.Load(info.bannerList.ElementAtOrDefault(current) ?? "");
        picture.Texture = loader.texture ?? Game.Assets.Texture("Gacha/bannerC_01");
        Game.Tweens.Fade(picture, 1, FadeSeconds);
        slide.MoveEffect(way * Outside, 0, Speed, false);
        yield return new Func<bool>(slide.IsMoveEnd);
        Game.Assets.ReleaseUnused();
        IsLoading = false;
    }
}
