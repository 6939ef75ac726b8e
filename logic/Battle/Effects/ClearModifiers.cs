/*
 * One-time effects that remove states, effect groups, terrain or skills. ClearingModifier and
 * WakingModifier take a mask of states, and the waking kind also lets the combatant act again. The
 * others hand OnceModifier a function of the source and the combatant it is applied to. Keys
 * connects the names in the data to the classes.
 */
namespace Lanterns.Logic;

/// <summary>Effects that end other effects.</summary>
internal static class ClearModifiers
{
    /// <summary>
    /// Only ClearSingleID reads its value, as the group to end. The other keys work by being there,
    /// so "ClearPoison": 0 clears poison too.
    /// </summary>
    public static readonly DataKeys<KZ_Modifier> Keys = new()
    {
        { "ClearAllNegative", static _ => new KZ_ClearAllNegative() },
        { "ClearAttackDown", static _ => new KZ_ClearAttackDown() },
        { "ClearDefenceDown", static _ => new KZ_ClearDefenceDown() },
        { "ClearHealDown", static _ => new KZ_ClearHealDown() },
        { "ClearPoison", static _ => new KZ_ClearPoison() },
        { "ClearBleed", static _ => new KZ_ClearBleed() },
        { "ClearNoMove", static _ => new KZ_ClearNoMove() },
        { "ClearNoSkill", static _ => new KZ_ClearNoSkill() },
        { "ClearPressure", static _ => new KZ_ClearPressure() },
        { "ClearParalysis", static _ => new KZ_ClearParalysis() },
        { "ClearStun", static _ => new KZ_ClearStun() },
        { "ClearSleep", static _ => new KZ_ClearSleep() },
        { "ClearFreeze", static _ => new KZ_ClearFreeze() },
        { "ClearSingleID", static value => new KZ_ClearSingleIDModifier(value.Int) },
        { "ClearTerrain", static _ => new KZ_ClearTerrainModifier() },
        { "ClearAllTerrain", static _ => new KZ_ClearAllTerrainModifier() },
        { "ClearAllNegativeTerrain", static _ => new KZ_ClearAllNegativeTerrainModifier() },
        { "EndAllOppositeSkill", static _ => new KZ_EndAllOppositeSkillModifier() },
    };
}

/// <param name="onlyIfFelt">keeps effects whose conditions don't hold at the moment</param>
public abstract class ClearingModifier(ulong cleared, bool onlyIfFelt = false)
    : KZ_Modifier(applyTime: KZ_ModifierApplyTime.ONCE)
{
    public sealed override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower)
    {
        // Without onlyIfFelt the states are cleared unasked, which also ends effects that are
        // dormant because their conditions don't hold. With it, a combatant that has nothing but
        // dormant ones keeps them.
        if (!onlyIfFelt || battleChar.HaveAbnormalState(cleared))
        {
            battleChar.ClearAbnormalState(cleared);
        }
    }
}

/// <summary>Ends states that keep a combatant from acting. It can act again at once.</summary>
public abstract class WakingModifier(ulong cleared) : KZ_Modifier(applyTime: KZ_ModifierApplyTime.ONCE)
{
    public sealed override void Apply(
        KZ_BattleCharacterBaseClass? sourceChar, KZ_BattleCharacterBaseClass battleChar, float addPower)
    {
        // Stops here for a combatant that isn't in the state, so that a needless cure doesn't
        // reset its wait state or touch its button.
        if (!battleChar.HaveAbnormalState(cleared))
        {
            return;
        }
        // The state must be gone before the wait state is reset and CanInputAction is asked, so
        // that both see the combatant as it is after the cure.
        battleChar.ClearAbnormalState(cleared);
        battleChar.ResetWaitState();
        // Only the player's fighters have a button, and it is updated only while CheckSide
        // confirms the player's side. CanInputAction decides whether it is enabled, because the
        // cured state needn't have been the only obstacle.
        if (battleChar.selfSide == KZ_Side.PLAYER_SIDE && battleChar.battleMain.CheckSide(KZ_Side.PLAYER_SIDE))
        {
            battleChar.battleMain.EnablePlayerButton(battleChar.selfSlotID, battleChar.CanInputAction());
        }
    }
}

/// <summary>
/// Clears by mask alone, without the reset of the wait state and the button update of a
/// WakingModifier.
/// </summary>
public sealed class KZ_ClearAllNegative() : ClearingModifier(ALL_NEGATIVE_STATE);

public sealed class KZ_ClearAttackDown() : ClearingModifier(STR_DOWN);

public sealed class KZ_ClearDefenceDown() : ClearingModifier(DEF_DOWN);

public sealed class KZ_ClearHealDown() : ClearingModifier(HEL_DOWN);

public sealed class KZ_ClearPoison() : ClearingModifier(POISON);

public sealed class KZ_ClearBleed() : ClearingModifier(BLEED);

/// <summary>
/// Like the next two, it leaves an effect in place while its conditions don't hold, so the effect
/// can still set in later.
/// </summary>
public sealed class KZ_ClearNoMove() : ClearingModifier(NO_MOVE, onlyIfFelt: true);

public sealed class KZ_ClearNoSkill() : ClearingModifier(NO_SKILL, onlyIfFelt: true);

public sealed class KZ_ClearPressure() : ClearingModifier(PRESSURE, onlyIfFelt: true);

/// <summary>
/// This and the next three free a combatant to act, hence the other base class.
/// </summary>
public sealed class KZ_ClearParalysis() : WakingModifier(PARALYSIS);

public sealed class KZ_ClearStun() : WakingModifier(STUN);

public sealed class KZ_ClearSleep() : WakingModifier(SLEEP);

public sealed class KZ_ClearFreeze() : WakingModifier(FREEZE);

/// <summary>Ends all effects of a group.</summary>
public sealed class KZ_ClearSingleIDModifier(int singleID) : OnceModifier((_, one) => one.ClearSingleIDSkill(singleID));

/// <summary>Clears the ground under its user.</summary>
public sealed class KZ_ClearTerrainModifier()
    : OnceModifier(static (source, one) => one.battleMain.RemoveTerrain(source.selfSide, source.selfSlotID));

/// <summary>
/// The side is that of the source, so the ground of the user's own side is cleared whoever the
/// effect is applied to.
/// </summary>
public sealed class KZ_ClearAllTerrainModifier()
    : OnceModifier(static (source, one) => one.battleMain.RemoveAllTerrain(source.selfSide));

/// <summary>
/// Also the source's own side, but limited to negative terrain.
/// </summary>
public sealed class KZ_ClearAllNegativeTerrainModifier()
    : OnceModifier(static (source, one) => one.battleMain.RemoveAllNegativeTerrain(source.selfSide));

/// <summary>Ends all lasting effects on the other side.</summary>
public sealed class KZ_EndAllOppositeSkillModifier()
    : OnceModifier(static (source, one) => one.battleMain.RemoveAllSkill(source.oppSide));
