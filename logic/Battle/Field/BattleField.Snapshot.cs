namespace Lanterns.Logic;

/// <content>
/// Saves the battle each turn, so that it can be resumed if the game was closed. To resume it, call <see cref="LoadSnapshot"/>
/// before creating the combatants, and <see cref="Restore"/> afterwards.
/// </content>
public partial class BattleField
{
    public const string SNAPSHOT_FILENAME = "/KZ_TempData2.dat";

    /// <summary>The saved battle that is being resumed; null for a new one.</summary>
    public KZ_BattleSnapshot? snapshot;

    public bool snapshotLoaded => snapshot != null;

    private static (string Key, string Vector) SnapshotKey =>
        (Settings.Current.SnapshotKey, Settings.Current.SnapshotVector);

    public override void SaveSnapshot(bool isDecode)
    {
        if (Player.battleSnapshotEnabled)
        {
            SecretFile.Write(SNAPSHOT_FILENAME, Snapshot(), isDecode ? null : SnapshotKey);
        }
    }

    public override bool LoadSnapshot()
    {
        ResumeFrom(Player.battleSnapshotEnabled && Quest.isSnapshot
            ? SecretFile.Read(Game.Folders.Saved, SNAPSHOT_FILENAME, SnapshotKey)
            : default);
        return snapshotLoaded;
    }

    /// <summary>
    /// Called when the battle and its quest are over. Ignores errors, so that nobody loses their rewards because of a locked
    /// file.
    /// </summary>
    public static void DeleteSnapshot()
    {
        Game.Current.Folders.Saved.Discard(KZ_QuestPrediction.PREDICTION_SAVE);
        Game.Current.Folders.Saved.Discard(SNAPSHOT_FILENAME);
    }

    /// <summary>The current state of the battle, as JSON.</summary>
    public string Snapshot() => JsonWriter.Write(
        writer =>
        {
            WriteProgress(writer);
            WriteFighters(writer);
            GainsSnapshot.Write(writer, this, lying);
            WriteOwn(writer);
        },
        forPeople: true);

    /// <summary>
    /// Resumes a saved battle. If the data doesn't fit the quest, nothing changes and the battle starts from the beginning.
    /// </summary>
    protected void ResumeFrom(Json json)
    {
        snapshot = null;
        snapshotSkipSectionInit = false;
        if (!json.IsObject)
        {
            return;
        }
        KZ_BattleSnapshot saved = KZ_BattleSnapshot.ParseSnapshotJSONObject(json);
        if (!saved.IsOf(Quest))
        {
            KZ_Log.Error("Error : snapshot is not valid");
            return;
        }
        snapshot = saved;
        snapshotSkipSectionInit = true;
        // A fight is resumed before the login, which tells the rest of the account.
        Player.ParseSystemEnabledFlag(saved.switches);
        Player.weaponData.RemoveAll(weapon => saved.weapons.Exists(one => one.UID == weapon.UID));
        Player.weaponData.AddRange(saved.weapons);
        curBattleSectionIndex = saved.sectionIndex;
        curBattleSection = Quest.sectionList[saved.sectionIndex];
        (Player.turnCount, Player.sectionTurnCount, Player.timePass) = (saved.turnCount, saved.sectionTurnCount, saved.timePass);
        (Player.continueCount, Player.bossDamage, Player.curParty) = (saved.continueCount, saved.bossDamage, saved.curParty);
        (Player.recordPlayerUID, Player.liveDefaultPlayerUID) = (saved.recordPlayerUID, saved.liveDefaultPlayerUID);
        if (saved.assist?.data.UID != Player.curAssist?.data.UID)
        {
            // If it is the same player, keep the account's data: it has more, such as the name.
            Player.curAssist = saved.assist;
        }
        chainSuperFactor = saved.chainSuperFactor;
        chainSkillCharIDList.Clear();
        chainSkillCharIDList.AddRange(saved.chainSkillCharIDList);
        saved.Gains.Restore(this, lying);
    }

    /// <summary>
    /// Restores all combatants: first their effects, then their HP, which depends on them. Does nothing in a new battle.
    /// </summary>
    protected void Restore()
    {
        if (snapshot is not { } saved)
        {
            return;
        }
        RestoreSpawnEnemy(saved);
        foreach ((KZ_TerrainStateLauncher launcher, KZ_TerrainStateLauncherSnapshot kept) in
            terrainStateLauncherList[0].Where(static one => one.ID > 0).Zip(saved.playerTerrainStateLauncherList))
        {
            launcher.coolDownCounter = kept.coolDownCounter;
        }
        RestoreGround(KZ_Side.PLAYER_SIDE, saved.playerTerrainStateList);
        RestoreGround(KZ_Side.ENEMY_SIDE, saved.enemyTerrainStateList);
        RestoreEffects(KZ_Side.PLAYER_SIDE, saved.playerSkillList);
        RestoreEffects(KZ_Side.ENEMY_SIDE, saved.enemySkillList);
        (KZ_CharSnapshot Saved, KZ_BattleCharacterClass One)[] everybody =
        [
            .. Pairs(KZ_Side.PLAYER_SIDE, saved.charList),
            .. Pairs(KZ_Side.ENEMY_SIDE, saved.enemyList),
        ];
        Array.ForEach(everybody, static pair => pair.Saved.Restore(pair.One));
        RecalculateAttribute(KZ_Side.PLAYER_SIDE);
        RecalculateAttribute(KZ_Side.ENEMY_SIDE);
        // Abilities may have healed somebody in the meantime.
        Array.ForEach(everybody, static pair => pair.Saved.RestoreLife(pair.One));
        lying.ForEach(loot => ShowLoot(loot, charBasePos[1][enemySpawnSlot[0]]));
    }

    /// <summary>Writes the progress of the battle.</summary>
    private void WriteProgress(JsonWriter writer)
    {
        writer
            .Add("UID", Player.playerData.UID).Add("checksum", Player.playerData.checksum)
            .Add("complete", 0).Add("uploaded", 0)
            .Add("questID", Quest.ID).Add("timestamp", Quest.timestamp)
            .Add("sectionIndex", curBattleSectionIndex).Add("curSide", (int)curSide).Add("battleState", (int)battleState)
            .Add("turnCount", Player.turnCount).Add("timePass", Player.timePass).Add("continueCount", Player.continueCount)
            .Add("recordPlayerUID", Player.recordPlayerUID).Add("sectionTurnCount", Player.sectionTurnCount)
            .Add("liveDefaultPlayerUID", Player.liveDefaultPlayerUID).Add("curParty", Player.curParty)
            .Add("bossDamage", Player.bossDamage).Add("chainSuperFactor", chainSuperFactor)
            .Array("chainSkillCharID", chainSkillCharIDList)
            .Object("switches", static switches => switches
                .Add("charWeaponEnabled", Player.charWeaponEnabled ? 1 : 0).Add("abilityEnabled", Player.abilityEnabled ? 1 : 0)
                .Add("sectionKeepSkillEnabled", Player.sectionKeepSkillEnabled ? 1 : 0))
            .Array("weapons", Player.weaponData.Where(weapon => All(KZ_Side.PLAYER_SIDE).Any(one => one.UID == weapon.equipCharUID)),
                static (list, weapon) => list.Item(weapon.Write));
        if (Player.partyData.ElementAtOrDefault(Player.curParty) is { } party)
        {
            writer.Object("party", party.Write);
        }
        writer.Object("assist", static writer =>
        {
            if (Player.curAssist is { } assist)
            {
                writer
                    .Add("friend", assist.@friend ? 1 : 0).Add("UID", assist.data.UID)
                    .Object("leaderChar", assist.data.leaderChar.Write).Object("leaderChar2", assist.leaderChar2.Write);
            }
        });
    }

    /// <summary>Writes all combatants, their effects, and the ground.</summary>
    private void WriteFighters(JsonWriter writer)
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

    /// <summary>Lets derived classes write more, which they can read from <see cref="KZ_BattleSnapshot.json"/>.</summary>
    protected virtual void WriteOwn(JsonWriter writer)
    {
    }

    /// <summary>Creates enemies that others had summoned.</summary>
    private void RestoreSpawnEnemy(KZ_BattleSnapshot saved)
    {
        foreach (KZ_CharSnapshot one in saved.enemyList)
        {
            if (At(KZ_Side.ENEMY_SIDE, one.slot) == null && one.motherCharID != 0 &&
                KZ_EnemyTable.Instance.GetEnemyDefine(one.charID, one.level) is { } define)
            {
                NewEnemyCharacter(one.slot, null, define);
                InitAbility(KZ_Side.ENEMY_SIDE, one.slot);
            }
        }
    }

    private IEnumerable<(KZ_CharSnapshot Saved, KZ_BattleCharacterClass One)> Pairs(KZ_Side side, List<KZ_CharSnapshot> saved) =>
        saved.Select(kept => (Saved: kept, One: At(side, kept.slot)!)).Where(static pair => pair.One?.charID == pair.Saved.charID);

    private void RestoreEffects(KZ_Side side, List<KZ_SkillSnapshot> effects)
    {
        foreach (KZ_SkillSnapshot saved in effects)
        {
            KZ_SupportInstance effect = saved.NewInstance(this);
            AddSuperSkillInstance(side, effect);
            saved.targetSlot.ForEach(slot => At(side, slot)?.AddSuperSkillInstance(effect));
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
        foreach (TerrainStateSnapshot state in saved)
        {
            terrainStateInstance[(int)side][state.Slot] = state.ID > 0 ? new(state.ID) { curTurn = state.Turn } : null;
        }
        UpdateTerrainStateEffect(side, saved.Select(static state => state.Slot));
    }
}
