using System.Globalization;

namespace Lanterns.App;

/// <summary>Chooses who goes to an island: a card over the list, which shows what the chosen character would achieve.</summary>
public sealed class JX_Explore2CharListClass : Component
{
    private const int BackAboard = 1320100, OffTo = 1320101, ThereNow = 1320103, WhoGoes = 1320106, HasKnack = 1320108;

    private const float CardRoom = 500;

    [Child("Edge/SkinInfoLayer")] private readonly UIFadeInOut SkinInfoLayer = null!;
    [Child("Edge/SkinInfoLayer/Stamp")] private readonly ShoreStamp stamp = null!;
    [Child("Edge/SkinInfoLayer/Question")] private readonly Text question = null!;
    [Child("Edge/SkinInfoLayer/TextSkill")] private readonly Text TextSkill = null!;
    [Child("Edge/SkinInfoLayer/TextPower")] private readonly Text TextPower = null!;

    private JX_Explore2DetailClass MainObject = null!;
    private int Chapter, QuestID;

    public JX_ExploreSkillType Type { get; private set; }

    /// <summary>Who is there now; 0 for nobody.</summary>
    public int CharUID { get; private set; }

    public int SelectCharUID { get; private set; }

    private static KZ_GlobalData Data => KZ_GlobalData.Instance;

    /// <summary>Hides the island's card meanwhile. Characters with a matching talent come first.</summary>
    public static void Open(int chapter, int questID, JX_ExploreSkillType type, int charUID, JX_Explore2DetailClass mainObject)
    {
        IEnumerable<KZ_CharData> crew = Data.charData.OrderBy(friend =>
            Data.CheckExploreCharUID(friend.UID) || JX_ExplorePowerClass.Knack(friend.ID, type) == null);
        if (PeoplePicker.Open(ST.s(WhoGoes), 1, [], static _ => { }, entry => Mark(entry, charUID, type), crew) is not { } picker)
        {
            return;
        }
        picker.HasButton = false;
        // Lets the last rows scroll above the card.
        picker.RoomBelow = CardRoom;
        JX_Explore2CharListClass card = Game.Current.Layouts.Make("Shore/Invitation", picker.Node)!.Get<JX_Explore2CharListClass>()!;
        (card.Chapter, card.QuestID, card.Type, card.CharUID, card.MainObject) = (chapter, questID, type, charUID, mainObject);
        picker.Changed = chosen => card.SelectChar(chosen.FirstOrDefault());
        mainObject.Node.Active = false;
    }

    public void SelectChar(int uid)
    {
        bool isFirst = SelectCharUID == 0;
        SelectCharUID = uid;
        if (Data.FindCharByUID(uid) is not { } friend)
        {
            SkinInfoLayer.Node.Active = false;
            return;
        }
        SkinInfoLayer.Node.Active = true;
        if (isFirst)
        {
            SkinInfoLayer.MoveEffectV(710, 475, UIFadeInOut.DefSpeed, false);
            Chime.Play("Toast");
        }
        JX_ExploreData? map = Data.exploreMap.GetValueOrDefault(Chapter);
        stamp.Show(friend.ID);
        question.Words = uid == CharUID ? ST.s(BackAboard)
            : string.Format(CultureInfo.InvariantCulture, ST.s(OffTo), ST.s(JX_Explore2Class.ZoneNames + QuestID));
        TextSkill.Words = ShoreWords.Knack(friend, Type);
        TextPower.Words = ShoreWords.Power(friend, Type, JX_Explore2Table.Instance.Find(Chapter)?.Find(QuestID)?.money ?? 0, map);
    }

    public void OkButtonClick()
    {
        MainObject.SelectChar(SelectCharUID);
        PeoplePicker.DestroyUI();
    }

    /// <summary>The list has been closed, with or without a choice.</summary>
    protected override void OnDestroyed()
    {
        if (!MainObject.Node.IsDestroyed)
        {
            MainObject.Node.Active = true;
        }
    }

    /// <summary>The list marks characters who are on another island itself.</summary>
    private static void Mark(CharacterEntry entry, int there, JX_ExploreSkillType type)
    {
        entry.CanSelect = entry.UID == there || !Data.CheckExploreCharUID(entry.UID);
        if (entry.UID == there)
        {
            (entry.Note, entry.Tag) = (ST.s(ThereNow), "tag-gold");
        }
        else if (entry.CanSelect && JX_ExplorePowerClass.Knack(entry.Character.ID, type) != null)
        {
            entry.Note = ST.s(HasKnack);
        }
    }
}
