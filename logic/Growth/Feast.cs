namespace Lanterns.Logic;

/// <summary>What feeding some characters to another one would bring beside experience, as a preview for the player.</summary>
public sealed class Feast
{
    /// <param name="self">the one who eats</param>
    public Feast(KZ_CharData self, IEnumerable<KZ_CharData> food)
    {
        KZ_CharacterDefine own = KZ_CharacterTable.Instance.GetCharDefine(self.ID);
        foreach (KZ_CharData one in food)
        {
            KZ_CharacterDefine design = KZ_CharacterTable.Instance.GetCharDefine(one.ID);
            bool isKin = (own.syncGroup != 0 && own.syncGroup == design.syncGroup) || own.ID == design.ID;
            Lessons += Teaches(own, design) ? 1 : 0;
            Breaks += isKin ? one.breakMaxSync + 1 : design.syncGroup == KZ_Define.ALL_SYNC_GROUP ? 1 : 0;
            if (isKin || design.keepFoodAdd == 1 || design.syncGroup == KZ_Define.ALL_SYNC_GROUP)
            {
                Add(Gained(one));
            }
            Add(
            [
                design.foodHpAdd, design.foodAtkAdd, design.foodDefAdd, design.foodHelAdd,
                design.foodHpAdd2, design.foodAtkAdd2, design.foodDefAdd2, design.foodHelAdd2,
            ]);
        }
    }

    /// <summary>How often the food breaks the limit, without regard to the maximum.</summary>
    public int Breaks { get; }

    /// <summary>How many skill levels the food brings, without regard to the maximum.</summary>
    public int Lessons { get; }

    /// <summary>The boosts that the food brings, in the order of <see cref="Gained"/>.</summary>
    public int[] Boosts { get; } = new int[8];

    /// <summary>The boosts that a character has: HP, attack, defence, healing, then the same of the second kind.</summary>
    public static int[] Gained(KZ_CharData one) =>
        [one.addHp, one.addAtk, one.addDef, one.addHel, one.addHp2, one.addAtk2, one.addDef2, one.addHel2];

    /// <summary>The maximum boosts, in the same order.</summary>
    public static int[] Most(KZ_SyncRateDefine growth) =>
    [
        growth.maxAddHp, growth.maxAddAtk, growth.maxAddDef, growth.maxAddHel,
        growth.maxAddHp2, growth.maxAddAtk2, growth.maxAddDef2, growth.maxAddHel2,
    ];

    /// <summary>Whether this food brings something beside experience that the character can still use.</summary>
    public static bool Improves(KZ_CharData self, KZ_CharData food)
    {
        var feast = new Feast(self, [food]);
        KZ_SyncRateDefine growth = KZ_SyncRateTable.Instance.Find(self.ID);
        return (feast.Lessons > 0 && self.skillLevel < KZ_CharacterTable.Instance.GetCharDefine(self.ID).maxSkillLevel)
            || (feast.Breaks > 0 && self.breakMaxSync < growth.breakLimit)
            || feast.Boosts.Zip(Gained(self), Most(growth)).Any(static boost => boost.First > 0 && boost.Second < boost.Third);
    }

    private static bool Teaches(KZ_CharacterDefine own, KZ_CharacterDefine food) =>
        own.ID == food.ID || food.skillUpGroup == KZ_Define.ALL_SYNC_GROUP || (own.skillUpGroup != 0 && own.skillUpGroup == food.skillUpGroup);

    private void Add(int[] more)
    {
        for (int i = 0; i < more.Length; i++)
        {
            Boosts[i] += more[i];
        }
    }
}
