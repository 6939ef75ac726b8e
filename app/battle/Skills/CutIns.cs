namespace Lanterns.App;

/// <summary>The pictures that announce the party's skills. When several join into a chain, they share the strip.</summary>
public sealed class CutIns : BattlePart
{
    /// <summary>Seconds in which the strip opens and closes.</summary>
    private const float Opens = 0.16f, Closes = 0.12f;

    /// <summary>
    /// The height of its middle over that of the window, and its least distance from the window's upper edge, in units.
    /// </summary>
    private const float Place = 493, FromTop = 287;

    [Child("List")] private readonly Node list = null!;

    private readonly List<KZ_CutIn> made = [], cutInList = [];

    private float open;
    private bool isLeaving;

    /// <summary>Makes the pictures of a party in advance, and shows them until <see cref="HideNow"/>.</summary>
    public void Prepare(IEnumerable<KZ_CharacterDefine> party)
    {
        Node.Active = true;
        foreach (KZ_CharacterDefine one in party)
        {
            cutInList.Add(NewCutInObject(one.ID));
            cutInList[^1].ShowMove(one.skill, since: 1);
        }
    }

    public void Join(KZ_BattleCharacterClass user)
    {
        if (isLeaving)
        {
            Clear();
        }
        Node.Active = true;
        KZ_CutIn one = made.Find(one => one.charID == user.charID && !cutInList.Contains(one))
            ?? NewCutInObject(user.charID);
        cutInList.Add(one);
        one.ShowMove(user.action2SkillID);
        for (int i = 0; i < cutInList.Count; i++)
        {
            cutInList[i].Fit(i, cutInList.Count);
        }
        Open(0);
    }

    public void Hide() => isLeaving = true;

    /// <summary>Hides them without an animation.</summary>
    public void HideNow()
    {
        Clear();
        Node.Active = false;
    }

    protected override void OnFrame()
    {
        Open(Delta);
        if (isLeaving && open == 0)
        {
            HideNow();
        }
    }

    private KZ_CutIn NewCutInObject(int charID)
    {
        KZ_CutIn one = Game.Layouts.Make("Battle/CutIn", list)!.Get<KZ_CutIn>()!;
        one.Init(charID);
        made.Add(one);
        return one;
    }

    private void Open(float seconds)
    {
        open = Math.Clamp(open + (seconds / (isLeaving ? -Closes : Opens)), 0, 1);
        Node.Scale = new(1, Ease.SineOut.Of(open), 1);
        float high = Game.Screen.UnitsHigh, above = Math.Max(0, high - Screen.UsualHeight);
        // A tall window has room over the characters' heads.
        Node.Y = Math.Min(Place + (0.6f * above), (high / 2) - FromTop);
    }

    private void Clear()
    {
        cutInList.ForEach(static one => one.Node.Active = false);
        cutInList.Clear();
        isLeaving = false;
        open = 0;
    }
}
