namespace Lanterns.Logic;

/// <summary>What the player gets for selling a character.</summary>
public static class KZ_Calculations
{
    public static int CharToMoney(KZ_CharData? charData)
    {
        if (charData == null)
        {
            return 0;
        }
        KZ_CharacterDefine define = KZ_CharacterTable.Instance.GetCharDefine(charData.ID);
        KZ_FormulaPara para = KZ_FormulaPara.Instance;
        return define.fixedPrice > 0
            ? define.fixedPrice
            : (int)KZ_CharacterUpgrade.Worth(define, charData.level, para.a1, para.a2, para.a3);
    }

    public static int CharToExchangePoint(KZ_CharData charData) =>
        KZ_GiftExchangeTable.Instance.charList.GetValueOrDefault(charData.ID);
}
