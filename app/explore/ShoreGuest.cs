namespace Lanterns.App;

/// <summary>One of the places on an island's card: who is there, what they are good at, and what they bring.</summary>
public sealed class ShoreGuest : Component
{
    [Child("TextSkill")] private readonly Text skill = null!;
    [Child("TextPower")] private readonly Text power = null!;
    [Child("SlotButton/ButtonGraphic/Stamp")] private readonly ShoreStamp stamp = null!;
    [Child("SlotButton/ButtonGraphic/Postmark")] private readonly Node postmark = null!;

    private Vector3 place, size, markSize;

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
            StartTask(Peel());
            return;
        }
        stamp.Show(friend?.ID ?? 0);
        if (before >= 0 && before != UID)
        {
            StartTask(Stick());
        }
    }

    /// <summary>Another card is opened: whoever is there was there before.</summary>
    public void Forget() => UID = -1;

    protected override void OnCreated() => (place, size, markSize) = (stamp.Node.Position, stamp.Node.Scale, postmark.Scale);

    /// <summary>Held.</summary>
    private void Tell()
    {
        if (UID > 0)
        {
            KZ_CharStatusClass.Show(UID, null);
        }
    }

    /// <summary>It comes off to the upper right.</summary>
    private IEnumerator Peel()
    {
        Chime.Play("Tab");
        Game.Tweens.Scale(stamp.Node, size * 0.2f, 0.25f);
        yield return Game.Tweens.Move(stamp.Node, place + new Vector3(150, 220, 0), 0.25f);
        (stamp.Node.Position, stamp.Node.Scale) = (place, size);
        stamp.Show(0);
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
