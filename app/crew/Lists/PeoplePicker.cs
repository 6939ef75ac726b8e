namespace Lanterns.App;

/// <summary>
/// Lets the player choose one or several characters, in a window over the screen that asks for them:
/// <code>
/// PeoplePicker.Open("Engine Room", 5, crew, SendCrew, entry =>
/// {
///     entry.Note = RoomOf(entry.UID);
///     entry.CanSelect = entry.Note == null;
/// });
/// </code>
/// It stays open until <see cref="Window{TSelf}.DestroyUI"/>, so that the player can change a choice that was refused. To show more
/// about the choice, add an object to its node, and update that in <see cref="Changed"/>.
/// </summary>
public sealed class PeoplePicker : KZ_CharacterListBaseClass<PeoplePicker>, IWindow
{
    [Child("Paper/CharListScrollableArea")] private readonly ListView list = null!;
    [Child] private readonly UIFadeInOut slide = null!;
    [Child("Head/Ribbon/Name")] private readonly Text title = null!;
    [Child("Foot")] private readonly Node foot = null!;

    private Action<int[]>? done;

    public static string Layout => "PeoplePicker";

    /// <summary>Runs when the choice has changed, with the characters' UIDs in their order.</summary>
    public Action<int[]>? Changed { get; set; }

    /// <summary>Runs when the player has gone back.</summary>
    public Action? Left { get; set; }

    /// <summary>Turn it off to use a button of your own, which calls <see cref="Answer"/>.</summary>
    public bool HasButton
    {
        get => foot.Active;
        set => foot.Active = value;
    }

    /// <summary>Space below the last row, for something that covers the lower end of the list.</summary>
    public float RoomBelow
    {
        set
        {
            list.End = value;
            list.Refresh();
        }
    }

    protected override bool KeepsBackKey => true;

    /// <param name="most">how many can be chosen; with 1, a tap replaces the last choice</param>
    /// <param name="chosen">the UIDs of those who are chosen already</param>
    /// <param name="done">gets the UIDs of the chosen characters, perhaps none</param>
    /// <param name="tell">sets for each character whether they can be chosen, and the marks on their cell</param>
    /// <param name="from">the characters to choose from; if null, the whole crew</param>
    public static PeoplePicker? Open(
        string title, int most, IEnumerable<int> chosen, Action<int[]> done,
        Action<CharacterEntry>? tell = null, IEnumerable<KZ_CharData>? from = null)
    {
        DestroyUI();
        if (CreateUI() is not { } picker)
        {
            return null;
        }
        picker.title.Words = title;
        picker.done = done;
        picker.SelectMax = most;
        picker.PopUp(picker.GoBack, from ?? Data.charData, entry =>
        {
            entry.Party = PartyMark.None;
            tell?.Invoke(entry);
        });
        chosen.Take(most).ToArray().CopyTo(picker.charUIDMultiSelected, 0);
        picker.ShowChoice();
        return picker;
    }

    public void Answer() => done?.Invoke(ChosenUIDs());

    protected override void OnCreated()
    {
        base.OnCreated();
        MultiSelect = true;
        CharSelectConfirm.Node.Active = false;
    }

    protected override void Selected(CharacterEntry entry)
    {
        if (SelectMax == 1 && charUIDMultiSelected[0] != entry.UID)
        {
            charUIDMultiSelected[0] = 0;
        }
        base.Selected(entry);
    }

    protected override void Fill(KZ_CharacterBoxButtonClass face, CharacterEntry entry)
    {
        base.Fill(face, entry);
        if (SelectMax == 1)
        {
            face.SelectMarkEnable(NumberOf(entry.UID) > 0, 0);
        }
    }

    protected override void SelectComplete() => Changed?.Invoke(ChosenUIDs());

    protected override void Enter() => slide.MoveEffect(Away, 0, false);

    private void GoBack()
    {
        DestroyUI();
        Left?.Invoke();
    }

    private int[] ChosenUIDs() => Array.FindAll(charUIDMultiSelected, static uid => uid != 0);
}
