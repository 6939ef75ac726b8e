/*
 * Checks that a battle can be written to JSON and taken up again. The first test saves a whole
 * field, edits the text and asks LoadSnapshot whether it accepts the result. The other two carry a
 * single part, a fallen enemy and a poison effect, through Write and ParseJSONObject back into a
 * running battle. Each test builds its own Arena before it creates characters, since they stand in
 * that arena's field.
 */
namespace Lanterns.Tests.Logic;

public class SnapshotTests
{
    /// <summary>A damaged snapshot or one of another quest is ignored, and the battle starts from the beginning.</summary>
    [Theory]
    [InlineData("", "", true)]
    [InlineData("\"timestamp\":7", "\"timestamp\":8", false)]
    [InlineData("\"sectionIndex\":0", "\"sectionIndex\":1", false)]
    [InlineData("\"slot\":4", "\"slot\":9", false)]
    [InlineData("\"slot\":4", "\"slot\":1", false)]
    [InlineData("\"targetSlot\":[", "\"targetSlot\":[-1,", false)]
    [InlineData("{", "", false)]
    public void Only_a_sound_file_of_this_quest_is_taken_up(string found, string instead, bool isTakenUp)
    {
        using var arena = new Arena(("KZ_Skill", """{"skill":[{"id":1001,"modifier":{"AttackUP":10}}]}"""));
        Settings.Current = Settings.Current with { SnapshotKey = new('k', 32), SnapshotVector = new('v', 16) };
        KZ_QuestPrediction quest = KZ_QuestPrediction.Instance;
        quest.ParsePredictionJSONObject(Json.Parse("""{"id":5,"timestamp":7,"maxSection":1,"section":[{}]}"""));
        quest.isSnapshot = true;
        KZ_BattleCharacterClass one = arena.Character();
        arena.Character(102, 1);
        var effect = new KZ_SkillInstance(one, KZ_SkillTable.Instance.GetSkillDefine(1001));
        one.AddSuperSkillInstance(effect);
        arena.Field.AddSuperSkillInstance(KZ_Side.PLAYER_SIDE, effect);
        KZ_GlobalData player = KZ_GlobalData.instance!;
        // Three is the mark to look for: the count is set back to 0 before loading, so it is 3
        // again only if the file was taken up.
        player.turnCount = 3;
        arena.Field.SaveSnapshot(isDecode: false);
        Folder saved = arena.Game.Folders.Saved;
        Assert.DoesNotContain("slot", saved.ReadText(BattleField.SNAPSHOT_FILENAME)!, StringComparison.Ordinal);

        if (found.Length > 0)
        {
            // Without white space the patterns match however the text is laid out. Assert.Contains
            // guards against a row that would change nothing, and Replace alters each occurrence,
            // so the last row takes out every opening brace.
            string text = string.Concat(arena.Field.Snapshot().Where(static letter => !char.IsWhiteSpace(letter)));
            Assert.Contains(found, text, StringComparison.Ordinal);
            saved.Write(BattleField.SNAPSHOT_FILENAME, text.Replace(found, instead, StringComparison.Ordinal));
        }
        player.turnCount = 0;
        // The tuple is evaluated from left to right, so LoadSnapshot has run before turnCount is
        // read.
        Assert.Equal((isTakenUp, isTakenUp ? 3 : 0), (arena.Field.LoadSnapshot(), player.turnCount));
        Assert.Equal(isTakenUp, arena.Field.snapshotSkipSectionInit);
    }

    /// <summary>The game may be closed just while a defeated enemy is still fading.</summary>
    [Theory]
    [InlineData(0.2f, true)]
    [InlineData(3, false)]
    public void A_resumed_battle_still_brings_the_drops_of_fallen_enemies(float seconds, bool isDue)
    {
        using var arena = new Arena();
        // Called twice for slot 4: first for the enemy that falls, then for the one that takes
        // over its state, once RemoveChar has cleared the place.
        KZ_BattleCharacterClass Fresh() => arena.Field.NewEnemyCharacter(
            4, KZ_EnemyConfig.ParseJSONObject(Json.Parse("""{"id":501,"deadDrop":{"deadDropID":9,"itemID":1,"itemCount":1}}""")),
            KZ_EnemyTable.Instance.GetEnemyDefine(501, 1)!)!;
        KZ_BattleCharacterClass fallen = Fresh();
        fallen.Damage(fallen, 5000, isCritical: false, isKiller: false, isDestroyBarrier: false, default);
        arena.Step(seconds);
        string file = JsonWriter.Write(writer => KZ_CharSnapshot.Write(writer, fallen), forPeople: true);
        // Drops brought before the save are forgotten here. After 0.2 seconds drop 9 is still to
        // come and must follow the restore; after 3 it has come and must not come twice.
        arena.Field.deadDropSuccessList.Clear();
        arena.Field.RemoveChar(1, 4);

        KZ_CharSnapshot.ParseJSONObject(Json.Parse(file)).Restore(Fresh());
        arena.Step(3);

        Assert.Equal(isDue ? [9] : [], arena.Field.deadDropSuccessList);
    }

    [Fact]
    public void Poison_hurts_as_before_when_whoever_gave_it_has_left()
    {
        using var arena = new Arena(("KZ_Skill", """{"skill":[{"id":7,"turn":3,"modifier":{"Poison":10}}]}"""));
        KZ_BattleCharacterClass one = arena.Character(), enemy = arena.Enemy();
        var poison = new KZ_SkillInstance(enemy, KZ_SkillTable.Instance.GetSkillDefine(7));
        one.AddSuperSkillInstance(poison);
        arena.Field.RemoveChar(1, 4);
        // The second round saves an effect that itself came from a snapshot. Three turns of poison
        // outlast both rounds, so entry 0 is there to be written, and clearing leaves the restored
        // copy alone to take its 60.
        for (int saved = 0; saved < 2; saved++)
        {
            string file = JsonWriter.Write(
                writer => KZ_SkillSnapshot.Write(writer, one.superSkillInstanceList[0], KZ_Side.PLAYER_SIDE, arena.Field), forPeople: true);
            one.ClearSuperSkillInstance();
            one.AddSuperSkillInstance(KZ_SkillSnapshot.ParseJSONObject(Json.Parse(file)).NewInstance(arena.Field));
            one.ApplyTurnSkill();
        }

        Assert.Equal(3000 - 60 - 60, one.HP);
    }
}
