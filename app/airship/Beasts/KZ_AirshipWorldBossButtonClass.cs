using System.Globalization;

namespace Lanterns.App;

/// <summary>A great beast in the list.</summary>
public sealed class KZ_AirshipWorldBossButtonClass : Component
{
    /// <summary>Texts of the layout.</summary>
    private const int IsSeenOff = 95, IsOver = 97, Question = 98, Missed = 99;

    private const int TooTired = 2, TooFewTickets = 912;

    private const int Minute = 60, Hour = 60 * Minute, Day = 24 * Hour;

    private static readonly Color Grey = Color.Parse("9A94B4"), Ink = Color.Parse("5E3F38"), PaleInk = Color.Parse("6A5A60");

    [Child] private readonly UITextMeshClass texts = null!;
    [Child("Paper")] private readonly Sprite paper = null!;
    [Child("Frame")] private readonly Sprite frame = null!;
    [Child("BossIcon")] private readonly JX_SlotIconClass BossIcon = null!;
    [Child("State")] private readonly Node State = null!;
    [Child("State1")] private readonly Node State1 = null!;
    [Child("Clock")] private readonly Node clock = null!;
    [Child("TimeText")] private readonly Text TimeText = null!;
    [Child("LevelText")] private readonly Text LevelText = null!;
    [Child("BossName")] private readonly Text BossName = null!;
    [Child("BossHP")] private readonly Text BossHP = null!;
    [Child("BossHPBar")] private readonly Gauge BossHPBar = null!;
    [Child("AttackButton")] private readonly Node attackButton = null!;
    [Child("AttackButton/ButtonGraphic/StaminaIcon")] private readonly Node StaminaIcon = null!;
    [Child("AttackButton/ButtonGraphic/TicketIcon")] private readonly JX_SlotIconClass TicketIcon = null!;
    [Child("AttackButton/ButtonGraphic/Coins")] private readonly Text Coins = null!;
    [Child("RewardButton")] private readonly Node RewardButton = null!;
    [Child("InfoButton")] private readonly Node InfoButton = null!;

    private KZ_AirShipWorldBossData BossData = new();

    private KZ_AirShipWorldBossDefine? Define => KZ_AirShipWorldBossTable.Instance.Find(BossData.bossID);

    /// <param name="bossData">an entry of the player's list; changes are written back to it</param>
    public void SetInfo(KZ_AirShipWorldBossData bossData)
    {
        BossData = bossData;
        StopTask(nameof(valiTime));
        KZ_AirShipWorldBossDefine? def = Define;
        BossName.Words = def?.name ?? $"{bossData.eventID}";
        LevelText.Words = def is { level: > 0 } ? $"Lv.{def.level}" : "Lv.-";
        BossHP.Words = def == null ? "-/-" : string.Create(CultureInfo.InvariantCulture, $"{bossData.hp:#,0}/{def.hp:#,0}");
        BossHPBar.Value = def is { hp: > 0 } ? (float)((double)bossData.hp / def.hp) : 0;
        BossIcon.SetQuestIcon(def?.questIcon ?? 0);
        bool costsTickets = def is { stamina: <= 0, ticketID: > 0, ticketCount: > 0 };
        Coins.Words = def == null ? "-" : def.stamina > 0 ? $"{def.stamina}" : costsTickets ? $"{def.ticketCount}" : "";
        StaminaIcon.Active = def is { stamina: > 0 };
        TicketIcon.SetTicketIcon(costsTickets ? def!.ticketID : 0);
        RewardButton.Active = InfoButton.Active = def != null;
        State1.Active = false;
        ShowState();
        TimeText.Words = "";
        if (def != null)
        {
            StartTask(valiTime());
        }
    }

    public void AttackBossButtonClick()
    {
        KZ_AirShipWorldBossDefine? def = Define;
        if (BossData.lifeTime == 0)
        {
            Say(IsOver);
        }
        else if (BossData.hp <= 0)
        {
            Say(IsSeenOff);
        }
        else if (def == null)
        {
            KZ_MessageClass.Show("Data error!");
        }
        else if (def.stamina > 0 && KZ_GlobalData.Instance.playerData.stamina < def.stamina)
        {
            KZ_MessageClass.ShowSys(TooTired);
        }
        else if (def is { ticketID: > 0, ticketCount: > 0 }
            && KZ_GlobalData.Instance.GetExGachaTicketData(def.ticketID).count < def.ticketCount)
        {
            KZ_MessageClass.ShowSys(TooFewTickets);
        }
        else
        {
            TradeDialog.Ask(string.Format(ST.s(texts.GetStartID() + Question), def.name), "Beasts/Attack", AttackBoss)?.Faces(def.questIcon);
        }
    }

    public void AttackBoss() => StartTask(SendClientAirshipAttackWorldBoss());

    public void LogButtonClick() => StartTask(SendClientAirshipWorldBossLog());

    public void RewardButtonClick() => KZ_AirshipWorldBossRewardClass.CreateUI()?.Show(BossData.bossID);

    private void Say(int text) => KZ_MessageClass.Show(ST.s(texts.GetStartID() + text));

    /// <summary>A beast that is gone is greyed out, without a time or a button.</summary>
    private void ShowState()
    {
        State.Active = BossData.hp < 1 && Define != null;
        bool isGone = State.Active || State1.Active;
        attackButton.Active = clock.Active = TimeText.Node.Active = !isGone;
        paper.Picture = Game.Layouts.PictureOf(isGone ? "row-grey" : "row");
        frame.Picture = Game.Layouts.PictureOf(isGone ? "rim-plain" : "frame-gold");
        BossIcon.SetColor(isGone ? Grey : Color.White);
        BossName.Color = isGone ? PaleInk : Ink;
    }

    private IEnumerator valiTime()
    {
        while (BossData.lifeTime is >= 1 and int left)
        {
            TimeText.Words = left >= Day ? $"{left / Day} Day" : $"{left / Hour:D2}:{left / Minute % 60:D2}:{left % 60:D2}";
            yield return 1f;
        }
        TimeText.Words = "--:--:-";
        State1.Active = BossData.hp > 0;
        ShowState();
    }

    private IEnumerator SendClientAirshipAttackWorldBoss()
    {
        Ask<KZ_ClientAirshipAttackWorldBoss> ask = ShipAsk.For<KZ_ClientAirshipAttackWorldBoss>(
            "ClientGetAirshipWorldBoss Fail", request => request.Execute(BossData.eventID));
        yield return ask.Run();
        if (ask.Reply is { Damage: >= 1 } reply)
        {
            (int boss, long hp) = (BossData.bossID, BossData.hp);
            KZ_MainButtonBarClass.To<KZ_AirshipWorldBossAttackClass>(
                HomeTarget.AirshipWorldBossAttack, scene => scene.Show(boss, hp, reply.Damage, win: 0));
            KZ_AirshipWorldBossClass.DestroyUI();
        }
        else if (ask.Reply != null)
        {
            // Somebody else has already defeated it.
            Say(Missed);
            SetInfo(BossData);
        }
    }

    private IEnumerator SendClientAirshipWorldBossLog()
    {
        Ask<KZ_ClientGetAirshipWorldBossLog> ask = ShipAsk.For<KZ_ClientGetAirshipWorldBossLog>(
            "ClientGetAirshipWorldBoss Fail", request => request.Execute(BossData.eventID, friend: 1));
        yield return ask.Run();
        if (ask.Reply != null)
        {
            KZ_AirshipWorldBossLogClass.CreateUI()?.Show(BossData.eventID);
        }
    }
}
