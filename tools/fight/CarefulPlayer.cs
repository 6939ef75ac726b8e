using Lanterns.Logic;

namespace Lanterns.FightTool;

/// <summary>Plays a battle like a person who pays attention to certain things, using only what a player can see.</summary>
internal sealed class CarefulPlayer(Habits habits)
{
    /// <summary>
    /// Careful players heal one character below the first share of life, or all of them below the second. Below the third, a
    /// character guards instead of attacking.
    /// </summary>
    private const float Hurt = 0.45f, AllHurt = 0.7f, Weak = 0.5f;

    /// <summary>One order.</summary>
    public void Command(Fight fight)
    {
        if ((habits.HasFlag(Habits.Places) && StepAside(fight)) || (habits.HasFlag(Habits.Care) && UseThings(fight)))
        {
            return;
        }
        KZ_BattleCharacterClass[] ready = [.. fight.Living(KZ_Side.PLAYER_SIDE).Where(static one => one.CanInputAction())];
        if (habits.HasFlag(Habits.Skills) && Array.Find(ready, one => IsWorthASkill(fight, one)) is { } skilled)
        {
            fight.Aim(ChooseFor(fight, skilled));
            fight.SuperAttack(skilled);
        }
        else if (!fight.isCutIn && ready.Length > 0)
        {
            Strike(fight, ready);
        }
    }

    /// <summary>Whether a skill is ready and may be used.</summary>
    public static bool Shines(KZ_BattleCharacterClass one) =>
        one.MaxSP > 0 && one.IsSPFull() && !one.HaveAbnormalState(KZ_Modifier.NO_SKILL);

    private void Strike(Fight fight, KZ_BattleCharacterClass[] ready)
    {
        if (habits.HasFlag(Habits.Care) && Array.Find(ready, one => !one.isCharge && FearsABlow(fight, one)) is { } careful)
        {
            careful.Charge();
            return;
        }
        // Characters with an advantage attack first, before others defeat their target.
        KZ_BattleCharacterClass next = ready.MaxBy(one => Worth(one, ChooseFor(fight, one)))!;
        KZ_BattleCharacterClass target = ChooseFor(fight, next);
        fight.Aim(target);
        fight.CharAttack(next.selfSlotID, 1, target.Node);
    }

    private KZ_BattleCharacterClass ChooseFor(Fight fight, KZ_BattleCharacterClass one)
    {
        if ((habits & (Habits.Targets | Habits.Elements)) == 0)
        {
            fight.ClearTargetSelected();
            return fight.GetValidEnemyObject()!.Get<KZ_BattleCharacterClass>()!;
        }
        // Among equal targets, the one that the game would choose by itself.
        return BattleField.enemySpawnSlot.Select(slot => fight.At(KZ_Side.ENEMY_SIDE, slot)).OfType<KZ_BattleCharacterClass>()
            .Where(static enemy => enemy.NotDead()).MaxBy(enemy => Worth(one, enemy))!;
    }

    private float Worth(KZ_BattleCharacterClass one, KZ_BattleCharacterClass enemy)
    {
        float worth = 1;
        if (habits.HasFlag(Habits.Elements))
        {
            worth *= one.GetElementPower(enemy);
        }
        if (habits.HasFlag(Habits.Targets))
        {
            // How much of the enemies' attack this blow removes: helpers are defeated before their boss.
            float blow = Math.Max(1, one.Atk - (enemy.Def / 2)) * worth * enemy.DamageFactor;
            worth = enemy.Atk * Math.Min(1, blow / Math.Max(1, enemy.newHP));
            worth *= enemy.charDefine.type1 == KZ_UnitType.HEALER || enemy.isCharge ? 1.6f : 1;
            worth *= enemy.newHP < 1 ? 0.1f : 1;
        }
        return worth;
    }

    private bool IsWorthASkill(Fight fight, KZ_BattleCharacterClass one)
    {
        if (!Shines(one))
        {
            return false;
        }
        bool heals = KZ_SkillTable.Instance.GetSkillDefine(one.action2SkillID).skillType == KZ_SkillType.HEAL;
        return !heals || !habits.HasFlag(Habits.Care) || fight.Living(KZ_Side.PLAYER_SIDE).Average(Life) < AllHurt ||
            fight.Living(KZ_Side.PLAYER_SIDE).Any(static member => Life(member) < Hurt);
    }

    /// <summary>Moves a character off harmful ground if a better cell is free.</summary>
    private static bool StepAside(Fight fight)
    {
        foreach (KZ_BattleCharacterClass one in fight.Living(KZ_Side.PLAYER_SIDE))
        {
            if (one.CanInputAction() && !one.HaveAbnormalState(KZ_Modifier.NO_MOVE) && Hurts(fight, one.selfSlotID) &&
                Free(fight).Where(slot => !Hurts(fight, slot)).OrderBy(slot => Math.Abs(slot - one.selfSlotID))
                    .Cast<int?>().FirstOrDefault() is { } better)
            {
                fight.DoUpdateChar(one.selfSlotID, better);
                return true;
            }
        }
        return false;
    }

    private static IEnumerable<int> Free(Fight fight) =>
        Enumerable.Range(0, BattleField.Slots).Where(slot => fight.At(KZ_Side.PLAYER_SIDE, slot) == null);

    /// <summary>Whether the cell is harmful now, or will be hit by an announced attack.</summary>
    private static bool Hurts(Fight fight, int slot) => Announced(fight)[slot]
        || ((fight.terrainStateInstance[0][slot]?.GetBuffStateType() ?? 0) & KZ_Modifier.ALL_NEGATIVE_STATE) != 0;

    private static bool[] Announced(Fight fight, Func<KZ_BattleCharacterClass, bool>? by = null)
    {
        var struck = new bool[BattleField.Slots];
        foreach (KZ_BattleCharacterClass enemy in fight.Living(KZ_Side.ENEMY_SIDE).Where(by ?? (static _ => true)))
        {
            enemy.MarkAnnounced(struck);
        }
        return struck;
    }

    /// <summary>
    /// Weak characters guard against every announced or charging attack, all others only against those of bosses: everybody who
    /// can move away has already done so.
    /// </summary>
    private static bool FearsABlow(Fight fight, KZ_BattleCharacterClass one) =>
        Announced(fight, static enemy => IsMaster(enemy))[one.selfSlotID]
        || (Life(one) < Weak && (Announced(fight)[one.selfSlotID] || fight.Living(KZ_Side.ENEMY_SIDE).Any(static enemy => enemy.isCharge)));

    /// <summary>Uses healing items on the weakest character, and saves items that make the party stronger for bosses.</summary>
    private static bool UseThings(Fight fight)
    {
        KZ_BattleCharacterClass? worst = fight.Living(KZ_Side.PLAYER_SIDE).Where(static one => Life(one) < Hurt).MinBy(Life);
        KZ_BattleCharacterClass? anybody = fight.Living(KZ_Side.ENEMY_SIDE).Any(IsMaster)
            ? fight.Living(KZ_Side.PLAYER_SIDE).First() : null;
        for (int place = 0; place < fight.itemCarry.Length; place++)
        {
            bool isFood = KZ_ItemDataDefine.Instance.Find(fight.itemCarry[place].itemID)?.skillType == KZ_SkillType.HEAL;
            if ((isFood ? worst : anybody) is { } one && fight.IsOfUse(place, one))
            {
                return fight.UseItem(place, one);
            }
        }
        return false;
    }

    private static bool IsMaster(KZ_BattleCharacterClass enemy) => enemy.charDefine.size > 1;

    private static float Life(KZ_BattleCharacterClass one) => (float)one.HP / Math.Max(1, one.MaxHP);
}
