namespace Lanterns.App;

/// <summary>
/// The strip between field and cards: counters for loot, and the buttons for items, information and automatic fighting.
/// </summary>
public sealed class Rail : BattlePart
{
    [Child("Soul")] private readonly Counter soul = null!;
    [Child("Exp")] private readonly Counter exp = null!;
    [Child("Auto/ButtonGraphic")] private readonly Sprite auto = null!;
    [Child("AutoGlow")] private readonly Node autoGlow = null!;
    [Child("Info/ButtonGraphic")] private readonly Sprite info = null!;
    [Child("Info/ButtonGraphic/Icon")] private readonly Sprite infoIcon = null!;
    [Child("ItemPanelButton/ButtonGraphic")] private readonly Sprite items = null!;
    [Child("ItemPanelButton/ButtonGraphic/Icon")] private readonly Sprite itemsIcon = null!;
    [Child("ItemPanelButton/ButtonGraphic/Text")] private readonly Text itemsText = null!;
    [Child("TouchOn")] private readonly Node touchOn = null!;

    private (bool Auto, bool Items, bool Info, bool Awake)? shown;

    public Counter Soul => soul;

    public Counter Exp => exp;

    /// <summary>
    /// The buttons for items and information are bright in the player's turn, like the cards. In the very first fight they stay
    /// dark.
    /// </summary>
    private bool IsAwake => !Battle.isAuto && Battle.Deck.IsAwake && KZ_GlobalData.Instance.tutorialState != 1;

    /// <summary>
    /// After a victory, replaces the item button by the words that invite the player to go on. Elsewhere they would hide the
    /// party.
    /// </summary>
    /// <param name="seconds">from when on a touch is accepted</param>
    public void Invite(float seconds)
    {
        StartTask(Wait());

        IEnumerator Wait()
        {
            yield return seconds;
            (items.Node.Active, touchOn.Active) = (false, true);
        }
    }

    protected override void OnLateFrame()
    {
        if (Battle == null)
        {
            return;
        }
        (bool Auto, bool Items, bool Info, bool Awake) now =
            (Battle.isAuto, Battle.Items.isItemPanelOpened, Battle.Info.isInfoMode, IsAwake);
        if (shown == now)
        {
            return;
        }
        shown = now;
        auto.Picture = Game.Layouts.PictureOf(now.Auto ? "round-gold" : "round-teal");
        autoGlow.Active = now.Auto;
        info.Picture = Game.Layouts.PictureOf(!now.Awake ? "round-disabled" : now.Info ? "round-gold" : "round-indigo");
        bool hasItems = now.Awake && !KZ_QuestPrediction.Instance.noItem;
        items.Picture = Game.Layouts.PictureOf(!hasItems ? "button-disabled" : now.Items ? "button-gold" : "button-brown");
        infoIcon.Color = Color.White.Fade(now.Awake ? 1 : 0.5f);
        itemsIcon.Color = Color.White.Fade(hasItems ? 1 : 0.5f);
        itemsText.Outline = hasItems ? 4 : 0;
    }

    private void EnableAuto() => Battle.EnableAuto();

    private void OnClickItemPanel() => Battle.Items.OnClickItemPanel();

    private void OnClickInfoModeButton() => Battle.Info.OnClickInfoModeButton();
}
