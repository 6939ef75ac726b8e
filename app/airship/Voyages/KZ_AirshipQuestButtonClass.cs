namespace Lanterns.App;

/// <summary>A row in the list of voyages: a chapter, or a voyage and its price.</summary>
public sealed class KZ_AirshipQuestButtonClass : Component
{
    private static readonly Color OnPaper = Color.Parse("5E3F38"), Quiet = Color.Parse("7A6A6E"), Faint = Color.Parse("FFFFFF88");

    [Child("ButtonGraphic/Group")] private readonly ChapterWindow BG2 = null!;
    [Child("ButtonGraphic/Stage")] private readonly Sprite BG = null!;
    [Child("ButtonGraphic/Stage/QuestIcon")] private readonly TextureQuad QuestIcon = null!;
    [Child("ButtonGraphic/Stage/Lock")] private readonly Node padlock = null!;
    [Child("ButtonGraphic/Stage/IconClear")] private readonly Node IconClear = null!;
    [Child("ButtonGraphic/Stage/QuestName")] private readonly Text QuestName = null!;
    [Child("ButtonGraphic/Stage/First")] private readonly Text first = null!;
    [Child("ButtonGraphic/Stage/Bar1")] private readonly Node Bar1 = null!;
    [Child("ButtonGraphic/Stage/Bar1/War")] private readonly Text War = null!;
    [Child("ButtonGraphic/Stage/Bar2")] private readonly Node Bar2 = null!;
    [Child("ButtonGraphic/Stage/Bar2/Stamina")] private readonly Text Stamina = null!;
    [Child("ButtonGraphic/Stage/Bar3")] private readonly OpeningTime Bar3 = null!;
    [Child("ButtonGraphic/Stage/Bar4")] private readonly Node Bar4 = null!;
    [Child("ButtonGraphic/Stage/Bar4/TicketIcon")] private readonly JX_SlotIconClass TicketIcon = null!;
    [Child("ButtonGraphic/Stage/Bar4/TicketCount")] private readonly Text TicketCount = null!;

    private KZ_AirshipQuestListClass MainObject = null!;
    private KZ_AirShipQuestDefine QuestDefine = null!;
    private bool isGroup;
    private float above, below;

    public int GetQuestID() => QuestDefine.id;

    public void SetInfo(KZ_AirShipQuestDefine def, bool showGroup, KZ_AirshipQuestListClass mainObject)
    {
        (QuestDefine, isGroup, MainObject) = (def, showGroup, mainObject);
        (BG2.Node.Active, BG.Node.Active) = (showGroup, !showGroup);
        if (showGroup)
        {
            BG2.Show(def, mainObject.IsOpenGroup(def));
        }
        else
        {
            ShowStage(def);
        }
    }

    public void ButtonClick()
    {
        if (!KZ_AirshipQuestListClass.IsOpen(QuestDefine))
        {
            KZ_MessageClass.Show(OpeningTime.Over);
        }
        else if (isGroup)
        {
            MainObject.SelectQuestGroup(QuestDefine);
        }
        else if (!KZ_AirshipQuestListClass.IsUnlocked(QuestDefine))
        {
            KZ_MessageClass.Show(first.Words);
        }
        else
        {
            MainObject.SelectQuest(QuestDefine);
        }
    }

    protected override void OnCreated() => (above, below) = (Bar2.Y, Bar4.Y);

    private void ShowStage(KZ_AirShipQuestDefine def)
    {
        bool isOpen = KZ_AirshipQuestListClass.IsOpen(def), isLocked = !KZ_AirshipQuestListClass.IsUnlocked(def);
        bool isFlown = KZ_AirshipQuestListClass.IsFlown(def.id), canGo = isOpen && !isLocked;
        BG.Picture = Game.Layouts.PictureOf(!canGo ? "row-grey" : isFlown ? "row" : "row-gold");
        QuestIcon.Texture = Game.Assets.Texture($"QuestIcon/QuestIcon_{def.icon}{(isFlown ? "" : "Ink")}");
        QuestIcon.Color = canGo ? Color.White : Faint;
        (padlock.Active, IconClear.Active) = (isLocked, isFlown);
        QuestName.Words = ST.s(KZ_AirshipQuestListClass.QuestNames + def.nameID);
        QuestName.Color = canGo ? OnPaper : Quiet;

        first.Node.Active = isLocked;
        first.Words = isLocked ? string.Format(Game.Texts.Labels["AirshipQuest/First"]!.In(Game.Texts.Language), ST.s(KZ_AirshipQuestListClass.QuestNames + def.depend)) : "";
        Bar1.Active = !isLocked;
        War.Write($"{def.pointList.Values.Count(static point => point.enemy > 0)}+");
        Bar3.Show(def);

        (int ticket, int count) = def.flightMiles > 0 ? (KZ_AirShipDefine.Instance.flightMiles, def.flightMiles) : (def.ticketID, def.ticketCount);
        (Bar2.Active, Bar4.Active) = (canGo && def.stamina > 0, canGo && ticket > 0);
        Stamina.Write($"{def.stamina}");
        // If there is only one price, it is centred.
        float middle = (above + below) / 2;
        (Bar2.Y, Bar4.Y) = (Bar4.Active ? above : middle, Bar2.Active ? below : middle);
        if (Bar4.Active)
        {
            TicketIcon.SetTicketIcon(ticket);
            TicketCount.Write($"{count}");
        }
    }
}
