namespace Lanterns.App;

/// <summary>The strips of all whose skills join into one chain.</summary>
public sealed class CutIns : BattlePart
{
    [Child("List")] private readonly Node list = null!;

    private readonly List<KZ_CutIn> cutInList = [];

    public void Join(KZ_BattleCharacterClass user)
    {
        Node.Active = true;
        KZ_CutIn one = Game.Layouts.Make("Battle/CutIn", list)!.Get<KZ_CutIn>()!;
        one.Node.Active = true;
        cutInList.Add(one);
        one.ShowMove(user);
        float wide = Screen.UnitsWide / cutInList.Count;
        for (int i = 0; i < cutInList.Count; i++)
        {
            cutInList[i].Fit((wide * i) - (Screen.UnitsWide / 2), (wide * (i + 1)) - (Screen.UnitsWide / 2));
        }
    }

    public void Hide()
    {
        cutInList.ForEach(static one => one.Node.Destroy());
        cutInList.Clear();
        Node.Active = false;
    }
}
