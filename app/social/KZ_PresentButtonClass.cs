namespace Lanterns.App;

/// <summary>A present in the list: its reason, its contents, and how long it can be collected.</summary>
public sealed class KZ_PresentButtonClass : Component
{
    /// <summary>How far the text moves down if there is no time limit.</summary>
    private const float Lower = 12;

    [Child("ButtonGraphic/Wrapped")] private readonly Wrapped wrapped = null!;
    [Child("ButtonGraphic/Subject")] private readonly Text TextMeshSubject = null!;
    [Child("ButtonGraphic/TextInfo")] private readonly Text TextMeshInfo = null!;
    [Child("ButtonGraphic/Time")] private readonly Countdown TextMeshTime = null!;
    [Child("ButtonGraphic/Letter")] private readonly Node letter = null!;

    [Child("ButtonGraphic/Taken")] private readonly Node taken = null!;

    private float subjectY, infoY;

    public Wrapped Wrapped => wrapped;

    /// <summary>Animates a present that is collected together with others.</summary>
    public void FallInto(Node counter)
    {
        wrapped.FallInto(counter);
        taken.Active = true;
    }

    public void SetInfo(KZ_Gift gift)
    {
        KZ_LoginGiftInfo[] things = [.. gift.Things];
        bool hasLetter = gift.content.Length > 0;
        if (things.Length == 1 && !hasLetter)
        {
            wrapped.Thing.Show(things[0]);
            TextMeshInfo.Words = WordsFor(things[0]);
        }
        else
        {
            wrapped.Thing.Show("present");
            TextMeshInfo.Words = "";
        }
        wrapped.Show();
        (letter.Active, taken.Active) = (hasLetter, false);
        TextMeshSubject.Words = gift.subject;
        TextMeshTime.For(gift.endTime == 0 ? 0 : (EndOf(gift) - ServerTime.Now).TotalSeconds);
        float lower = TextMeshTime.Node.Active ? 0 : Lower;
        TextMeshSubject.Node.Y = subjectY - lower;
        TextMeshInfo.Node.Y = letter.Y = infoY - lower;
    }

    internal static bool IsOver(KZ_Gift gift) => gift.endTime != 0 && EndOf(gift) < ServerTime.Now;

    protected override void OnCreated() => (subjectY, infoY) = (TextMeshSubject.Node.Y, TextMeshInfo.Node.Y);

    private static DateTime EndOf(KZ_Gift gift) => KZ_GlobalData.dateTimeZero.AddSeconds(gift.endTime);

    private static string WordsFor(KZ_LoginGiftInfo thing) => thing.type switch
    {
        KZ_LoginGiftType.MONEY => Written.Coins(thing.number),
        KZ_LoginGiftType.FRIEND_POINT => $"{thing.number} PT",
        KZ_LoginGiftType.ITEM when KZ_ItemDataDefine.Instance.Find(thing.number) == null => "item no exist",
        KZ_LoginGiftType.CHARACTER or KZ_LoginGiftType.ITEM => KZ_PresentDialogClass.CountedNameOf(thing),
        KZ_LoginGiftType.GACHA_TICKET_EX => $"{ST.s(ST.EXTICKET + thing.number)} x{thing.count}",
        KZ_LoginGiftType.MAGIC_STONE => ST.Count(1011, thing.number),
        KZ_LoginGiftType.STAMINA_TICKET => ST.Count(1012, thing.number),
        KZ_LoginGiftType.CONTINUE_TICKET => ST.Count(1013, thing.number),
        KZ_LoginGiftType.GACHA_TICKET => ST.Count(1014, thing.number),
        KZ_LoginGiftType.QUEST_TICKET => ST.Count(1030, thing.number),
        KZ_LoginGiftType.ENERGY_TICKET => ST.Count(1033, thing.number),
        _ => "",
    };
}
