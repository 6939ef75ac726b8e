/*
 * Applies one hit to this combatant. Damage rounds the amount, lets Take split it between barrier
 * and HP, then handles death, overkill, drops and SP, and at last sends reflected damage back
 * through the attacker's ReflectDamage. That method shares Take but leaves at least 1 HP and
 * reflects nothing itself, so two reflecting combatants can't go on forever. With isEditing,
 * barrier and HP stay as they are, while numbers, SP for the attacker and reflection still happen.
 */
namespace Lanterns.Logic;

/// <content>What happens when a hit lands.</content>
public sealed partial class KZ_BattleCharacterClass
{
    /// <summary>Two hits within this many seconds make a spark.</summary>
    public const float SPARK_TIME = 0.05f;
    public const int MAX_DAMAGE = int.MaxValue;

    /// <summary>
    /// Real time of the latest hit or reflected damage. Damage compares with it first and
    /// overwrites it only near its end.
    /// </summary>
    public double lastDamageTime;
    /// <summary>
    /// Set at the first overkill, so that later hits on the body don't give the reward again.
    /// </summary>
    public bool isOverkill;

    public void Damage(
        KZ_BattleCharacterClass sourceChar, float sourceDamage, bool isCritical, bool isKiller, bool isDestroyBarrier,
        Vector3 pos)
    {
        int amount = Whole(sourceDamage);
        double now = Game.Clock.RealTime;
        ShowHit();
        battleMain.ShowHit(sourceChar, this, pos, isCritical);
        Vector3 place = Node.WorldPosition;
        if (!isEditing)
        {
            (int lastHP, int lastOverkill, bool hadBarrier) = (HP, curOverkill, barrier > 0);
            Take(amount, isDestroyBarrier);
            if (KZ_Log.IsVerbose)
            {
                KZ_Log.Log($">>>>> CharID: {charID} Damage: {amount} barrier: {barrier} HP: {HP}");
            }
            if (HP < 1)
            {
                // HP is 0 or negative here, so subtracting it adds the surplus: 30 HP and 100
                // damage give -70, and curOverkill rises by 70. A later hit on the body starts
                // from 0 HP and adds its whole amount. The sum is made in long because it can
                // exceed an int.
                curOverkill = (int)Math.Min(int.MaxValue, (long)curOverkill - HP);
                HP = 0;
                SetPlayerDeadState();
            }
            ShowBarrierLoss(hadBarrier);
            if (!IsPlayer)
            {
                // Runs after the death check because the overkill test needs the HP and
                // curOverkill that this hit has produced. A hit 0.04 s after the last one is a
                // spark, one 0.06 s after it isn't.
                OnEnemyHit(sourceChar, now <= lastDamageTime + SPARK_TIME, place);
            }
            if (isCritical)
            {
                battleMain.SpawnHitText(KZ_HitTextType.CRITICAL, pos.X, pos.Y, pos.Z, isRandomPos: false);
            }
            if (isKiller)
            {
                SpawnParticleEffect(KZ_BattleMainBaseClass.KILLER_EFFECT, new(0, 3, 0));
            }
            ReportHP(lastHP, lastOverkill);
            OnPlayerHit();
        }
        AddSPForHit(sourceChar);
        battleMain.SpawnHitNum(amount, place.X, place.Y, place.Z, isCritical);
        lastDamageTime = now;
        if (damageReflection > 0)
        {
            // Based on the full amount, including what the barrier absorbed or what went beyond
            // the remaining HP.
            sourceChar.ReflectDamage(this, sourceChar.reflectDamageFactor * damageReflection * amount);
        }
    }

    /// <summary>Takes damage from its own attack, which the target reflects. This can't kill it.</summary>
    public void ReflectDamage(KZ_BattleCharacterClass sourceChar, float sourceDamage)
    {
        int amount = Whole(sourceDamage);
        if (!isEditing)
        {
            (int lastHP, bool hadBarrier) = (HP, barrier > 0);
            Take(amount, isDestroyBarrier: false);
            if (KZ_Log.IsVerbose)
            {
                KZ_Log.Log($">>>>> CharID: {charID} Reflect Damage: {amount} barrier: {barrier} HP: {HP}");
            }
            // If something else has killed it in the meantime, it stays dead.
            HP = state == KZ_CharacterState.CHAR_DEAD ? 0 : Math.Max(1, HP);
            ShowBarrierLoss(hadBarrier);
            ReportHP(lastHP, curOverkill);
            OnPlayerHit();
        }
        // Here sourceChar is the one who reflects, so a player can gain SP from being attacked.
        AddSPForHit(sourceChar);
        Vector3 place = Node.WorldPosition;
        battleMain.SpawnReflectHitNum(amount, place.X, place.Y, place.Z);
        // Reflected damage counts as a hit for the spark test: a hit on this enemy within
        // SPARK_TIME after it makes a spark.
        lastDamageTime = Game.Clock.RealTime;
    }

    /// <summary>
    /// Caps first, because a float this large doesn't fit into an int. Halves go to the even
    /// neighbour: 2.5 becomes 2, 3.5 becomes 4.
    /// </summary>
    private static int Whole(float damage) =>
        damage >= MAX_DAMAGE ? MAX_DAMAGE : (int)MathF.Round(damage, MidpointRounding.ToEven);

    private static void AddSPForHit(KZ_BattleCharacterClass sourceChar)
    {
        if (sourceChar.IsPlayer && sourceChar.abilityFactor.attackHitAddSP > 0)
        {
            sourceChar.AddSP(sourceChar.abilityFactor.attackHitAddSP);
        }
    }

    /// <summary>Even damage that breaks through a barrier is reduced by it.</summary>
    private void Take(int amount, bool isDestroyBarrier)
    {
        // Without a barrier, or when the hit destroys it, the whole amount reaches HP. HP may go
        // below 0 here; the callers need that surplus or correct it.
        if (barrier < 1 || isDestroyBarrier)
        {
            barrier = 0;
            HP = (int)Math.Max(int.MinValue, (long)HP - amount);
            return;
        }
        barrier -= amount;
        if (barrier < 0)
        {
            // Only 70 % of what the barrier can't hold gets through, rounded down: barrier 10 and
            // damage 15 leave 5, which costs 3 HP.
            HP -= (int)(-barrier * 0.7f);
            barrier = 0;
        }
    }

    private void ShowBarrierLoss(bool hadBarrier)
    {
        // The caller notes hadBarrier before Take, so this runs only for the hit that uses the
        // barrier up.
        if (hadBarrier && barrier == 0)
        {
            UpdateBarrier();
            battleMain.ShowBrokenBarrier(this);
        }
    }

    private void OnPlayerHit()
    {
        if (IsPlayer)
        {
            battleMain.ShakeButton(selfSlotID);
            if (abilityFactor.defenceHitAddSP > 0)
            {
                AddSP(abilityFactor.defenceHitAddSP);
            }
        }
    }

    private void OnEnemyHit(KZ_BattleCharacterClass sourceChar, bool isSpark, Vector3 place)
    {
        if (isSpark)
        {
            battleMain.SpawnHitText(KZ_HitTextType.FUSION, place.X, place.Y + 5, place.Z, isRandomPos: false);
        }
        // HP has to be checked too, because the limit can be 0; then any kill is an overkill.
        if (!isOverkill && curOverkill >= (enemyDefine?.overKill ?? 0) && HP < 1)
        {
            isOverkill = true;
            battleMain.SpawnHitText(KZ_HitTextType.OVERKILL, place.X, place.Y + 7, place.Z, isRandomPos: false);
            if (enemyConfig?.overkillDrop is { } drop)
            {
                battleMain.PlayOverkillEffect();
                if (drop.overkillID > 0)
                {
                    battleMain.AddOverkillSuccess(drop.overkillID);
                    SpawnDeadOverkillDrop(drop, isOverkill: true);
                }
            }
        }
        ProcHitSparkDrop(sourceChar, isSpark);
    }
}
