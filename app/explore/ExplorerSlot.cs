namespace Lanterns.App;

/// <summary>A place on an island's card: who is there, and what they achieve.</summary>
public sealed class ExplorerSlot : Component
{
    [Child("TextSkill")] private readonly Text skill = null!;
    [Child("TextPower")] private readonly Text power = null!;
    [Child("SlotButton/ButtonGraphic/Stamp")] private readonly ShoreStamp stamp = null!;
    [Child("SlotButton/ButtonGraphic/Postmark")] private readonly Node postmark = null!;

    /// <summary>Where a stamp moves when it is removed.</summary>
    private static readonly Vector2 Off = new(150, 220);

    private Vector3 size, markSize;

    /// <summary>0 for nobody.</summary>
    public int UID { get; private set; }

    public void Show(JX_ExploreChar? explorer, JX_ExploreSkillType place, int money, JX_ExploreData? map)
    {
        KZ_CharData? friend = KZ_GlobalData.Instance.FindCharByUID(explorer?.UID ?? 0);
        int before = UID;
        UID = friend?.UID ?? 0;
        postmark.Active = friend != null;
        skill.Words = ShoreWords.Knack(friend, place);
        power.Words = ShoreWords.Power(friend, place, money, map);
        if (before > 0 && friend == null)
        {
            Chime.Play("Tab");
            Game.Stage.SlideOut(stamp.Node, Off);
        }
        stamp.Show(friend?.ID ?? 0);
        if (before >= 0 && before != UID && friend != null)
        {
            StartTask(Stick());
        }
    }

    /// <summary>Called before another island is shown, so that its stamps don't appear as new ones.</summary>
    public void Forget() => UID = -1;

    protected override void OnCreated() => (size, markSize) = (stamp.Node.Scale, postmark.Scale);

    /// <summary>If an animation was interrupted, this restores the stamp.</summary>
    protected override void OnEnabled()
    {
        stamp.Node.Scale = size;
        (postmark.Active, postmark.Scale) = (UID > 0, markSize);
    }

    /// <summary>Called when the player holds the stamp.</summary>
    private void Tell()
    {
        if (UID > 0)
        {
            KZ_CharStatusClass.Show(UID, null);
        }
    }

    /// <summary>First the stamp, then the postmark.</summary>
    private IEnumerator Stick()
    {
        postmark.Active = false;
        stamp.Node.Scale = size * 1.7f;
        yield return Game.Tweens.Scale(stamp.Node, size, 0.18f);
        Chime.Play("Toast");
        yield return 0.2f;
        (postmark.Active, postmark.Scale) = (true, markSize * 1.5f);
        yield return Game.Tweens.Scale(postmark, markSize, 0.1f);
        Chime.Play("StampEffect");
    }
}
