namespace Lanterns.Logic;

/// <content>Kept in a file, and taken up again. The scene writes its own things around this.</content>
public partial class BattleField
{
    /// <summary>How far the battle is.</summary>
    public void WriteProgress(JsonWriter writer) => writer
        .Add("questID", Quest.ID).Add("timestamp", Quest.timestamp)
        .Add("sectionIndex", curBattleSectionIndex).Add("curSide", (int)curSide).Add("battleState", (int)battleState)
        .Add("turnCount", Player.turnCount).Add("timePass", Player.timePass).Add("continueCount", Player.continueCount)
        .Add("sectionTurnCount", Player.sectionTurnCount);

    /// <summary>Everybody, the effects on them, and the ground.</summary>
    public void WriteFighters(JsonWriter writer)
    {
        writer
            .Array("playerSkill", playerSuperSkillInstanceList, (w, effect) =>
                w.Item(w => KZ_SkillSnapshot.Write(w, effect, KZ_Side.PLAYER_SIDE, this)))
            .Array("enemySkill", enemySuperSkillInstanceList, (w, effect) =>
                w.Item(w => KZ_SkillSnapshot.Write(w, effect, KZ_Side.ENEMY_SIDE, this)))
            .Array("team", All(KZ_Side.PLAYER_SIDE), static (w, one) => w.Item(w => KZ_CharSnapshot.Write(w, one)))
            .Array("enemy", All(KZ_Side.ENEMY_SIDE), static (w, one) => w.Item(w => KZ_CharSnapshot.Write(w, one)))
            .Array("playerTerrainStateLauncher", terrainStateLauncherList[0].Where(static one => one.ID > 0), static (w, one) =>
                w.Item(w => w.Add("id", one.ID).Add("coolDownCounter", one.coolDownCounter)));
        WriteGround(writer, "playerTerrainState", "id", KZ_Side.PLAYER_SIDE);
        WriteGround(writer, "enemyTerrainState", "ID", KZ_Side.ENEMY_SIDE);
    }

    /// <summary>Brings a wave whose combatants stand in their places to where it was.</summary>
    public void Restore(KZ_BattleSnapshot snapshot)
    {
        (Player.turnCount, Player.sectionTurnCount) = (snapshot.turnCount, snapshot.sectionTurnCount);
        Player.timePass = snapshot.timePass;
        RestoreSpawnEnemy(snapshot);
        RestoreSide(KZ_Side.PLAYER_SIDE, snapshot.playerSkillList, snapshot.charList);
        RestoreSide(KZ_Side.ENEMY_SIDE, snapshot.enemySkillList, snapshot.enemyList);
        foreach ((KZ_TerrainStateLauncher launcher, KZ_TerrainStateLauncherSnapshot saved) in
            terrainStateLauncherList[0].Zip(snapshot.playerTerrainStateLauncherList))
        {
            launcher.coolDownCounter = saved.coolDownCounter;
        }
        RestoreGround(KZ_Side.PLAYER_SIDE, snapshot.playerTerrainStateList);
        RestoreGround(KZ_Side.ENEMY_SIDE, snapshot.enemyTerrainStateList);
        SyncTargetHP();
        snapshotSkipSectionInit = true;
    }

    /// <summary>Those that were called during the fight.</summary>
    private void RestoreSpawnEnemy(KZ_BattleSnapshot snapshot)
    {
        foreach (KZ_CharSnapshot saved in snapshot.enemyList)
        {
            if ((uint)saved.slot < Slots && At(KZ_Side.ENEMY_SIDE, saved.slot) == null && saved.motherCharID != 0 &&
                KZ_EnemyTable.Instance.GetEnemyDefine(saved.charID, saved.level) is { } define)
            {
                NewEnemyCharacter(saved.slot, null, define);
                InitAbility(KZ_Side.ENEMY_SIDE, saved.slot);
            }
        }
    }

    private void RestoreSide(KZ_Side side, List<KZ_SkillSnapshot> effects, List<KZ_CharSnapshot> combatants)
    {
        foreach (KZ_SkillSnapshot saved in effects)
        {
            KZ_SupportInstance effect = saved.NewInstance(this);
            AddSuperSkillInstance(side, effect);
            saved.targetSlot.ForEach(slot => At(side, slot)?.AddSuperSkillInstance(effect));
        }
        RecalculateAttribute(side);
        foreach (KZ_CharSnapshot saved in combatants)
        {
            if (At(side, saved.slot) is { } one)
            {
                saved.Restore(one);
                UpdateBuffIcon(one);
            }
        }
    }

    private void WriteGround(JsonWriter writer, string name, string id, KZ_Side side) => writer.Array(
        name, Enumerable.Range(0, Slots).Where(slot => terrainStateInstance[(int)side][slot] is { ID: > 0 }), (w, slot) =>
        {
            KZ_TerrainStateInstance state = terrainStateInstance[(int)side][slot]!;
            w.Item(w => w.Add("slot", slot).Add(id, state.ID).Add("curTurn", state.curTurn));
        });

    private void RestoreGround(KZ_Side side, List<TerrainStateSnapshot> saved)
    {
        TerrainStateSnapshot[] known = [.. saved.Where(static state => (uint)state.Slot < Slots)];
        foreach (TerrainStateSnapshot state in known)
        {
            terrainStateInstance[(int)side][state.Slot] = state.ID > 0 ? new(state.ID) { curTurn = state.Turn } : null;
        }
        UpdateTerrainStateEffect(side, known.Select(static state => state.Slot));
    }
}
