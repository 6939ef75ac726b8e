namespace Lanterns.App;

/// <summary>Tells about one of the party: who it is and what it is worth at this moment.</summary>
public sealed class KZ_DetailCharInfo : BattlePart
{
    [Child("Name")] private readonly Text name = null!;
    [Child("Atk")] private readonly Text atkVal = null!;
    [Child("Def")] private readonly Text defVal = null!;
    [Child("Hel")] private readonly Text helVal = null!;

    public void SetCharInfo(KZ_BattleCharacterClass one)
    {
        name.Id = ST.CHAR_NAME + one.charID;
        (atkVal.Words, defVal.Words, helVal.Words) = ($"{one.Atk}", $"{one.Def}", $"{one.Hel}");
    }

    public void Show() => Node.Active = true;

    public void Hide() => Node.Active = false;
}
