namespace Lanterns.App;

/// <summary>Lets the player choose a character who gets another area skill, and one who is given away for it.</summary>
public sealed class KZ_CharacterListTnSkillClass : KZ_CharacterListBaseClass<KZ_CharacterListTnSkillClass>, IWindow
{
    public static string Layout => "CharListTnSkill";

    /// <param name="IsStuff">false to choose the character who gets the skill, true to choose the one to give away</param>
    public void Mode(bool IsStuff, Action selectCallback)
    {
        (ChangeLockState, GivesAway, IsSorted) = (IsStuff, IsStuff, !IsStuff);
        PopUp(selectCallback, IsStuff ? Exchangeable() : Data.charData, entry =>
        {
            if (entry.UID == Data.CharUIDSelect)
            {
                (entry.Party, entry.CanSelect) = (PartyMark.Chosen, false);
            }
            else if (IsStuff)
            {
                entry.CanSelect = entry.Party == PartyMark.None;
            }
        });
    }

    private static IEnumerable<KZ_CharData> Exchangeable()
    {
        List<KZ_CharData> found = Data.charData.FindAll(static character =>
            !Data.CheckExploreCharUID(character.UID) && KZ_SkillTerrainExchangeTable.Instance.IsTerrainExchangeChar(character.ID));
        Data.CharSorting(found, KZ_Define.SORT_ELE);
        return found;
    }
}
