/*
 * Checks quests as the server sends them: a prediction saved to the device and loaded back, and
 * the quest list's boosts, banners and conditions. The first test sets the key, saves, loads and
 * compares, then loads a missing file. The second sets the language before parsing, because the
 * banner is chosen while reading.
 */
namespace Lanterns.Tests.Logic;

public class QuestTests
{
    [Fact]
    public void A_quest_is_read_from_the_servers_answer_and_again_from_the_device()
    {
        using var device = new Device();
        KZ_GlobalData data = device.Start();
        // Key and vector must be in place before saving, since the prediction is written with them
        // and read back with the same pair.
        Settings.Current = Settings.Current with { QuestKey = new('k', 32), QuestVector = new('v', 16) };
        // The bare 7 is no section and the enemy with ID 0 is left out, so one of each remains.
        // Half counts as true for noCont but as false for spFull, so the two are converted by
        // different rules.
        Json reply = Json.Parse("""
            {"ID":5,"maxSection":2,"noCont":0.5,"spFull":0.5,"reward":{"rexp":9},"enemyGrowth":null,"section":[7,{
                "enemy":[{"id":0},{"id":30,"level":4,"deadDrop":{"itemID":101,"itemCount":2},"pos":7}],
                "terrainState":[{"id":3,"repeat":1,"startTurn":2}]}]}
            """);
        KZ_QuestPrediction.SaveJSONFile(reply, isDecode: false);
        KZ_QuestPrediction quest = KZ_QuestPrediction.Instance;
        quest.LoadJSONFile(KZ_QuestPrediction.PREDICTION_SAVE);

        Assert.True(quest.loaded && quest.IsValid() && quest.noCont && !quest.isSpFull);
        KZ_QuestSection section = Assert.Single(quest.sectionList);
        KZ_EnemyConfig enemy = Assert.Single(section.enemyList);
        Assert.Equal((30, 4, 7, 101), (enemy.ID, enemy.level, enemy.pos, enemy.deadDrop!.itemID));
        Assert.Equal((3, true, 9), (section.terrainStateLauncher[0].ID, section.terrainStateLauncher[0].isRepeat, quest.reward!.rankExp));
        // The saved text must not show the reply's plain words.
        Assert.DoesNotContain("enemy", device.Folders.Saved.ReadText(KZ_QuestPrediction.PREDICTION_SAVE)!, StringComparison.Ordinal);
        // A failed load clears the earlier quest, so nobody goes on with an old one.
        quest.LoadJSONFile("/missing");
        Assert.False(quest.loaded || quest.IsValid());
    }

    [Fact]
    public void Boosts_and_banners_of_a_quest_follow_date_and_language()
    {
        using var test = new TestGame();
        KZ_ProjectSetting.Instance.localization = KZ_Localization.Japanese;
        var quest = new KZ_QuestInfo();
        quest.ParseJSONObject(Json.Parse("""
            {"banner":"b","bannerJP":"jp","bannerEN":"en","upStartTime":"1-4-2021 0:0:0","upEndTime":"2021-04-30",
             "once":0.5,"singleEnter":0.9,"condition":{"charInList":[[101,102],5,[205]],"elementOnly":3,"noFrdSupport":1}}
            """));

        // The start is read day first. The end is written year first, does not fit that form and
        // stays at its default. The English banner comes last, yet the Japanese one holds.
        Assert.Equal(("jp", new DateTime(2021, 4, 1), default), (quest.banner, quest.upStartTime, quest.upEndTime));
        Assert.True(quest is { Once: true, singleEnter: false, Group: true } && !quest.IsFriendSupportAllowed());
        // The bare 5 is no list of characters and is skipped; a number where elementOnly wants a
        // list gives an empty one.
        Assert.Equal([[101, 102], [205]], quest.condition!.charInList!);
        Assert.Empty(quest.condition.elementOnly!);
    }
}
