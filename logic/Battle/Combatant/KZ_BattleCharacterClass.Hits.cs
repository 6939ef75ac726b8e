/*
 * Turns one hit of an action into effects on the screen and damage to those it reaches.
 * ProcDirectHitShotHit picks the slots, ProcActionHitByTargetSlot decides for each whether to
 * strike now or through HitLater, and DoActionHit works out the share and either strikes or sends
 * a projectile with Fly. Damage isn't calculated here: curActionDamageInfo must already hold the
 * totals for the slots. Skills that are not attacks, and hits on the user or its team, just show
 * an effect.
 */
namespace Lanterns.Logic;

/// <content>The hits of an action: whom they hit, when, and with which share of the damage.</content>
public sealed partial class KZ_BattleCharacterClass
{
    /// <summary>The delay from one slot of a row to the next, in seconds.</summary>
    private const float Ripple = 0.03f;

    /// <summary>
    /// X offsets are written for the player's side and flipped for enemies: 5 becomes -5.
    /// </summary>
    private float Mirror => IsPlayer ? 1 : -1;

    private void ProcDirectHitShotHit(KZ_ActionDefine action, KZ_HitDefine hit)
    {
        KZ_ActionArea area = action.actionArea;
        if (area == KZ_ActionArea.SINGLE)
        {
            ProcActionHitByTargetSlot(action, hit, targetSlotID, 0);
            return;
        }
        // The slots of an area are fixed, so ROW needs the offset of the row in which this
        // combatant stands. For other areas it is 0.
        int row = RowToAdd(area);
        ReadOnlySpan<int> slots = KZ_AreaTarget.slot(area);
        for (int i = 0; i < slots.Length; i++)
        {
            // Rows are struck one slot after another, the third after 2 * 0.03 = 0.06 seconds. In
            // a cross the first slot is struck at once and the others together 0.03 seconds later.
            float delay = area switch
            {
                KZ_ActionArea.ROW or KZ_ActionArea.ROW_1 or KZ_ActionArea.ROW_2 or KZ_ActionArea.ROW_3 => i * Ripple,
                KZ_ActionArea.CROSS when i > 0 => Ripple,
                _ => 0,
            };
            ProcActionHitByTargetSlot(action, hit, slots[i] + row, delay);
        }
    }

    private void ProcActionHitByTargetSlot(KZ_ActionDefine action, KZ_HitDefine hit, int slot, float delay)
    {
        Vector3 place = battleMain.GetCharBasePos((int)m_actionSide, slot);
        Node? target = battleMain.GetCharObject((int)m_actionSide, slot);
        // Leaves before any delay or damage is considered, so for such skills the ripple has no
        // effect.
        if (curSkillInstance != null && curSkillInstance.GetSkillType() != KZ_SkillType.ATTACK)
        {
            ProcActionSupport(action, hit, target);
            return;
        }
        if (hit.maxDelayFrame > 0)
        {
            // The cast to float keeps fractions of a second, which dividing whole numbers would
            // drop.
            delay += Random.Whole(0, hit.maxDelayFrame + 1) / (float)FramesPerSecond;
        }
        if (delay <= 0)
        {
            DoActionHit(action, hit, curActionDamageInfo[slot], slot, place, target);
        }
        else
        {
            StartTask(HitLater(action, hit, curActionDamageInfo[slot], slot, place, target, delay));
        }
    }

    /// <summary>
    /// An iterator can't have an "in" parameter, so the damage is passed by value, unlike in
    /// DoActionHit. It was read when the hit was launched, not when it lands.
    /// </summary>
    private IEnumerator HitLater(
        KZ_ActionDefine action, KZ_HitDefine hit, ActionDamageInfo damage, int slot, Vector3 place, Node? target, float delay)
    {
        yield return delay;
        DoActionHit(action, hit, damage, slot, place, target);
    }

    private void DoActionHit(
        KZ_ActionDefine action, KZ_HitDefine hit, in ActionDamageInfo damage, int slot, Vector3 place, Node? target)
    {
        // After a delay the node may have been destroyed, so this is checked before its component
        // is fetched.
        KZ_BattleCharacterClass? struck = target is { IsDestroyed: false } ? target.Get<KZ_BattleCharacterClass>() : null;
        // True for an empty slot as well as for a target that has faded out. Without
        // checkTargetExist the effect still plays at the empty place.
        if (hit.checkTargetExist && struck?.IsDisappear() != false)
        {
            return;
        }
        // The hit's part of the total, rounded down but at least 1: ratio 30 of 100 with 1000
        // damage gives 300, and ratio 10 of 100 with 7 damage gives 1. A hit with ratio 0 also
        // gets 1 here, which is why the ratio is tested again before damage is dealt.
        int share = Math.Max(1, (int)(hit.ratio * damage.totalDamage / action.totalRatio));
        Node? effect = SpawnHitEffect(hit);
        Vector3 point = place + Offset(hit);
        if (hit.type == KZ_HitType.SHOT_HIT)
        {
            // The projectile's arrival deals the damage, so with no effect to fly the hit ends
            // here.
            if (effect == null)
            {
                LogMissingEffect(action, hit);
                return;
            }
            effect.WorldPosition = Node.WorldPosition + new Vector3(Mirror * hit.startPosX, hit.startPosY, hit.startPosZ);
            Fly(effect, point, hit, share, damage, slot);
        }
        else
        {
            if (effect != null)
            {
                effect.WorldPosition = point;
            }
            if (hit.ratio > 0 && struck?.IsDisappear() == false)
            {
                struck.Damage(this, share, damage.isCritical, damage.isKiller, damage.isDestroyBarrier, point);
            }
        }
        // Particles are started after they have been placed, so that they don't appear elsewhere
        // first.
        StartIfParticle(hit, effect);
    }

    private void Fly(Node effect, Vector3 point, KZ_HitDefine hit, int share, ActionDamageInfo damage, int slot)
    {
        // The start is kept in a variable because the tween overwrites WorldPosition at each step.
        Vector3 from = effect.WorldPosition;
        Game.Tweens
            .Add(effect, hit.moveFrame / (float)FramesPerSecond, done => effect.WorldPosition = Vector3.Lerp(from, point, done))
            .With(Ease.Even)
            .Then(() =>
            {
                battleMain.StopEffectObject(effect);
                // The slot is looked up again on arrival, as its occupant may have faded out
                // during the flight.
                if (hit.ratio > 0 && CombatantAt(oppSide, slot) is { } struck && !struck.IsDisappear())
                {
                    struck.Damage(this, share, damage.isCritical, damage.isKiller, damage.isDestroyBarrier, point);
                }
            });
    }

    private void ProcSelfEffect(KZ_HitDefine hit)
    {
        if (SpawnHitEffect(hit) is { } effect)
        {
            effect.WorldPosition = Node.WorldPosition + new Vector3(Mirror * hit.startPosX, hit.startPosY, hit.startPosZ);
            StartIfParticle(hit, effect);
        }
    }

    private void ProcTeamEffect(KZ_ActionDefine action, KZ_HitDefine hit)
    {
        foreach (int slot in KZ_AreaTarget.slot(action.actionArea))
        {
            ProcActionSupport(action, hit, battleMain.GetCharObject((int)selfSide, slot));
        }
    }

    /// <summary>Only shows the effect on the target.</summary>
    private void ProcActionSupport(KZ_ActionDefine action, KZ_HitDefine hit, Node? target)
    {
        // A missing node, a missing component and a faded target all fail this test, so target
        // isn't null below.
        if (target?.Get<KZ_BattleCharacterClass>()?.IsDisappear() != false)
        {
            return;
        }
        if (SpawnHitEffect(hit) is not { } effect)
        {
            LogMissingEffect(action, hit);
            return;
        }
        effect.WorldPosition = target.WorldPosition + Offset(hit);
        StartIfParticle(hit, effect);
    }

    /// <summary>
    /// Null means that there is nothing to show: an empty particle name or a negative effect
    /// number. An effect number of 0 is valid.
    /// </summary>
    private Node? SpawnHitEffect(KZ_HitDefine hit)
    {
        if (hit.effectType == KZ_EffectType.PARTICLES)
        {
            return hit.particleName.Length > 0 ? battleMain.SpawnParticle(hit.particleName, isLoop: false) : null;
        }
        if (hit.effect < 0)
        {
            return null;
        }
        string file = KZ_BattleBodyEffectTable.Instance.GetEffectTable(battleCharID).GetEffectFile(hit.effectFileID);
        return battleMain.SpawnEffect(hit.noFlip ? KZ_Side.PLAYER_SIDE : selfSide, file, hit.effect, isLoop: false);
    }

    private Vector3 Offset(KZ_HitDefine hit)
    {
        // Scatters x and y on their own within the hit's range, then flips x. With posX 2 and
        // range 0.5, x lies between 1.5 and 2.5 for the player and between -2.5 and -1.5 for an
        // enemy. Depth isn't scattered.
        RandomSource chance = battleMain.ChanceOfLooks;
        float x = hit.posX + chance.Between(-hit.range, hit.range);
        return new(Mirror * x, hit.posY + chance.Between(-hit.range, hit.range), hit.posZ);
    }

    private void StartIfParticle(KZ_HitDefine hit, Node? effect)
    {
        if (hit.effectType == KZ_EffectType.PARTICLES && effect != null)
        {
            battleMain.StartParticle(effect, isLoop: false);
        }
    }

    private void LogMissingEffect(KZ_ActionDefine action, KZ_HitDefine hit) => KZ_Log.Error(
        $"Char ID:{charID} action:{action.actionID} hit:{Array.IndexOf(action.hit, hit)} create  effect FAIL. Please check!");
}
