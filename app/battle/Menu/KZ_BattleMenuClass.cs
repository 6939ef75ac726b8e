/*
 * Pauses a fight behind a menu that KZ_BattleMainClass creates, fills with the quest's name and
 * stage, and then shows. Show copies the loot found so far into the slots of two pages and slides
 * the parts in. The sound and fight options are windows of their own that take the menu's place,
 * and BackButton tells by KZ_AudioOptionLayer.instance which of the two levels it leaves. Closing
 * either level runs as a task that waits for the movement before it destroys anything, with WaitUI
 * blocking the buttons meanwhile.
 */
using System.Globalization;

namespace Lanterns.App;

/// <summary>
/// The menu of a fight, which pauses meanwhile. It shows what was found, and leads to help, options and the way home.
/// </summary>
public sealed class KZ_BattleMenuClass : Window<KZ_BattleMenuClass>, IWindow
{
    /// <summary>
    /// The indexes of the two pages, and the places on each. Both layouts need Slot0 to Slot9, as
    /// the setters don't expect a missing one.
    /// </summary>
    private const int Things = 0, Lanterns = 1, Slots = 10;

    /// <summary>
    /// Ordered by rarity, starting at 1.
    /// </summary>
    private static readonly IReadOnlyList<string> ClayDolls = ["lantern-1", "lantern-2", "lantern-3", "lantern-4", "lantern-5"];
    private static readonly Vector3 OverMenu = new(0, 0, -410);

    [Child("BackBarTitle")] private readonly UIFadeInOut BackBarFade = null!;
    [Child("BackBarTitle/Title")] private readonly Node Title = null!;
    [Child("BackBarTitle/TitleDummy")] private readonly Node titlePlace = null!;
    [Child("Stage")] private readonly Node stage = null!;
    [Child("Stage/Icon")] private readonly QuestIcon icon = null!;
    [Child("Stage/Name")] private readonly Text name = null!;
    [Child("Stage/Count")] private readonly Text count = null!;
    [Child("Loot")] private readonly UIFadeInOut ItemFade = null!;
    [Child("Loot/Tabs")] private readonly Tabs tabs = null!;
    [Child("Loot/Pages")] private readonly ScrollAreaPage pages = null!;
    [Child("Loot/Pages/Item")] private readonly Node ItemLayer = null!;
    [Child("Loot/Pages/ClayDoll")] private readonly Node ClayDollLayer = null!;
    [Child("Button")] private readonly UIFadeInOut ButtonFade = null!;

    /// <summary>The menu or its options are closing, so buttons don't respond.</summary>
    private bool WaitUI;

    public static string Layout => "BattleMenuLayer";

    private static float Outside => ScreenCmd.Outside(1100);

    /// <summary>
    /// Has to be set before Show, which reads the loot from it.
    /// </summary>
    public KZ_BattleMainClass BattleMain { get; set; } = null!;

    protected override bool KeepsBackKey => true;

    /// <summary>
    /// Adds up entries of the same item, so 1 and 2 of one kind fill a single slot with 3. Kinds
    /// beyond the tenth aren't shown.
    /// </summary>
    public void Show()
    {
        (int itemID, int Count)[] found = [.. BattleMain.itemDropList
            .GroupBy(static item => item.itemID, static item => item.count, static (id, counts) => (id, counts.Sum()))];
        // Goes through all slots, even without loot for them: past the end of a list the default
        // is 0, which hides the slot's picture.
        for (int i = 0; i < Slots; i++)
        {
            (int item, int howMany) = found.ElementAtOrDefault(i);
            SetItem(i, item, howMany);
            SetClayDoll(i, BattleMain.typeEggGet.ElementAtOrDefault(i));
        }
        pages.SetObject(Things, ItemLayer);
        pages.SetObject(Lanterns, ClayDollLayer);
        // Things come first only if there are some and no lanterns; with both or neither, the
        // lanterns' page opens.
        pages.ForceSetTarget(found.Length > 0 && BattleMain.typeEggGet.Count == 0 ? Things : Lanterns);
        tabs.Choose(pages.curPage);
        // Tabs and pages drive each other: a chosen tab moves the pages, and scrolling marks the
        // matching tab.
        tabs.Changed = pages.ForceSetTarget;
        pages.ScrollCallBack = () => tabs.Choose(pages.curPage);
        Node.Active = true;
        Enter();
    }

    public void SetName(int questID)
    {
        name.Id = ST.QUEST_NAME + questID;
        icon.Show(KZ_QuestInfoTable.Instance.questMap.GetValueOrDefault(questID)?.icon ?? 0);
    }

    public void SetStage(int stage, int max) => count.Words = $"{stage} / {max}";

    /// <param name="ClayDoll">the rarity of the character in the lantern; 0 for an empty place</param>
    public void SetClayDoll(int index, int ClayDoll)
    {
        Sprite lantern = ClayDollLayer.Find<Sprite>($"Slot{index}/Thing")!;
        lantern.Node.Active = ClayDoll > 0;
        // Clamped to stay inside the list: 0 gives the first picture, which is hidden anyway, and
        // 7 would give the fifth.
        lantern.Picture = Game.Layouts.PictureOf(ClayDolls[Math.Clamp(ClayDoll, 1, ClayDolls.Count) - 1]);
    }

    /// <param name="item">0 for none</param>
    public void SetItem(int index, int item, int count)
    {
        Node thing = ItemLayer.Find($"Slot{index}/Thing")!;
        thing.Active = item > 0;
        thing.Find<JX_SlotIconClass>("Icon")!.SetItemIcon(KZ_ItemDataDefine.Instance.Find(item)?.icon ?? 0);
        // A single item shows no number.
        thing.Find<Text>("Count")!.Words = count > 1 ? count.ToString(CultureInfo.InvariantCulture) : "";
    }

    public void BackToGameButton()
    {
        if (!WaitUI)
        {
            WaitUI = true;
            // Undoes the stop set by MenuButton at once, without waiting for the menu to slide
            // out.
            BattleMain.isTimeStop = false;
            StartTask(WaitHide());
        }
    }

    public void BackHomeButton()
    {
        if (!WaitUI)
        {
            BattleMain.Outcome.BackHome();
        }
    }

    public void HelpButton()
    {
        if (!WaitUI)
        {
            KZ_BattlePopup.ShowHelp();
        }
    }

    /// <summary>Opens the sound options and those for fights.</summary>
    public void SystemButton()
    {
        // WaitUI is checked first, so that no options window is created while something is
        // closing.
        if (!WaitUI && KZ_AudioOptionLayer.CreateUI() is { } sound)
        {
            stage.Active = Title.Active = false;
            ItemFade.MoveEffect(-Outside, delay: false);
            ButtonFade.MoveEffect(-Outside, delay: false);
            sound.Show(OverMenu);
            KZ_BattleOptionClass.CreateUI()?.Show(OverMenu);
            // The bar stays on the screen, so the title of the sound options goes into it in place
            // of the menu's own, hidden above.
            sound.Title2Layer.SetParent(titlePlace);
            (sound.Title2Layer.Active, sound.Title2Layer.Position) = (true, Vector3.Zero);
        }
    }

    /// <summary>Leads from the options to the menu, and from the menu back to the fight.</summary>
    public void BackButton()
    {
        // While the options are closing they still exist, so another press ends at the WaitUI
        // check below instead of closing the menu too.
        if (KZ_AudioOptionLayer.instance == null)
        {
            BackToGameButton();
        }
        else if (!WaitUI)
        {
            WaitUI = true;
            StartTask(WaitSystemHide());
        }
    }

    /// <summary>
    /// Serves both the first opening and the return from the options, so it also brings back the
    /// stage and title that SystemButton hid.
    /// </summary>
    private void Enter()
    {
        stage.Active = Title.Active = true;
        BackBarFade.MoveEffect(-Outside, 0, delay: true);
        ItemFade.MoveEffect(-Outside, 0, delay: true);
        ButtonFade.MoveEffect(Outside, 0, delay: true);
    }

    private IEnumerator WaitHide()
    {
        BackBarFade.MoveEffect(-Outside, delay: false);
        ItemFade.MoveEffect(-Outside, delay: false);
        ButtonFade.MoveEffect(Outside, delay: false);
        // The three parts start together, and only the buttons' movement is waited for.
        yield return new Func<bool>(ButtonFade.IsMoveEnd);
        DestroyUI();
    }

    private IEnumerator WaitSystemHide()
    {
        // BackButton starts this only if the sound options exist; the fight options may be
        // missing.
        KZ_AudioOptionLayer.instance!.Hide();
        KZ_BattleOptionClass.instance?.Hide();
        // Sound options that are already gone count as hidden, otherwise this would wait forever.
        yield return new Func<bool>(static () => KZ_AudioOptionLayer.instance?.IsHide() != false);
        KZ_AudioOptionLayer.DestroyUI();
        KZ_BattleOptionClass.DestroyUI();
        // Only after both windows are destroyed may the buttons respond again.
        WaitUI = false;
        Enter();
    }
}
