namespace Lanterns.App;

/// <summary>One of the places on an island's card: who is there, what they are good at, and what they bring.</summary>
public sealed class ShoreGuest : Component
{
    [Child("TextSkill")] private readonly Text skill = null!;
    [Child("TextPower")] private readonly Text power = null!;
    [Child("SlotButton/ButtonGraphic/Stamp")] private readonly ShoreStamp stamp = null!;
    [Child("SlotButton/ButtonGraphic/Postmark")] private readonly Node postmark = null!;

    /// <summary>Where a stamp goes that comes off.</summary>
    private static readonly Vector2 Off = new(150, 220);

    private Vector3 size, markSize;

    /// <summary>0: nobody.</summary>
    public int UID { get; private set; }

    public void Show(JX_ExploreChar? guest, JX_ExploreSkillType place, int money, JX_ExploreData? map)
    {
        KZ_CharData? friend = KZ_GlobalData.Instance.FindCharByUID(guest?.UID ?? 0);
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

    /// <summary>Another card is opened: whoever is there was there before.</summary>
    public void Forget() => UID = -1;

    protected override void OnCreated() => (size, markSize) = (stamp.Node.Scale, postmark.Scale);

    /// <summary>Whoever looked for somebody else meanwhile finds the stamp where it belongs.</summary>
    protected override void OnEnabled()
    {
        stamp.Node.Scale = size;
        (postmark.Active, postmark.Scale) = (UID > 0, markSize);
    }

    /// <summary>Held.</summary>
    private void Tell()
    {
        if (UID > 0)
        {
            KZ_CharStatusClass.Show(UID, null);
        }
    }

    /// <summary>The stamp comes down, and then the postmark.</summary>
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
