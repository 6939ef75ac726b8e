namespace Lanterns.App;

/// <summary>
/// Counts down while a visitor at a festival chooses a party. When the time is up, the party is filled at random, and the quests
/// open.
/// </summary>
public sealed class KZ_PartyTimeClass : Window<KZ_PartyTimeClass>, IWindow
{
    private const int Seconds = 120, TimeLeft = 1303332, TimeOut = 1303333;

    [Child("Time")] private readonly Text txtTime = null!;

    public static string Layout => "PartyTimeLayer";

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public float TimeCount { get; set; } = Seconds;

    public bool IsStart { get; private set; }

    public void StartCountDown()
    {
        Node.Active = true;
        StartTask(Begin());
    }

    /// <summary>Removes itself when this isn't a festival.</summary>
    protected override void OnStart()
    {
        if (KZ_ProjectSetting.Instance.liveEventUID == 0 && !Game.Texts.ShowsSamples)
        {
            Node.Destroy();
        }
    }

    protected override void OnFrame()
    {
        txtTime.Words = string.Format(ST.s(TimeLeft), (int)TimeCount / 60, (int)TimeCount % 60);
        if (IsStart && (TimeCount -= Delta) < 0)
        {
            (TimeCount, IsStart, Node.Active) = (0, false, false);
            FillParty(Data.partyData[0]);
            KZ_PartyChangeClass.SendSetParty();
            if (KZ_MainInfoClass.instance != null || KZ_PartyEditClass.instance != null)
            {
                KZ_MessageClass.Show(ST.s(TimeOut));
                KZ_MainButtonBarClass.To(HomeTarget.Quest);
            }
        }
    }

    private void FillParty(KZ_PartyData party)
    {
        List<KZ_CharData> free = [.. Data.validCharList.Distinct().Select(static id => Data.charData.Find(one => one.ID == id)).OfType<KZ_CharData>()
            .Where(one => !party.charUID.Contains(one.UID))];
        for (int cell = 0; cell < party.charUID.Length; cell++)
        {
            if (free.Count > 0 && cell != party.friendSlot && party.charUID[cell] == 0 && party.charUID.Count(static uid => uid > 0) < KZ_Define.MAX_PARTY_MEMBER)
            {
                KZ_CharData drawn = free[Game.Random.Whole(0, free.Count)];
                free.Remove(drawn);
                party.charUID[cell] = drawn.UID;
            }
        }
        if (party.charUID[party.charLeader] == 0)
        {
            party.charLeader = Math.Max(0, Array.FindIndex(party.charUID, static uid => uid > 0));
        }
    }

    private IEnumerator Begin()
    {
        yield return 1f;
        IsStart = true;
    }
}
