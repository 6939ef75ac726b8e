using System.Globalization;

namespace Lanterns.App;

/// <summary>
/// Shows what the player has received: a single thing large, several in rows. To go on when the player has closed it, wait for
/// <see cref="IsGone"/>.
/// </summary>
public sealed class KZ_PresentDialogClass : Window<KZ_PresentDialogClass>, IWindow
{
    private const int HasComeAboard = 1206;

    [Child("Single")] private readonly Node SingleLayer = null!;
    [Child("Single/Title")] private readonly Text TextMesshTitle = null!;
    [Child("Single/Reward")] private readonly RewardIcon picture = null!;
    [Child("Single/Name")] private readonly Text name = null!;
    [Child("Single/Count")] private readonly Text TextMeshCountSingle = null!;
    [Child("Multi")] private readonly RowPaper MultiLayer = null!;
    [Child] private readonly UIFadeInOut DlgFadeInOut = null!;
    [Child] private readonly KZ_BackButtonClass BackButtonChecker = null!;

    private readonly List<KZ_LoginGiftInfo> things = [];
    private bool isClosing;

    public static string Layout => "PresentDialog";

    /// <summary>The player has closed it, and the list of achievements that a new character may have completed.</summary>
    public static new Func<bool> IsGone { get; } = static () => instance == null && KZ_AchievementResultClass.instance == null;

    protected override bool KeepsBackKey => true;

    protected override string OpeningSound => "se_open_box";

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public static void Show(KZ_LoginGiftInfo data) => CreateUI()?.Open([data], isList: false);

    public static void Show(KZ_LoginGiftInfo[] data) => CreateUI()?.Open(data, isList: true);

    public static void Show(KZ_Gift data) => CreateUI()?.Open([.. data.Things], isList: false);

    public static void Show(IEnumerable<KZ_Gift> data) =>
        CreateUI()?.Open([.. data.SelectMany(static gift => gift.Things)], isList: true);

    /// <summary>Sets the title over a single thing.</summary>
    public static void SetMsg(string st) => CreateUI()?.TextMesshTitle.Words = st;

    public static void SetPos(Vector3 pos) => CreateUI()?.Node.Position = pos;

    /// <summary>Lets a single thing fly in from where it was.</summary>
    public static void FlyFrom(Vector3 place) => instance?.Fly(place);

    public void OKButtonClick()
    {
        if (!isClosing)
        {
            isClosing = true;
            StartTask(Close());
        }
    }

    protected override void OnLateFrame()
    {
        if (BackButtonChecker.IsBackButtonClick(true))
        {
            OKButtonClick();
        }
    }

    protected override void OnDestroyed()
    {
        base.OnDestroyed();
        if (things.Exists(static thing => thing.type == KZ_LoginGiftType.CHARACTER))
        {
            Data.CharSorting(Data.charSortType, true);
        }
    }

    private void Open(IReadOnlyList<KZ_LoginGiftInfo> more, bool isList)
    {
        things.AddRange(more);
        bool hasRows = isList || things.Count > 1;
        Node.Active = true;
        (SingleLayer.Active, MultiLayer.Node.Active) = (!hasRows, hasRows);
        if (hasRows)
        {
            MultiLayer.Show(things, Fill);
        }
        else
        {
            ShowSingle(things.FirstOrDefault() ?? new());
        }
        DlgFadeInOut.ScaleEffect(0.25f, hasRows ? 1.1f : 1.15f, 5, true);
        Node.GetOrAdd<KZ_GachaDownloadClass>().DownloadPatch(
            more.Where(static thing => thing.type == KZ_LoginGiftType.CHARACTER).Select(static thing => thing.number).Distinct(),
            cutIn: true, battle: true);
    }

    private static void Fill(Cell row, KZ_LoginGiftInfo thing)
    {
        row.Part<RewardIcon>("Reward").Show(thing);
        row.Show("Reward/Count", false);
        row.Write("Name", NameOf(thing));
        row.Write("Count", CountOf(thing));
    }

    /// <summary>Name and number stand in the middle together.</summary>
    private void ShowSingle(KZ_LoginGiftInfo thing)
    {
        const float Gap = 28;
        picture.Show(thing);
        picture.Node.Find("Count")!.Active = false;
        // The title already says a special ticket's name, and money needs none.
        name.Words = thing.type is KZ_LoginGiftType.GACHA_TICKET_EX or KZ_LoginGiftType.MONEY ? ""
            : IsSomebody(thing) ? string.Format(CultureInfo.InvariantCulture, ST.sys(HasComeAboard), NameOf(thing))
            : NameOf(thing);
        TextMeshCountSingle.Words = CountOf(thing);
        float before = name.Words.Length > 0 ? name.Extent.X + Gap : 0;
        name.Node.X = -(before + TextMeshCountSingle.Extent.X) / 2;
        TextMeshCountSingle.Node.X = name.Node.X + before;
    }

    /// <summary>Its name in the player's language.</summary>
    public static string NameOf(KZ_LoginGiftInfo thing) => thing.type switch
    {
        KZ_LoginGiftType.MONEY => ST.s(1303001),
        KZ_LoginGiftType.FRIEND_POINT => ST.sys(531),
        KZ_LoginGiftType.MAGIC_STONE => ST.sys(1017),
        KZ_LoginGiftType.CHARACTER => ST.s(ST.CHAR_NAME + thing.number),
        KZ_LoginGiftType.ITEM when KZ_ItemDataDefine.Instance.Find(thing.number) == null => "item no exist",
        KZ_LoginGiftType.ITEM => ST.s(ST.ITEM_NAME + thing.number),
        KZ_LoginGiftType.GACHA_TICKET => ST.sys(1020),
        KZ_LoginGiftType.STAMINA_TICKET => ST.sys(1018),
        KZ_LoginGiftType.CONTINUE_TICKET => ST.sys(1019),
        KZ_LoginGiftType.GACHA_TICKET_EX => ST.s(ST.EXTICKET + thing.number),
        KZ_LoginGiftType.ENERGY_TICKET => ST.sys(1029),
        KZ_LoginGiftType.QUEST_TICKET => ST.sys(1031),
        _ => "",
    };

    /// <summary>Empty for a single character.</summary>
    public static string CountOf(KZ_LoginGiftInfo thing) => string.Format(CultureInfo.InvariantCulture, thing.type switch
    {
        _ when IsSomebody(thing) => "",
        KZ_LoginGiftType.MONEY => Written.Coins(thing.number),
        KZ_LoginGiftType.FRIEND_POINT => "{0:#,0} Pt",
        KZ_LoginGiftType.CHARACTER or KZ_LoginGiftType.ITEM or KZ_LoginGiftType.GACHA_TICKET_EX => "x {1}",
        KZ_LoginGiftType.INVALID => "",
        _ => "x {0}",
    }, thing.number, thing.count);

    /// <summary>Name and number, to be used in a sentence.</summary>
    public static string CountedNameOf(KZ_LoginGiftInfo thing) =>
        IsSum(thing) ? CountOf(thing) : $"{NameOf(thing)} {CountOf(thing)}".TrimEnd();

    /// <summary>Whether the number already says what it is: "1,000 G".</summary>
    public static bool IsSum(KZ_LoginGiftInfo thing) => thing.type is KZ_LoginGiftType.MONEY or KZ_LoginGiftType.FRIEND_POINT;

    private static bool IsSomebody(KZ_LoginGiftInfo thing) => thing is { type: KZ_LoginGiftType.CHARACTER, count: <= 1 };

    /// <summary>The name appears after the flight. The paper still grows, so the target is looked up each frame.</summary>
    private void Fly(Vector3 from)
    {
        const float Seconds = 0.5f, Arc = 160, Small = 0.32f, PopSeconds = 0.15f;
        if (!SingleLayer.Active)
        {
            return;
        }
        Node flier = picture.Node;
        (Vector3 home, Vector3 size) = (flier.Position, flier.Scale);
        name.Node.Scale = TextMeshCountSingle.Node.Scale = Vector3.Zero;
        Show(0);
        Game.Tweens.Add(flier, Seconds, Show).Then(() =>
        {
            Game.Tweens.Scale(name.Node, Vector3.One, PopSeconds);
            Game.Tweens.Scale(TextMeshCountSingle.Node, Vector3.One, PopSeconds);
        });

        void Show(float done)
        {
            flier.Position = home;
            Vector3 way = Vector3.Lerp(from, flier.WorldPosition, done);
            flier.WorldPosition = way with { Y = way.Y + Arc * MathF.Sin(done * MathF.PI), Z = flier.WorldPosition.Z };
            flier.Scale = size * float.Lerp(Small, 1, done);
        }
    }

    /// <summary>Reports the number of characters, which may complete achievements.</summary>
    private IEnumerator Close()
    {
        ShrinkOut();
        Node.Children.ToList().ForEach(static part => part.Active = false);
        var state = new KZ_AchievementState();
        yield return state.ReportTotal(KZ_AchievementType.CHAR, Data.CharGainTotal());
        state.Show();
        DestroyUI();
        Game.Assets.ReleaseUnused();
    }
}
