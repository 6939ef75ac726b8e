namespace Lanterns.App;

/// <summary>The furnace, which makes a weapon of three things.</summary>
public sealed partial class JX_SmeltingClass : FeatureScreen<JX_SmeltingClass>, IWindow
{
    public const int MAX_INPUT = 3;

    /// <summary>The numbers of this screen's texts, counted from its first.</summary>
    private const int Hint = 88, Weight = 89, MoreRoom = 90, NoRoom = 91, HasRoom = 92, Help = 93, Expected = 97;

    /// <summary>Where the furnace starts to fall, and how fast.</summary>
    private const float Above = 200, LandSpeed = 1400;

    private const float JoltSeconds = 0.18f;

    private static readonly Vector2 Squashed = new(1.03f, 0.95f);

    /// <summary>In a lower window, the text on the furnace would be too small, so it moves elsewhere.</summary>
    private const float LowWindow = 1700;

    [Child] private readonly UITextMeshClass texts = null!;
    [Child("Place/InfoLayer")] private readonly UIFadeInOut InfoLayer = null!;
    [Child("Place/InfoLayer/Furnace")] private readonly FurnaceFace furnace = null!;
    [Child("Place/InfoLayer/Slot{0}/ButtonGraphic/SlotItem")] private readonly Node[] SlotItem = null!;
    [Child("Place/InfoLayer/Slot{0}/ButtonGraphic/IconAdd")] private readonly Node[] IconAdd = null!;
    [Child("Place/InfoLayer/ItemInfo{0}")] private readonly Node[] ItemInfo = null!;
    [Child("LowPlate")] private readonly Node lowPlate = null!;
    [Child("LowPlate/SmeltingInfo")] private readonly Text SmeltingInfo = null!;
    [Child("Place/InfoLayer/Furnace/Plate")] private readonly Node furnacePlate = null!;
    [Child("Place/InfoLayer/LimitButton")] private readonly Node LimitButton = null!;
    [Child("LowPlate/LimitButton")] private readonly Node lowLimit = null!;
    [Child("Speech")] private readonly UIFadeInOut speech = null!;
    [Child("Speech/Bubble")] private readonly Sprite bubble = null!;
    [Child("Speech/InputInfo")] private readonly Text InputInfo = null!;
    [Child("Foot/StartButton")] private readonly Node StartButton = null!;
    [Child("Foot/StartButton/ButtonGraphic/Price")] private readonly Price price = null!;
    [Child("Foot/ClearButton")] private readonly Node ClearButton = null!;
    [Child("IconEffectLayer")] private readonly SmeltingFilm film = null!;

    private bool isFromShip, isBusy;

    public static string Layout => "SmeltingLayer";

    /// <summary>The chosen material, in the order of the slots.</summary>
    public List<int> InputItemList { get; private set; } = [];

    public int Grade { get; private set; }

    public int GradeOver { get; private set; }

    /// <summary>The grade that this material would lead to.</summary>
    public int ExpectedGrade { get; private set; }

    protected override Action? Back => OnBackButtonClick;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private int Cost => (FurnaceHeat.Row?.money ?? 0) * ExpectedGrade;

    public override void Show()
    {
        (isFromShip, film.Node.Active) = (false, false);
        base.Show();
        KZ_TopBarClass.instance?.Hide();
        UpdateSmeltingInfo();
        ClearSlotButtonClick();
        KZ_TutorialClass.Weapons(1);
    }

    /// <summary>The back button leads to the hangar.</summary>
    public void ShowFromShip()
    {
        Show();
        isFromShip = true;
    }

    public void OnBackButtonClick()
    {
        if (JX_SmeltingItemListClass.instance != null)
        {
            JX_SmeltingItemListClass.DestroyUI();
            KZ_BackBarClass.Show(OnBackButtonClick, TitleLayer!);
            ShowDreams(InputItemList.Count == MAX_INPUT);
        }
        else
        {
            KZ_MainButtonBarClass.To(isFromShip ? HomeTarget.Airship : HomeTarget.WeaponMenu);
        }
    }

    public void UpdateSmeltingInfo()
    {
        (Grade, GradeOver) = (FurnaceHeat.Row?.grade ?? Grade, FurnaceHeat.Row?.gradeOver ?? GradeOver);
        KZ_PlayerData player = Data.playerData;
        SmeltingInfo.Words = furnace.ReadPlate();
        lowLimit.Active = player.weaponLimitAdd < player.weaponLimitMax;
    }

    /// <summary>Called when a weapon has changed.</summary>
    public void RefreshCallback(int weaponUID) => UpdateSmeltingInfo();

    public void SlotButtonClick()
    {
        if (!isBusy)
        {
            KZ_TutorialClass.CloseAllLayer();
            furnace.Rest(isHungry: false);
            JX_SmeltingItemListClass.CreateUI()?.Show(InputItemList, this);
        }
    }

    public void SlotInfoButtonClick(int index)
    {
        if (InputItemList.ElementAtOrDefault(index) is > 0 and int id)
        {
            KZ_MessageDialogClass.Show($"{ST.s(ST.EXTICKET + id)}\n\n{ST.s(ST.EXTICKET_DESC + id)}", closeOK: true);
        }
    }

    public void InputInfoButtonClick() => KZ_MessageDialogClass.Show(Say(Help), closeOK: true);

    public void ClearSlotButtonClick() => SetItemSlot([]);

    /// <summary>The furnace looks at the thing that the player has tapped.</summary>
    public void Watch(Node thing) => furnace.Follow(thing);

    /// <summary>Sets the material, and shows what may come of it.</summary>
    public void SetItemSlot(IEnumerable<int> inputItem)
    {
        InputItemList = [.. inputItem];
        int points = 0;
        for (int i = 0; i < MAX_INPUT; i++)
        {
            int id = InputItemList.ElementAtOrDefault(i);
            JX_SmeltingItemDefine? food = id > 0 && Data.GetExGachaTicketData(id).count > 0 ? JX_SmeltingItemTable.Instance.Find(id) : null;
            (SlotItem[i].Active, IconAdd[i].Active, ItemInfo[i].Active) = (food != null, food == null, food != null);
            if (food != null)
            {
                SlotItem[i].Find<JX_SlotIconClass>("Icon")!.SetTicketIcon(id);
                SlotItem[i].Find<Text>("Grade")!.Words = $"+{food.smeltGrade}";
                points += food.smeltGrade;
            }
        }
        bool isReady = InputItemList.Count == MAX_INPUT;
        ExpectedGrade = isReady ? FurnaceHeat.GradeOf(points) : 0;
        (StartButton.Active, ClearButton.Active) = (isReady, isReady);
        if (isReady)
        {
            StartButton.Get<UIFadeInOut>()!.ScaleEffect(0.2f, false);
            price.Show(Cost, Data.playerData.playerMoney);
        }
        ShowDreams(isReady);
    }

    protected override void Enter()
    {
        InfoLayer.Node.Y = Above;
        InfoLayer.MoveEffectV(Above, 0, LandSpeed, true);
        StopTask(nameof(Land));
        StartTask(Land());
    }

    /// <summary>The furnace lands with a jolt.</summary>
    private IEnumerator Land()
    {
        yield return new Func<bool>(InfoLayer.IsMoveEnd);
        Chime.Play("Forge");
        Node body = InfoLayer.Node;
        body.Scale = new(Squashed.X, Squashed.Y, 1);
        yield return Game.Tweens.Scale(body, new(1), JoltSeconds);
    }

    protected override IEnumerator Leave()
    {
        JX_SmeltingItemListClass.DestroyUI();
        KZ_TopBarClass.instance?.Show();
        yield break;
    }

    protected override void OnFrame()
    {
        bool isLow = Game.Screen.UnitsHigh < LowWindow;
        (lowPlate.Active, furnacePlate.Active, LimitButton.Active) = (isLow, !isLow, !isLow && lowLimit.Active);
    }

    private void ShowDreams(bool isReady)
    {
        const float Empty = 190, Full = 262;
        furnace.Show(FurnaceHeat.Level + 1, isReady ? $"{ExpectedGrade}" : "–");
        (int Weapon, int Rate)[] memories = [.. FurnaceHeat.Memories(InputItemList)];
        InputInfo.Words = isReady
            ? Say(Expected, ExpectedGrade) + string.Concat(memories.Select(one => "\n" + Say(Weight, ST.s(ST.WEAPON + one.Weapon), one.Rate)))
            : Say(Hint);
        bubble.Size = bubble.Size with { Y = isReady ? Full : Empty };
        bubble.Node.Y = -(bubble.Size.Y - Empty) / 2;
        InputInfo.Node.Y = bubble.Node.Y - 12;
        speech.ScaleEffect(0.9f, false);
        if (isReady)
        {
            furnace.Dream(ExpectedGrade, [.. memories.OrderByDescending(static one => one.Rate)
                .Select(one => FurnaceHeat.OfGrade(one.Weapon, ExpectedGrade)).OfType<JX_WeaponDefine>()]);
            furnace.LookAt(new(0, -0.6f));
        }
        else
        {
            furnace.Rest(isHungry: true);
            furnace.LookAt(new(0, -0.8f));
        }
    }

    private string Say(int text, params object[] with) => string.Format(ST.s(texts.GetStartID() + text), with);
}
