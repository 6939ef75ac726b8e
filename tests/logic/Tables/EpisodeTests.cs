/*
 * Checks how drama scripts become lists of acts, which files a script needs beforehand, and when a
 * character's episode opens. Scripts go as text into the shared drama table, which is then asked
 * for its acts or its files. Episode conditions are parsed on their own and checked against a
 * player and the shared game data.
 */
using static Lanterns.Logic.DramaActType;

namespace Lanterns.Tests.Logic;

/// <summary>How scripts of scenes are read, and when characters tell them.</summary>
public class EpisodeTests
{
    /// <summary>
    /// The rows are read in English. A translation that follows the plain text takes its place, but
    /// one that comes first stays as an act of its own, so order in the script matters. The name
    /// "clear" is not replaced either: it is kept and the translated name follows it. A menu of
    /// true becomes a false act, and a scale without a third number gets 1 there, where a move gets
    /// 0.
    /// </summary>
    public static TheoryData<string, JX_DramaActBase[]> Sections => new()
    {
        { """{"content":"a","contentJP":"b","contentEN":"c"}""", [new JX_DramaActStr(CONTENT, "c")] },
        { """{"contentEN":"c","content":"a"}""", [new JX_DramaActStr(CONTENT, "c"), new JX_DramaActStr(CONTENT, "a")] },
        { """{"npcClearAll":0,"menu":true,"FRAME":1}""", [new JX_DramaActBool(NPC_CLEAR, true), new JX_DramaActBool(MENU, false), new JX_DramaActBool(POPUP_FRAME, true)] },
        { """{"npc3":{"moveX":[100,0],"scaleTo":[1,2]}}""", [new JX_DramaActVec3(NPC3_MOVEX, new(100, 0, 0)), new JX_DramaActVec3(NPC3_SCALE_TO, new(1, 2, 1))] },
        { """{"npc5":{"name":"clear","nameEN":"b"},"npc6":{"name":"c"}}""", [new JX_DramaActStr(NPC5, "clear"), new JX_DramaActStr(NPC5, "b")] },
    };

    [Theory]
    [MemberData(nameof(Sections))]
    public void A_section_is_a_list_of_acts(string section, JX_DramaActBase[] acts)
    {
        using var test = new TestGame();
        KZ_ProjectSetting.Instance.localization = KZ_Localization.English;
        JX_DramaTableClass.Instance.LoadFromString($$"""{"drama":[{{section}}]}""");
        // Acts are compared by value and in order, so a missing, additional or misplaced act fails
        // the row.
        Assert.Equal(acts, Assert.Single(JX_DramaTableClass.Instance.table).table);
    }

    /// <summary>
    /// Skin 0 leaves out the picture whose name has a gap for the skin; skin 3 fills it to
    /// CharFull/3. The word "clear" and the bgm bring no file, and a voice gets its folder only if
    /// it has none yet.
    /// </summary>
    [Theory]
    [InlineData(0, "DramaBG/Deck", "Voice/a", "Voice/b")]
    [InlineData(3, "DramaBG/Deck", "CharFull/3", "Voice/a", "Voice/b")]
    public void A_scene_brings_along_what_it_names(int skin, params string[] files)
    {
        using var test = new TestGame();
        JX_DramaTableClass.Instance.LoadFromString("""
            {"drama":[{"bg":"DramaBG/Deck","npc1":{"name":"CharFull/{0}"},"npc2":{"name":"clear"}},{"bg":"clear","voice":"a","bgm":"c"},{"voice":"Voice/b"}]}
            """);
        Assert.Equal(files, JX_DramaTableClass.Instance.GetPatchList(skin));
    }

    [Theory]
    [InlineData("""{"level":30}""", 29, false)]
    [InlineData("""{"level":30}""", 30, true)]
    [InlineData("""{"gainChar":8}""", 1, false)]
    [InlineData("""{"gainChar":7,"gainCharLevel":5}""", 1, true)]
    [InlineData("""{"gainChar":7,"gainCharLevel":6}""", 1, false)]
    [InlineData("""{"quest":1000}""", 1, true)]
    [InlineData("""{"quest":1001}""", 1, false)]
    public void An_episode_opens_when_all_is_as_it_wants(string episode, int level, bool opens)
    {
        using var test = new TestGame();
        KZ_GlobalData data = new Node("GlobalData", test.Game.World.SceneRoot).Add<KZ_GlobalData>();
        // The player handed to the check brings just the level. Characters and cleared quests come
        // from the shared data, which holds character 7 at level 5 and quest 1000. Limits include
        // their own value: level 5 meets 5 and fails 6.
        data.StoreNewCharacter(new() { UID = 1, ID = 7, level = 5 });
        data.AddClearQuest(1000);
        var condition = new JX_CharDramaCondition();
        condition.ParseCondition(Json.Parse(episode));
        Assert.Equal(opens, condition.Check(new() { level = level }));
    }
}
