namespace Lanterns.Logic;

/// <summary>The texts of the characters' own episodes. Read through <see cref="CDST"/>.</summary>
public sealed class JX_CharDramaStringTable : TextTable<JX_CharDramaStringTable>
{
    public override string NAME => "KZ_CharDramaStringTable";

    protected override IEnumerable<string> Documents =>
        [Language == KZ_Localization.TraditionalChinese ? NAME : NAME + KZ_Define.GetLocalizationPath((int)Language)];
}
