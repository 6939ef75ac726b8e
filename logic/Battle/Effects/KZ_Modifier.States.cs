/*
 * Gives each state one bit of a ulong, so that an effect or a combatant can hold several states in
 * one number and test them with a single AND. The position of a bit is also the index of its name
 * and icon, which ties the constants to the two lists. ParseBuffStateName goes from a name in the
 * data to the bit, and the group masks are what immunities and other checks use.
 */
namespace Lanterns.Logic;

/// <content>The states that effects cause, as bits of a mask.</content>
public abstract partial class KZ_Modifier
{
    /// <summary>
    /// The number of states, one more than the highest bit, 34. A new state takes bit 35 and raises
    /// this to 36. It also needs an entry at the end of both lists and a place in one of the group
    /// masks.
    /// </summary>
    public const int MAX_STATE = 35;
    /// <summary>
    /// Adds nothing to an OR, so ModifierLists.States can start from it.
    /// </summary>
    public const ulong NONE = 0;
    public const ulong CRITICAL_UP = 1UL << 0;
    public const ulong DEF_DOWN = 1UL << 1;
    public const ulong DEF_UP = 1UL << 2;
    public const ulong HP_UP = 1UL << 3;
    public const ulong NO_MOVE = 1UL << 4;
    public const ulong PARALYSIS = 1UL << 5;
    public const ulong POISON = 1UL << 6;
    public const ulong NO_SKILL = 1UL << 7;
    public const ulong STR_DOWN = 1UL << 8;
    public const ulong STR_UP = 1UL << 9;
    public const ulong STUN = 1UL << 10;
    public const ulong HP_REGEN = 1UL << 11;
    public const ulong HEL_UP = 1UL << 12;
    public const ulong HEL_DOWN = 1UL << 13;
    public const ulong SLEEP = 1UL << 14;
    public const ulong CRITICAL_DOWN = 1UL << 15;
    public const ulong DAMAGE_UP = 1UL << 16;
    public const ulong DAMAGE_DOWN = 1UL << 17;
    public const ulong HP_LIMIT_UP = 1UL << 18;
    public const ulong HP_LIMIT_DOWN = 1UL << 19;
    public const ulong RESIST_STR_DOWN = 1UL << 20;
    public const ulong RESIST_POISON = 1UL << 21;
    public const ulong RESIST_PARALYSIS = 1UL << 22;
    public const ulong RESIST_HEL_DOWN = 1UL << 23;
    public const ulong RESIST_DEF_DOWN = 1UL << 24;
    public const ulong BLEED = 1UL << 25;
    public const ulong RESIST_BLEED = 1UL << 26;
    public const ulong RESIST_STUN = 1UL << 27;
    public const ulong RESIST_SLEEP = 1UL << 28;
    public const ulong PRESSURE = 1UL << 29;
    public const ulong RESIST_NO_MOVE = 1UL << 30;
    public const ulong RESIST_NO_SKILL = 1UL << 31;
    /// <summary>
    /// From here on the bits don't fit in 32, so the UL matters: with a plain int, 1 &lt;&lt; 32
    /// would wrap round to 1, which is CRITICAL_UP.
    /// </summary>
    public const ulong RESIST_PRESSURE = 1UL << 32;
    public const ulong FREEZE = 1UL << 33;
    public const ulong RESIST_FREEZE = 1UL << 34;

    /// <summary>The states in which a combatant can't act.</summary>
    public const ulong NO_ACTION = PARALYSIS | STUN | SLEEP;

    /// <summary>
    /// DAMAGE_UP belongs here because it raises the damage that the combatant takes, not the damage
    /// that it deals.
    /// </summary>
    public const ulong ALL_NEGATIVE_STATE =
        DEF_DOWN | NO_MOVE | PARALYSIS | POISON | NO_SKILL | STR_DOWN | STUN | HEL_DOWN | SLEEP | CRITICAL_DOWN |
        DAMAGE_UP | HP_LIMIT_DOWN | BLEED | PRESSURE | FREEZE;

    /// <summary>
    /// Has 12 states against the 15 above: CRITICAL_DOWN, DAMAGE_UP and HP_LIMIT_DOWN have no
    /// resist state of their own.
    /// </summary>
    public const ulong ALL_RESIST_NEGATIVE_STATE =
        RESIST_STR_DOWN | RESIST_POISON | RESIST_PARALYSIS | RESIST_HEL_DOWN | RESIST_DEF_DOWN | RESIST_BLEED |
        RESIST_STUN | RESIST_SLEEP | RESIST_NO_MOVE | RESIST_NO_SKILL | RESIST_PRESSURE | RESIST_FREEZE;

    /// <summary>
    /// The 8 states here, the 15 negative ones and the 12 resist ones don't overlap and together
    /// cover all 35 bits. Resist states therefore don't count as positive.
    /// </summary>
    public const ulong ALL_POSTIVE_STATE =
        CRITICAL_UP | DEF_UP | HP_UP | STR_UP | HP_REGEN | HEL_UP | DAMAGE_DOWN | HP_LIMIT_UP;

    /// <summary>The names of the states in the data, by bit.</summary>
    public static readonly IReadOnlyList<string> buffStateName =
    [
        "criticalUp", "defenceDown", "defenceUp", "hpUp", "noMove", "paralysis", "poison", "noSkill", "attackDown",
        "attackUp", "stun", "regen", "healUp", "healDown", "sleep", "criticalDown", "damageUp", "damageDown",
        "hpLimitUp", "hpLimitDown", "resistStrDown", "resistPoison", "resistParalysis", "resistHealDown",
        "resistDefenceDown", "bleed", "resistBleed", "resistStun", "resistSleep", "pressure", "resistNoMove",
        "resistNoSkill", "resistPressure", "freeze", "resistFreeze",
    ];

    /// <summary>The icons of the states, by bit.</summary>
    public static readonly IReadOnlyList<string> spriteName =
    [
        "bufficon_CrtUp", "bufficon_DefDown", "bufficon_DefUp", "bufficon_HpUp-0", "bufficon_Move",
        "bufficon_Paralysis", "bufficon_Poison", "bufficon_Skill", "bufficon_StrDown", "bufficon_StrUp",
        "bufficon_stun", "bufficon_Hpregen", "bufficon_hel-up", "bufficon_hel-down", "bufficon_sleep",
        "bufficon_Crtdown", "bufficon_damageup", "bufficon_damagedown", "bufficon_hplimit_up", "bufficon_hplimit_down",
        "bufficon_resist_strdown", "bufficon_resist_poison", "bufficon_resist_paralysis", "bufficon_resist_heldown",
        "bufficon_resist_defdown", "bufficon_bleed", "bufficon_resist_bleed", "bufficon_resist_stun",
        "bufficon_resist_sleep", "bufficon_Pressure", "bufficon_resist_move", "bufficon_resist_skill",
        "bufficon_resist_pressure", "bufficon_freeze", "bufficon_resist_freeze",
    ];

    /// <summary>The state of this name; 0 for none.</summary>
    public static ulong ParseBuffStateName(string stateName)
    {
        // The bound is MAX_STATE, not the length of the list: if it were larger, the index would
        // run past the end, and if smaller, the last names would never be found.
        for (int i = 0; i < MAX_STATE; i++)
        {
            // Case doesn't matter, so "Poison" matches "poison" at index 6 and gives 1UL << 6, or
            // 64. A null name matches nothing.
            if (buffStateName[i].Equals(stateName, StringComparison.OrdinalIgnoreCase))
            {
                return 1UL << i;
            }
        }
        // An unknown name gives no warning, so a caller sees a misspelt name only as 0.
        return NONE;
    }

    /// <summary>The same, but 0 for states to which nobody can become immune.</summary>
    public static ulong ParseLimitNegativeBuffStateName(string stateName) =>
        ParseBuffStateName(stateName) &
        (DEF_DOWN | PARALYSIS | POISON | STR_DOWN | STUN | SLEEP | DAMAGE_UP | BLEED | FREEZE);
}
