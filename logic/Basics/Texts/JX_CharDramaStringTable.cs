namespace Lanterns.Logic;

/// <summary>The texts of the characters' own episodes. Read through <see cref="CDST"/>.</summary>
public sealed class JX_CharDramaStringTable : TextTable<JX_CharDramaStringTable>
{
    public override string NAME => "KZ_CharDramaStringTable";
}
