namespace Lanterns.App;

/// <summary>
/// The presents that the player can give to a character. A tap gives one, a longer press goes on giving. The effect is shown at once;
/// the server is told when the finger is lifted.
/// </summary>
public sealed class KZ_CharHeartItemClass : Window<KZ_CharHeartItemClass>, IWindow
{
    /// <summary>Counted from the number of this window's first text.</summary>
    private const int Closer = 89, NoPresent = 94, CantBeCloser = 95, NoneLeft = 96, Nobody = 97;

    private const int InPerson = 2499;

    [Child] private readonly UITextMeshClass texts = null!;
    [Child] private readonly UIFadeInOut fade = null!;
    [Child] private readonly Episode episode = null!;
    [Child] private readonly KZ_SoundPlayer sound = null!;
    [Child("Foot/List")] private readonly ListView scrollAreaClass = null!;
    [Child("Foot/EmptyText")] private readonly Node EmptyText = null!;
    [Child("Foot/HeartPoint")] private readonly Text HeartPoint = null!;
    [Child("Foot/HeartBar")] private readonly Gauge bar = null!;
    [Child("Foot/DramaButton")] private readonly Node DramaButton = null!;
    [Child("Foot/DramaButton/ButtonGraphic/New")] private readonly Node unread = null!;
    [Child("Effects/Effect{0}")] private readonly GiftFlight[] HeartEffect = null!;

    private int[] listed = [];
    private int EffectCount, useItem, useCount, oldHeart;
    private KZ_CharData? CharData;
    private Action? closed;

    public static string Layout => "HeartItemLayer";

    /// <summary>The character's heart points, including presents that the server hasn't been told of.</summary>
    public int newHeart { get; private set; }

    /// <summary>The kinds of presents that the player has.</summary>
    public static IEnumerable<int> Presents => Table.heartItem.Keys.Where(static item => Data.GetExGachaTicketData(item).count > 0);

    protected override bool KeepsBackKey => true;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    private static JX_CharHeartSettingTable Table => JX_CharHeartSettingTable.Instance;

    /// <param name="closed">runs when the player closes the window</param>
    public void Show(int charUID, Action? closed = null)
    {
        this.closed = closed;
        CharData = Data.FindCharByUID(charUID);
        oldHeart = newHeart = CharData == null ? 0 : Data.HeartOf(CharData.ID);
        (useItem, useCount) = (0, 0);
        Node.Active = true;
        fade.ScaleEffect(0.5f, 1.06f, 5);
        ShowHeart();
        listed = [.. Presents];
        EmptyText.Active = listed.Length == 0;
        scrollAreaClass.Show(listed, Fill);
        KZ_TutorialClass.Heart(2);
    }

    public void CloseButton()
    {
        ShrinkOut();
        Node.Active = false;
        closed?.Invoke();
    }

    /// <summary>Plays the character's episode. The windows about the character close for it.</summary>
    public void ShowDrama()
    {
        if (CharData is { } self)
        {
            episode.Play(
                KZ_CharacterTable.Instance.GetCharDefine(self.ID), begins: KZ_CharStatusClass.DestroyUI,
                ended: KZ_TutorialClass.IsTutorial() ? KZ_MainButtonBarClass.ToHome : null);
        }
    }

    /// <summary>Gives one present, before the server is told.</summary>
    /// <returns>false if that isn't possible</returns>
    public bool GiveItem(int itemID, int curCount, bool errorMsg)
    {
        int most = Table.GetExp(Table.levelLimit + Table.overLimit);
        int problem = curCount < 1 ? NoneLeft
            : CharData == null || KZ_CharacterTable.Instance.GetCharDefine(CharData.ID).syncGroup == 0 ? Nobody
            : Table.GetExpInfo(newHeart).StartOfNextLevel == 0 || (most > 0 && newHeart >= most) ? CantBeCloser
            : !Table.heartItem.ContainsKey(itemID) ? NoPresent
            : 0;
        if (problem > 0)
        {
            if (errorMsg)
            {
                KZ_MessageClass.Show(texts.GetStartID() + problem);
            }
            return false;
        }
        int points = Table.heartItem[itemID];
        newHeart = most > 0 ? Math.Min(newHeart + points, most) : newHeart + points;
        EffectCount = (EffectCount + 1) % HeartEffect.Length;
        HeartEffect[EffectCount].Play(itemID, points);
        sound.Play(EffectCount % 2 == 0 ? "HeartItem" : "HeartItem2");
        ShowHeart();
        return true;
    }

    protected override void OnCreated()
    {
        base.OnCreated();
        scrollAreaClass.Tapped = Touched;
    }

    private void Fill(Cell cell, int item)
    {
        bool isLoved = CharData != null &&
            Table.GetCharHeartItem(KZ_CharacterTable.Instance.GetCharDefine(CharData.ID).syncGroup).Contains(item);
        cell.Get<KZ_CharHeartItemButtonClass>()!.SetInfo(item, Table.heartItem[item], isLoved, CountOf(item));
        cell.Get<HoldRepeats>()!.Ended = () => StartTask(ClientAddCharHeart());
    }

    /// <summary>How many are left, without those that the server hasn't been told of.</summary>
    private int CountOf(int item) => Data.GetExGachaTicketData(item).count - (item == useItem ? useCount : 0);

    /// <summary>Called for a tap, and repeatedly during a longer press. Only the first call explains why nothing happens.</summary>
    private void Touched(int index)
    {
        int item = listed[index];
        bool isHeld = scrollAreaClass.Cells.Any(cell => cell.Index == index && cell.Get<HoldRepeats>()!.IsHeld);
        if (GiveItem(item, CountOf(item), errorMsg: !isHeld || useCount == 0))
        {
            (useItem, useCount) = (item, useCount + 1);
            scrollAreaClass.Refresh();
            if (!isHeld)
            {
                StartTask(ClientAddCharHeart());
            }
        }
        else if (!isHeld && KZ_TutorialClass.IsHeart())
        {
            // The lesson can't be done with this character, so it ends here.
            KZ_TutorialClass.HeartEnd(() => KZ_MessageDialogClass.Show(ST.sys(InPerson), null, ShowDrama));
        }
    }

    /// <summary>Tells the server. If it refuses, the presents come back.</summary>
    private IEnumerator ClientAddCharHeart()
    {
        if (useCount == 0 || CharData is not { } self)
        {
            yield break;
        }
        (int item, int count) = (useItem, useCount);
        var ask = new Ask<JX_ClientAddCharHeart>(request => request.Execute(self.UID, item, count))
        {
            Refused = static request => KZ_MessageClass.Show(request.promptMsg),
        };
        yield return ask.Run();
        if (ask.Reply != null)
        {
            KZ_TutorialClass.HeartEnd(static () => KZ_TutorialClass.Heart(3));
        }
        (useItem, useCount) = (0, 0);
        int heart = newHeart = Data.HeartOf(self.ID);
        ShowHeart();
        scrollAreaClass.Refresh();
        int group = KZ_CharacterTable.Instance.GetCharDefine(self.ID).syncGroup;
        KZ_CharacterListMainClass.instance?.Refresh(group);
        KZ_CharacterListOmakeClass.instance?.Refresh(group);
        if (Table.GetHeartLevel(oldHeart) < Table.GetHeartLevel(heart))
        {
            sound.Play("LevelUp");
            KZ_MessageClass.Show(ST.s(texts.GetStartID() + Closer).Replace("{0}", ST.s(ST.CHAR_NAME + self.ID)));
        }
    }

    private void ShowHeart()
    {
        KZ_CharacterExpTable.ExpInfo heart = Table.GetExpInfo(newHeart);
        bool isTop = heart.StartOfNextLevel == 0;
        HeartPoint.Words = isTop ? "MAX" : $"{heart.EarnedThisLevel}/{heart.RequiredToLevelUp}";
        bar.Value = isTop ? 1 : heart.LevelProgress;
        KZ_CharStatusClass.instance?.ValiHeart(newHeart);
        KZ_CharacterDefine? design = CharData is { } self ? KZ_CharacterTable.Instance.GetCharDefine(self.ID) : null;
        (DramaButton.Active, unread.Active) = (design != null && Episode.Has(design), design != null && Episode.IsNew(design));
    }
}
