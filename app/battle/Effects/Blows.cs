namespace Lanterns.App;

/// <summary>Shows hits, by their strength: a star where they land, flying bits, and a short freeze of both fighters.</summary>
public sealed class Blows : BattlePart
{
    private const float ByEnemy = 0.9f, Critical = 1.35f, BySkill = 1.5f;

    /// <summary>Seconds for which both fighters freeze.</summary>
    private const float Short = 0.04f, Long = 0.07f;

    /// <summary>With more hits than this, the oldest effect ends early.</summary>
    private const int Most = 20;

    /// <summary>The barrier of bosses in bodyEffects.json.</summary>
    private const int GoldBarrier = 2;

    private readonly List<KZ_BattleEffectParticle> recent = [];
    private KZ_BattleEffectParticle? rays;

    /// <param name="place">where the hit landed</param>
    public void Show(KZ_BattleCharacterClass by, KZ_BattleCharacterClass struck, Vector3 place, bool isCritical)
    {
        KZ_ActionDefine? action = by.curAction;
        bool isSkill = action?.actionID > 1, isAimedAt = struck.selfSlotID == by.targetSlotID;
        bool isFirst = by.curHit == 0, isLast = by.curHit >= (action?.hit.Length ?? 0) - 1;
        float power = struck.selfSide == KZ_Side.PLAYER_SIDE ? ByEnemy
            : isSkill && isAimedAt ? BySkill
            : isCritical ? Critical
            : 1;
        ShowStar(by, struck, place, power);
        if (isCritical)
        {
            Battle.Sounds.PlaySound("HitStrong");
        }
        if (isSkill && isFirst)
        {
            Battle.Effects.Show("SkillBits", by.element1, struck.Node.WorldPosition);
            if (isAimedAt)
            {
                Battle.Effects.Show("SkillWave", by.element1, struck.Node.WorldPosition);
                Battle.Sounds.PlaySound("Super1");
            }
        }
        if (isCritical && isAimedAt && rays?.isActive != true)
        {
            rays = Battle.Effects.Show("CriticalRays", by.element1, struck.Node.WorldPosition + new Vector3(0, 1.8f, 0.2f));
        }
        float hold = isSkill ? (isLast ? Long : 0) : (isCritical ? Long : Short);
        (by.look as FighterLook)?.Hold(hold);
        if (struck.look is FighterLook look)
        {
            look.Hold(hold);
            look.Recoil(power);
        }
    }

    /// <summary>Shows that a fighter's barrier has broken.</summary>
    public void BreakBarrier(KZ_BattleCharacterClass one)
    {
        if (one.look is FighterLook look)
        {
            KZ_Element colour = one.barrierEffect == GoldBarrier ? KZ_Element.ELE_LIGHT : KZ_Element.ELE_WATER;
            Battle.Effects.Show("BarrierBreaks", colour, look.Feet, Math.Max(look.Size, KZ_BattleEffectParticle.Smallest));
            Battle.Sounds.PlaySound("BarrierBreaks");
        }
    }

    /// <summary>Shows that a boss starts its announced attack: everything but its light gets dark.</summary>
    public void Gather(KZ_BattleCharacterClass boss)
    {
        Battle.Effects.Show("MasterGathers", boss.element1, boss.Node.WorldPosition).Node.SetParent(boss.Node, keepPlace: true);
        Battle.Sounds.PlaySound("MasterGathers");
    }

    private void ShowStar(KZ_BattleCharacterClass by, KZ_BattleCharacterClass struck, Vector3 place, float power)
    {
        recent.RemoveAll(static blow => !blow.isActive);
        if (recent.Count >= Most)
        {
            recent[0].Stop();
            recent.RemoveAt(0);
        }
        // Of several hits on one fighter, only the newest has a star, which would cover the others.
        foreach (KZ_BattleEffectParticle other in recent)
        {
            if (other.Target == struck)
            {
                other.LeaveOut(static part => part is Sprite);
            }
        }
        KZ_BattleEffectParticle blow = Battle.Effects.Show("Blow", by.element1, place, power);
        blow.Target = struck;
        recent.Add(blow);
    }
}
