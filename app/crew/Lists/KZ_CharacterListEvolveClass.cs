namespace Lanterns.App;

/// <summary>Lets the player choose a character to evolve, and those that are used up for it.</summary>
public sealed class KZ_CharacterListEvolveClass : KZ_CharacterListBaseClass<KZ_CharacterListEvolveClass>, IWindow
{
    private bool isStuff;

    public static string Layout => "CharListEvolve";

    /// <param name="IsStuff">false to choose the character who evolves, true to choose one who is used up</param>
    /// <param name="path">which of the character's evolutions</param>
    /// <param name="target">the place in the recipe, from 0 on</param>
    public void Mode(bool IsStuff, int path, int target, Action selectCallback)
    {
        isStuff = ChangeLockState = IsStuff;
        if (!IsStuff)
        {
            PopUp(selectCallback, Data.charData.Where(static character => KZ_EvolveTable.Instance.Exist(character.ID)));
            return;
        }
        int self = Data.CharUIDSelect;
        int wanted = KZ_EvolveTable.Instance.Find(Data.FindCharByUID(self)?.ID ?? 0, path).stuff[target];
        PopUp(
            selectCallback,
            Data.charData.Where(character => !Data.CheckExploreCharUID(character.UID) &&
                (character.ID == wanted || character.UID == self || Data.CharUIDsSelect.Contains(character.UID))),
            entry => entry.CanSelect = entry.Character.ID == wanted && entry.UID != self && entry.Party == PartyMark.None &&
                NumberOf(entry.UID) == 0);
    }

    /// <summary>Numbers the characters who are chosen for the recipe already.</summary>
    protected override int NumberOf(int UID) => isStuff ? Array.IndexOf(Data.CharUIDsSelect, UID) + 1 : 0;
}
