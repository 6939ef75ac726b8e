namespace Lanterns.App;

/// <content>Asks the player to confirm a voyage.</content>
public sealed partial class KZ_AirshipBattleTeamClass
{
    /// <summary>Texts of the layout.</summary>
    private const int DevicesToUpgrade = 94, EmptyDevices = 96, NobodyAboard = 97, IsOver = 98, Question = 99;

    private const int TooTired = 2;

    /// <summary>How much taller the paper gets, and how far its content moves up.</summary>
    private const float MoreRoom = 406, Rise = 203;

    /// <summary>In lower windows it is scaled down.</summary>
    private const float High = 1720;

    private static readonly Color Warning = Color.Parse("D2402E"), Hint = Color.Parse("A8641A");

    [Child] private readonly UITextMeshClass texts = null!;
    [Child("All")] private readonly Node all = null!;
    [Child("All/Panel")] private readonly Sprite panel = null!;
    [Child("All/Sheet/CloseButton")] private readonly Node CloseButton = null!;
    [Child("All/Quest")] private readonly Node quest = null!;
    [Child("All/Quest/Des")] private readonly Text Des = null!;
    [Child("All/Quest/Cost0")] private readonly Node staminaLine = null!;
    [Child("All/Quest/Cost0/Words")] private readonly Text staminaWords = null!;
    [Child("All/Quest/Cost1")] private readonly Node ticketLine = null!;
    [Child("All/Quest/Cost1/Icon")] private readonly JX_SlotIconClass ticketIcon = null!;
    [Child("All/Quest/Cost1/Words")] private readonly Text ticketWords = null!;

    [Child("All/Quest/Advice")] private readonly Text advice = null!;

    private KZ_AirShipQuestDefine QuestDefine = null!;

    /// <summary>The price of a voyage, besides stamina: miles, or a ticket.</summary>
    private (int ID, int Count) Ticket => QuestDefine.flightMiles > 0
        ? (KZ_AirShipDefine.Instance.flightMiles, QuestDefine.flightMiles)
        : (QuestDefine.ticketID, QuestDefine.ticketCount);

    private bool CanPay => Currency.Tickets(Ticket.ID).Have() >= Ticket.Count;

    public void Show() => Show(KZ_AirshipQuestTable.Instance.Find(Data.SelectQuest));

    public void Show(KZ_AirShipQuestDefine? def)
    {
        if (def == null)
        {
            KZ_MessageClass.Show(ST.s(texts.GetStartID() + IsOver));
            DestroyUI();
            return;
        }
        (QuestDefine, Data.SelectQuest) = (def, def.id);
        ShowInfo();
        Array.ForEach(lamps, static lamp => lamp.Find("Level")!.Active = false);
        (quest.Active, CloseButton.Active) = (true, false);
        panel.Size += new Vector2(0, MoreRoom);
        strength.Node.Y += Rise;

        Des.Words = string.Format(ST.s(texts.GetStartID() + Question), ST.s(KZ_AirshipQuestListClass.QuestNames + def.nameID));
        staminaLine.Active = def.stamina > 0;
        staminaWords.Words = $"{Game.Texts.Labels["Airship/Stamina"]!.In(Game.Texts.Language)} {def.stamina}";
        (int id, int count) = Ticket;
        ticketLine.Active = count > 0;
        ticketLine.Y = def.stamina > 0 ? ticketLine.Y : staminaLine.Y;
        ticketIcon.SetTicketIcon(id);
        ticketWords.Words = $"{ST.s(ST.EXTICKET + id)} {(CanPay ? "" : $"{Currency.Tickets(id).Have()}/")}{count}";
        ticketWords.Color = CanPay ? ticketWords.Color : Warning;
        (int dark, int better) = (AirshipStrength.EmptyDevices, AirshipStrength.DevicesToUpgrade);
        advice.Node.Active = dark + better > 0 && !(staminaLine.Active && ticketLine.Active);
        advice.Color = dark > 0 ? Warning : Hint;
        advice.Words = string.Format(ST.s(texts.GetStartID() + (dark > 0 ? EmptyDevices : DevicesToUpgrade)), dark > 0 ? dark : better);
    }

    public void OKButtonClick()
    {
        (int id, int count) = Ticket;
        if (AirshipStrength.EmptyDevices == AirshipStrength.DeviceCount)
        {
            KZ_MessageClass.Show(ST.s(texts.GetStartID() + NobodyAboard));
        }
        else if (Data.playerData.stamina < QuestDefine.stamina)
        {
            KZ_MessageClass.ShowSys(TooTired);
        }
        else if (count < 1 || Currency.Tickets(id).Suffices(count))
        {
            StartTask(SendClientEnterAirshipQuest());
        }
    }

    protected override void OnFrame()
    {
        float size = quest.Active ? Math.Min(1, Game.Screen.UnitsHigh / High) : 1;
        all.Scale = new(size, size, 1);
    }

    private IEnumerator SendClientEnterAirshipQuest()
    {
        long last = Data.airshipData.CastOff;
        Ask<KZ_ClientEnterAirshipQuest> ask = ShipAsk.For<KZ_ClientEnterAirshipQuest>(
            "ClientEnterAirshipQuest Fail", static request => request.Execute(Data.SelectQuest),
            unless: () => Data.airshipData.CastOff != last);
        yield return ask.Run();
        if (ask.Reply != null)
        {
            KZ_MainButtonBarClass.To(HomeTarget.AirshipMap);
            DestroyUI();
        }
        else if (Data.airshipData.CastOff != last)
        {
            // The player had given up another voyage, but it has been paid for.
            KZ_AirshipQuestListClass.Open();
            DestroyUI();
        }
    }
}
