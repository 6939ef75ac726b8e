namespace Lanterns.App;

/// <summary>A draw: asks the server for the characters, and downloads their art.</summary>
public sealed class LanternOrder(int type, int count, bool useTicket)
{
    private readonly int crew = Data.charData.Count;

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    public int Count => count;

    public bool UseTicket => useTicket;

    public KZ_GachaInfo Info => KZ_GachaList.Instance.Find(type);

    /// <summary>The drawn characters. Empty until the server has answered, and if it refuses.</summary>
    public List<KZ_CharData> People { get; set; } = [];

    /// <summary>A message that came with the characters; empty for none.</summary>
    public string Message { get; private set; } = "";

    /// <summary>The draw was free or had a discount, so it can't be repeated.</summary>
    public bool WasCheap { get; private set; }

    /// <summary>An earlier draw was carried out, although the player had given it up. Now this one may cost more.</summary>
    private bool HasOtherCome => Data.charData.Count > crew;

    /// <param name="refused">runs when the player has closed the message of a refusal</param>
    public IEnumerator Run(Node node, Action refused)
    {
        KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, count == 1 ? "gachaexecute" : "gachaexecute9");
        if (LanternPrice.IsForStones(Info) && !useTicket)
        {
            KZ_Statistics.SendEvent(KZ_StatisticsType.SOCIAL, count == 1 ? "cubeuse5" : "cubeuse45");
        }
        WasCheap = LanternPrice.Today(Info, count, useTicket) < LanternPrice.Of(Info, count, useTicket);
        bool isForFriends = Info.useFriendPoint, counts = Info.exTicketID == 0;
        yield return isForFriends ? AskForFriends(refused) : Ask(refused);
        if (People.Count == 0)
        {
            yield break;
        }
        IEnumerable<int> ids = People.Select(static one => one.ID);
        yield return node.GetOrAdd<KZ_GachaDownloadClass>().DownloadPatch(ids, cutIn: true, battle: true);
        if (counts)
        {
            int deed = isForFriends ? KZ_AchievementType.GACHA_FRIEND : KZ_AchievementType.GACHA_RARE;
            yield return new KZ_AchievementState().Report(group => KZ_AchievementsCheck.getUpdateByAdd(group, deed, count));
        }
        Data.AddHimts(KZ_Define.UI_HIMTS_CHAR);
    }

    private static void Refuse(KZ_Client reply, Action refused)
    {
        Chime.Play("Error");
        KZ_MessageDialogClass.Show(reply.promptMsg, null, refused, true);
    }

    private IEnumerator Ask(Action refused)
    {
        var ask = new Ask<KZ_ClientRareGacha>(request => request.Execute(count, useTicket, type))
        {
            Unless = () => HasOtherCome,
            Refused = reply => Refuse(reply, refused),
        };
        yield return ask.Run();
        if (ask.Reply is { } reply)
        {
            (People, Message) = (reply.newCharList, reply.gachaGift?.subject ?? "");
            KZ_GachaInfo info = Info;
            info.selectableGiftGachaCount = reply.selectableGiftGachaCount;
            (info.selectableGiftGet, info.selectableGiftReceived) = (reply.selectableGiftGet, reply.selectableGiftReceived);
        }
    }

    private IEnumerator AskForFriends(Action refused)
    {
        var ask = new Ask<KZ_ClientFriendGacha>(request => request.Execute(count))
        {
            Unless = () => HasOtherCome,
            Refused = reply => Refuse(reply, refused),
        };
        yield return ask.Run();
        People = ask.Reply?.newCharList ?? [];
    }
}
