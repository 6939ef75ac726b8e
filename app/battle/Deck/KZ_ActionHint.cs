namespace Lanterns.App;

/// <summary>
/// Lies over the card that the player touches and says what a swipe does: up for the skill, down to guard. A ring fills while the
/// finger rests, until the card is lifted.
/// </summary>
public sealed class KZ_ActionHint : BattlePart
{
    private const float GrowSpeed = 10, ShrinkSpeed = 5;

    /// <summary>
    /// The distances of the words from the card's upper and lower edge, and the least one from the window's edge.
    /// </summary>
    private const float Above = 33, Below = 15, Margin = 52;

    private const float Chosen = 1.12f;

    [Child("CenterPic")] private readonly Node CenterPic = null!;
    [Child("SkillPic")] private readonly Node SkillPic = null!;
    [Child("ChargePic")] private readonly Node ChargePic = null!;
    [Child("Loading")] private readonly HoldRing Loading = null!;
    [Child("Thumb")] private readonly Node thumb = null!;

    private float centerScale;
    private CardTouch? finger;
    private bool isShow, haveSkill;

    /// <param name="high">the card's height</param>
    /// <param name="finger">the touch to follow</param>
    public void Show(Vector2 pos, float high, bool haveSkill, CardTouch finger)
    {
        (isShow, this.haveSkill, this.finger, centerScale) = (true, haveSkill, finger, 0);
        SetLoading(0);
        Node.Position = new(pos, Node.Z);
        float lowest = Margin - (Game.Screen.UnitsHigh / 2) - pos.Y - Battle.Deck.Node.Y;
        (SkillPic.Y, ChargePic.Y) = ((high / 2) + Above, Math.Max(-(high / 2) - Below, lowest));
        Node.Active = true;
        OnFrame();
    }

    public void Hide() => isShow = false;

    public void SetLoading(float ratio) => Loading.Share = ratio;

    protected override void OnFrame()
    {
        centerScale = Math.Clamp(centerScale + (Delta * (isShow ? GrowSpeed : -ShrinkSpeed)), 0, 1);
        CenterPic.Scale = new(centerScale, centerScale, 1);
        bool isOpen = isShow && centerScale >= 1;
        SkillPic.Active = isOpen && haveSkill;
        ChargePic.Active = thumb.Active = Loading.Node.Active = isOpen;
        float way = finger?.Way.Y ?? 0;
        thumb.Y = Math.Clamp(way, ChargePic.Y, haveSkill ? SkillPic.Y : 0);
        Mark(SkillPic, way > KZ_BattleButtonClass.SKILL_INPUT_Y);
        Mark(ChargePic, way < -KZ_BattleButtonClass.SKILL_INPUT_Y);
        Node.Active = isShow || centerScale > 0;
    }

    /// <summary>Enlarges the word for what letting go would do.</summary>
    private static void Mark(Node word, bool isMeant) => word.Scale = new(isMeant ? Chosen : 1, isMeant ? Chosen : 1, 1);
}
