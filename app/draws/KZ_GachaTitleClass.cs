namespace Lanterns.App;

/// <summary>The tabs of the gacha screen: lanterns on a rail. The one in the middle is chosen; a tap or a drag chooses another.</summary>
public sealed class KZ_GachaTitleClass : Component
{
    private const float Apart = 300, Reach = 350, Small = 0.65f, Dark = 0.5f;

    [Child("TitleAnchor")] private readonly UIFadeInOut TitleAnchor = null!;
    [Child("TitleAnchor/GachaIcon")] private readonly Node template = null!;
    [Child("DraggableButton")] private readonly Node touch = null!;

    private readonly List<Node> icons = [], buttons = [];
    private KZ_GachaInfo[] infos = [];
    private int dragged = -1, shown = -1;

    private static KZ_GachaMainExClass Screen => KZ_GachaMainExClass.instance!;

    public void BuildTitleIcon(KZ_GachaInfo[] offered)
    {
        icons.Concat(buttons).ToList().ForEach(static node => node.Destroy());
        icons.Clear();
        buttons.Clear();
        (infos, dragged, shown) = (offered, -1, -1);
        for (int i = 0; i < offered.Length; i++)
        {
            icons.Add(MakeIcon(offered[i], i));
            Node button = touch.Copy(Node);
            (button.Active, button.X) = (true, i * Apart);
            button.Get<KZ_GachaTitleButton>()!.Index = i;
            buttons.Add(button);
        }
        SelectGacha(Math.Max(0, Array.FindIndex(offered, static info => info.type == Screen.GachaType)), 4000);
    }

    public void TitleDragButtonDown(int index)
    {
        dragged = index;
        for (int i = 0; i < buttons.Count; i++)
        {
            buttons[i].Active = i == index;
        }
    }

    /// <summary>Chooses the tab that is nearest to the middle.</summary>
    public void TitleDragButtonUp() =>
        SelectGacha(Math.Clamp(-(int)((TitleAnchor.Node.X - Apart / 2) / Apart), 0, infos.Length - 1), 3000);

    public void SelectGacha(int index, float speed = 4000)
    {
        dragged = -1;
        TitleAnchor.MoveEffect(TitleAnchor.Node.X, -Apart * index, speed, false);
        StartTask(Settle());
        if (infos[index].type != shown)
        {
            shown = infos[index].type;
            Screen.SelectGacha(shown, true);
            Screen.Node.Find<KZ_GachaBannerClass>("InfoLayer")!.LoadGachaInfo(infos[index]);
        }
    }

    protected override void OnCreated() => template.Active = touch.Active = false;

    protected override void OnFrame()
    {
        if (dragged >= 0)
        {
            TitleAnchor.Node.X = buttons[dragged].X - icons[dragged].X;
        }
        foreach (Node icon in icons)
        {
            float near = 1 - MathF.Min(1, MathF.Abs(TitleAnchor.Node.X + icon.X) / Reach), lit = 2 * near - near * near;
            Node lantern = icon.Find("Icon")!;
            lantern.Scale = new(float.Lerp(Small, 1, lit));
            float grey = float.Lerp(Dark, 1, lit);
            lantern.Find<TextureQuad>("Icon")!.Color = new(grey, grey, grey, 1);
            lantern.Find<Sprite>("Glow")!.Color = lantern.Find<Sprite>("Glow")!.Color with { A = lit * 0.6f };
        }
    }

    /// <summary>Blocks touches until the tabs and the banner have stopped moving.</summary>
    private IEnumerator Settle()
    {
        using Hold input = Game.Input.Lock(this);
        yield return new Func<bool>(TitleAnchor.IsMoveEnd);
        for (int i = 0; i < buttons.Count; i++)
        {
            (buttons[i].Active, buttons[i].X) = (true, TitleAnchor.Node.X + icons[i].X);
        }
        yield return new Func<bool>(static () => !Screen.Node.Find<KZ_GachaBannerClass>("InfoLayer")!.IsLoading);
    }

    private Node MakeIcon(KZ_GachaInfo info, int index)
    {
        Node icon = template.Copy(TitleAnchor.Node);
        (icon.Active, icon.X) = (true, index * Apart);
        icon.Find<TextureQuad>("Icon/Icon")!.Texture = KZ_ImageLoader.Read(info.buttonIcon)
            ?? Game.Assets.Texture($"Gacha/menu_bu_gacha{(info.useFriendPoint ? 1 : 2)}{KZ_Define.GetLocalizationPath()}");
        Node time = icon.Find("Icon/Time")!;
        time.Active = info.endTime.Length > 0;
        if (time.Active)
        {
            time.Find<Countdown>("Left")!.Until(ServerTime.Read(info.endTime));
        }
        return icon;
    }
}
