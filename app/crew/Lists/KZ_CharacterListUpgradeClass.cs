namespace Lanterns.App;

/// <summary>Lets the player choose a character to feed, and up to ten others as food.</summary>
public sealed class KZ_CharacterListUpgradeClass : KZ_CharacterListBaseClass<KZ_CharacterListUpgradeClass>, IWindow
{
    private const int Teaches = 1303391, MoreHP = 1303392, MoreAttack = 1303393;

    public static string Layout => "CharListUpgrade";

    /// <param name="IsStuff">false to choose the character to feed, true to choose the food</param>
    public void Mode(bool IsStuff, Action selectCallback)
    {
        (MultiSelect, ChangeLockState, GivesAway, SelectMax) = (IsStuff, IsStuff, IsStuff, 2 * KZ_Define.MAX_SELECT);
        bool takesSecond = TakesSecondBoosts();
        int count = 0;
        PopUp(
            selectCallback,
            Data.charData.Where(static character =>
                character.UID == Data.CharUIDSelect || !Data.CheckExploreCharUID(character.UID)),
            entry =>
            {
                if (entry.UID == Data.CharUIDSelect)
                {
                    (entry.Party, entry.CanSelect) = (PartyMark.Chosen, false);
                    return;
                }
                entry.CanSelect = (!IsStuff || entry.Party == PartyMark.None) && (takesSecond || !GivesOnlySecond(entry.Design));
                if (IsStuff && entry.CanSelect && entry.Note == null && TreatOf(entry.Character) is > 0 and int treat)
                {
                    (entry.Note, entry.Tag) = (ST.s(treat), "tag-gold");
                }
                if (Data.CharUIDsSelect.Contains(entry.UID))
                {
                    charUIDMultiSelected[count++] = entry.UID;
                }
            });
        if (IsStuff)
        {
            CharSelectConfirm.HideRateUpInfo();
            CharSelectConfirm.Show(ConfirmCallBack);
            ShowChoice();
        }
        else
        {
            CharSelectConfirm.HideImmid();
            CharSelectConfirm.ShowUpgradeRateUpInfo();
        }
    }

    protected override void SelectComplete()
    {
        CharSelectConfirm.SetExp(KZ_CharacterUpgrade.Exp(Data.CharUIDSelect, charUIDMultiSelected));
        KZ_TutorialClass.FoodChosen(charUIDMultiSelected);
    }

    /// <summary>Whether the character can gain boosts of the second kind. If not, food that gives only those is useless.</summary>
    private static bool TakesSecondBoosts()
    {
        if (!Data.syncRateUI2Enabled || Data.FindCharByUID(Data.CharUIDSelect) is not { } self)
        {
            return true;
        }
        KZ_SyncRateDefine most = KZ_SyncRateTable.Instance.Find(self.ID);
        return most.maxAddHp2 > 0 || most.maxAddAtk2 > 0 || most.maxAddDef2 > 0 || most.maxAddHel2 > 0;
    }

    /// <summary>The tag for food with a rare effect that the character can still use; 0 for none.</summary>
    private static int TreatOf(KZ_CharData food)
    {
        if (Data.FindCharByUID(Data.CharUIDSelect) is not { } self)
        {
            return 0;
        }
        const int Second = 4;
        var feast = new Feast(self, [food]);
        int[] have = Feast.Gained(self), most = Feast.Most(KZ_SyncRateTable.Instance.Find(self.ID));
        return feast.Lessons > 0 && self.skillLevel < KZ_CharacterTable.Instance.GetCharDefine(self.ID).maxSkillLevel ? Teaches
            : IsBetter(Second) ? MoreHP
            : IsBetter(Second + 1) ? MoreAttack
            : 0;

        bool IsBetter(int i) => feast.Boosts[i] > 0 && have[i] < most[i];
    }

    private static bool GivesOnlySecond(KZ_CharacterDefine food) =>
        food.keepFoodAdd != 0 &&
        food is { foodHpAdd: < 1, foodAtkAdd: < 1, foodDefAdd: < 1, foodHelAdd: < 1 } &&
        (food.foodHpAdd2 > 0 || food.foodAtkAdd2 > 0 || food.foodDefAdd2 > 0 || food.foodHelAdd2 > 0);
}
