/*
 * Keeps the state of the ground for each slot and applies it to whoever stands there. Lay stores
 * new states and returns the slots it changed, which then have to go to UpdateTerrainStateEffect,
 * so that effects and attributes follow. States end through RemoveTerrain, whether they expire,
 * are removed or the wave is over. The Apply methods look a state up through StateUnder, which
 * gives null for combatants who resist it.
 */
namespace Lanterns.Logic;

/// <content>States of the ground, such as fire. Each slot can have one.</content>
public partial class BattleField
{
    /// <summary>By side and slot; null where there is none.</summary>
    public KZ_TerrainStateInstance?[][] terrainStateInstance { get; } =
        [new KZ_TerrainStateInstance?[Slots], new KZ_TerrainStateInstance?[Slots]];

    /// <summary>
    /// The running effects, with the same indexes as terrainStateInstance. An entry can be null
    /// although the slot has a state, if that state has no effect file or no particle was created.
    /// </summary>
    private readonly Node?[][] terrainStateObject = [new Node?[Slots], new Node?[Slots]];

    /// <summary>States that appear at certain turns of a wave. Only the party's side has them.</summary>
    public List<KZ_TerrainStateLauncher>[] terrainStateLauncherList { get; } = [[], []];

    public override void LaunchTerrainState(KZ_Side side, int terrainStateID)
    {
        // An ID below 1 stands for no state, so nothing is looked up.
        if (terrainStateID > 0)
        {
            UpdateTerrainStateEffect(side, Lay(side, KZ_TerrainStateTable.Instance.Find(terrainStateID)));
        }
    }

    /// <summary>At the start of a turn.</summary>
    public void TurnLaunchTerrainState(KZ_Side side)
    {
        int turn = Player.sectionTurnCount;
        // Gathers the slots of all launchers, so that each is updated once even if several cover
        // it. The state laid last is the one that stays.
        var updated = new HashSet<int>();
        foreach (KZ_TerrainStateLauncher launcher in terrainStateLauncherList[(int)side])
        {
            // The order of the tests matters: the cooldown only falls on turns that pass the first
            // two. A repeating launcher with a cooldown of 3 that fires on turn 2 counts 2, 1, 0
            // and fires again on turn 5. One that doesn't repeat gets past them only on its start
            // turn.
            if (turn < launcher.startTurn || (!launcher.isRepeat && turn > launcher.startTurn) ||
                --launcher.coolDownCounter > 0 || launcher.ID < 1)
            {
                continue;
            }
            updated.UnionWith(Lay(side, KZ_TerrainStateTable.Instance.Find(launcher.ID)));
            launcher.coolDownCounter = launcher.coolDown;
        }
        UpdateTerrainStateEffect(side, updated);
    }

    public void TerrainStateInstanceAddTurn(KZ_Side side)
    {
        for (int slot = 0; slot < Slots; slot++)
        {
            if (terrainStateInstance[(int)side][slot] is { } state)
            {
                // The turn is added before the check, so a state that runs out now is gone at
                // once, along with its effect on attributes.
                state.AddTurn(1);
                if (state.IsExpired())
                {
                    RemoveTerrain(side, slot);
                }
            }
        }
    }

    public override void RemoveTerrain(KZ_Side side, int slot)
    {
        if (terrainStateInstance[(int)side][slot] != null)
        {
            // Has to be null before the attributes are recalculated, or the old state would still
            // count.
            terrainStateInstance[(int)side][slot] = null;
            StopTerrainEffect(side, slot);
            RecalculateAttribute(side, slot);
        }
    }

    public override void RemoveAllTerrain(KZ_Side side)
    {
        for (int slot = 0; slot < Slots; slot++)
        {
            RemoveTerrain(side, slot);
        }
    }

    public override void RemoveAllNegativeTerrain(KZ_Side side)
    {
        for (int slot = 0; slot < Slots; slot++)
        {
            // An empty slot counts as 0 and is skipped. One negative bit is enough to remove a
            // state, whatever other bits it has.
            if (((terrainStateInstance[(int)side][slot]?.GetBuffStateType() ?? 0) & KZ_Modifier.ALL_NEGATIVE_STATE) != 0)
            {
                RemoveTerrain(side, slot);
            }
        }
    }

    /// <summary>Called before the enemies of the next wave appear.</summary>
    public void ClearAllTarrainState()
    {
        foreach (KZ_Side side in (KZ_Side[])[KZ_Side.PLAYER_SIDE, KZ_Side.ENEMY_SIDE])
        {
            // Launchers go as well, or they would lay states in the next wave. New ones must
            // therefore be added after this call.
            terrainStateLauncherList[(int)side].Clear();
            RemoveAllTerrain(side);
        }
    }

    public override void ApplyTerrainStateAlwaysModifier(
        KZ_BattleCharacterClass battleChar, KZ_ModifierProcessOrder processOrder) =>
        StateUnder(battleChar)?.ApplyAlways(battleChar, processOrder);

    public override void ApplyTerrainStateTurnModifier(KZ_BattleCharacterClass battleChar)
    {
        // The modifier is applied without a check here; ConditionValid decides only about the
        // flags that follow.
        StateUnder(battleChar)?.ApplyTurn(battleChar);
        ApplyTerrainStateBuffState(battleChar);
    }

    public override void ApplyTerrainStateSectionModifier(KZ_BattleCharacterClass battleChar)
    {
        StateUnder(battleChar)?.ApplySection(battleChar);
        ApplyTerrainStateBuffState(battleChar);
    }

    public override void ApplyTerrainStateBuffState(KZ_BattleCharacterClass battleChar)
    {
        if (StateUnder(battleChar) is { } state && state.ConditionValid(battleChar))
        {
            // Only adds bits. When a state ends, nothing here takes them back.
            battleChar.buffState |= state.GetBuffStateType();
        }
    }

    /// <summary>
    /// The state of a slot on the combatant's side. Null if there is none, or if it doesn't affect this combatant.
    /// </summary>
    public KZ_TerrainStateInstance? StateFor(KZ_BattleCharacterClass battleChar, int slot) =>
        terrainStateInstance[(int)battleChar.selfSide][slot] is { } state &&
        !state.terrainStateDefine.InResistCharList(battleChar.charID) &&
        !battleChar.IsResistTerrainState(state) && !battleChar.IsResistSkill(state)
            ? state
            : null;

    /// <summary>Updates the effects on the slots that have changed, and the values of those who stand there.</summary>
    protected void UpdateTerrainStateEffect(KZ_Side side, IEnumerable<int> updated)
    {
        // A set promises no order, so sorting keeps effects and recalculations in the same
        // sequence.
        foreach (int slot in updated.Order())
        {
            // The old effect has to stop before its entry is overwritten, or nothing would refer
            // to it any more.
            StopTerrainEffect(side, slot);
            if (terrainStateInstance[(int)side][slot]?.terrainStateDefine is { effectFile.Length: > 0 } define &&
                SpawnParticle(define.effectFile, isLoop: true) is { } effect)
            {
                effect.WorldPosition = charBasePos[(int)side][slot] + new Vector3(0, 0, 1.9f);
                terrainStateObject[(int)side][slot] = effect;
                StartParticle(effect, isLoop: true, isScaleUpStart: true);
            }
            // Also needed where no effect is shown, because the state itself has changed.
            RecalculateAttribute(side, slot);
        }
    }

    /// <returns>the slots that it covers now</returns>
    private HashSet<int> Lay(KZ_Side side, KZ_TerrainStateDefine define)
    {
        // With randomPos 0 the state covers every listed position. Otherwise that many are drawn,
        // and the same one can come up twice: two draws from 1, 2, 3 may both give 3 and cover
        // only slot 2. An empty list or a negative number covers nothing.
        IEnumerable<int> places = define.randomPos == 0
            ? define.posList
            : Enumerable.Range(0, Math.Max(0, define.posList.Count > 0 ? define.randomPos : 0))
                .Select(_ => define.posList[Random.Whole(0, define.posList.Count)]);
        var slots = new HashSet<int>();
        // The draws happen while this loop runs, so going through places a second time would draw
        // again.
        foreach (int slot in places.Select(static place => place - 1).Where(static slot => (uint)slot < Slots))
        {
            // Replaces whatever state was there. Laying the same one again gives a new instance,
            // which counts its turns afresh.
            terrainStateInstance[(int)side][slot] = new(define.ID);
            slots.Add(slot);
        }
        return slots;
    }

    private void StopTerrainEffect(KZ_Side side, int slot)
    {
        if (terrainStateObject[(int)side][slot] is { } effect)
        {
            StopEffectObject(effect);
            terrainStateObject[(int)side][slot] = null;
        }
    }

    private KZ_TerrainStateInstance? StateUnder(KZ_BattleCharacterClass battleChar) => StateFor(battleChar, battleChar.selfSlotID);
}
