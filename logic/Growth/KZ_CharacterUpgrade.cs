namespace Lanterns.Logic;

/// <summary>
/// The experience and the price of feeding, as a preview for the player. The server calculates the same way: in single precision, and
/// in the same order.
/// </summary>
public static class KZ_CharacterUpgrade
{
    private static KZ_FormulaPara Para => KZ_FormulaPara.Instance;

    /// <param name="stuffUID">those who are fed; below 1 for an empty place</param>
    public static int Exp(int TargetUID, int[] stuffUID)
    {
        if (KZ_GlobalData.Instance.FindCharByUID(TargetUID) is not { } target)
        {
            return 0;
        }
        KZ_Element element = KZ_CharacterTable.Instance.GetCharDefine(target.ID).element1;
        return Owned(stuffUID).Sum(stuff => ExpOf(stuff, element));
    }

    /// <param name="stuffUID">as for <see cref="Exp"/></param>
    public static int Expense(int TargetUID, int[] stuffUID)
    {
        if (KZ_GlobalData.Instance.FindCharByUID(TargetUID) is not { } target)
        {
            return 0;
        }
        int count = stuffUID.Count(static uid => uid >= 1);
        float rebate = Para.b4 * -(Para.b3 * (count + 1));
        float levels = Para.b2 * Owned(stuffUID).Sum(static stuff => stuff.level);
        float pieces = Para.b1 * (target.level * count);
        return (int)(rebate + (levels + pieces));
    }

    /// <summary>Whether this food is enough for the highest level.</summary>
    public static bool IsEnough(KZ_CharData target, int[] stuffUID) => IsEnough(target, Exp(target.UID, stuffUID));

    /// <summary>Whether some of the food would bring nothing, as the rest is enough for the highest level.</summary>
    public static bool IsTooMuch(KZ_CharData target, int[] stuffUID)
    {
        int all = Exp(target.UID, stuffUID);
        return Owned(stuffUID).Any(stuff => !Feast.Improves(target, stuff) && IsEnough(target, all - Exp(target.UID, [stuff.UID])));
    }

    /// <summary>The formula that experience and selling price have in common.</summary>
    internal static float Worth(KZ_CharacterDefine define, int level, float start, float each, float all) =>
        all * ((start + each * (define.expTableID + 1)) * define.rare * level);

    private static bool IsEnough(KZ_CharData target, int exp)
    {
        KZ_CharacterDefine design = KZ_CharacterTable.Instance.GetCharDefine(target.ID);
        return KZ_CharacterExpTable.Instance.FindNextLevel(design.expTableID, target.level, target.exp + exp) >= design.maxLevel;
    }

    private static int ExpOf(KZ_CharData stuff, KZ_Element element)
    {
        if (!KZ_CharacterTable.Instance.characterTable.TryGetValue(stuff.ID, out KZ_CharacterDefine? define))
        {
            return 0;
        }
        float factor = define.element1 == element ? Para.c4 + 1 : 1;
        return (int)(factor * (define.fixedExp >= 1 ? define.fixedExp : Worth(define, stuff.level, Para.c1, Para.c2, Para.c3)));
    }

    private static IEnumerable<KZ_CharData> Owned(int[] uids) =>
        uids.Where(static uid => uid >= 1).Select(KZ_GlobalData.Instance.FindCharByUID).OfType<KZ_CharData>();
}
