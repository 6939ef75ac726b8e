namespace Lanterns.App;

/// <content>Fills the panels: the characters before and after, the helpers, the price.</content>
public sealed partial class KZ_CharEvolveClass
{
    [Child("Panels/Info")] private readonly GrowthCard card = null!;
    [Child("Panels/Info/Stats")] private readonly GrowthFigures figures = null!;
    [Child("Panels/Info2")] private readonly GrowthCard card2 = null!;
    [Child("Panels/Info2/Stats")] private readonly GrowthFigures figures2 = null!;
    [Child("Panels/Slot/Places/Slot{0}/ButtonGraphic/Guest")] private readonly CharacterFace[] guests = null!;
    [Child("Panels/Pay/Cost/Expense")] private readonly Price TextMeshExpense = null!;
    [Child("Panels/Pay/StartButton/ButtonGraphic")] private readonly Sprite start = null!;

    /// <param name="index">in <see cref="PathList"/></param>
    private void ShowWay(int index)
    {
        KZ_CharData self = Self!;
        KZ_CharacterDefine design = KZ_CharacterTable.Instance.GetCharDefine(self.ID);
        curPath = index;
        textPath.Words = $"{index + 1} / {PathList.Length}";
        formula = KZ_EvolveTable.Instance.Find(self.ID, PathList.ElementAtOrDefault(index) is > 0 and int way ? way : 1);
        TotalExpense = KZ_EvolveDefine.Price(design);
        TextMeshExpense.Show(TotalExpense, Data.playerData.playerMoney);

        card.Show(design, self.level, isCentered: true);
        card.AskForTopLevel(self.level, design.maxLevel);
        figures.Show(self.ID, self.level);
        KZ_CharacterDefine next = KZ_CharacterTable.Instance.GetCharDefine(formula.output);
        int level = formula.keepLevel ? next.maxLevel : 1;
        card2.Show(next, level, Data.FindCharGain(next.ID), isCentered: true);
        int[] today = GrowthFigures.Of(self.ID, self.level);
        if (level < next.maxLevel)
        {
            figures2.ShowPromise(next.ID, level, today);
        }
        else
        {
            figures2.Show(next.ID, level, today);
        }

        Array.Clear(Data.CharUIDsSelect);
        formula.Fill(Data.CharUIDsSelect, self.UID);
        LoadStuff();
    }

    /// <summary>Shows the helpers. A missing one appears as a shadow.</summary>
    private void LoadStuff()
    {
        for (int i = 0; i < guests.Length; i++)
        {
            int wanted = formula?.stuff[i] ?? 0;
            if (Data.FindCharByUID(Data.CharUIDsSelect[i]) is { } helper && helper.ID == wanted)
            {
                guests[i].Show(helper);
            }
            else
            {
                guests[i].Show(wanted, isMissing: true);
            }
        }
        start.Picture = Game.Layouts.PictureOf(Problem() == 0 ? "button-gold" : "button-disabled");
    }
}
