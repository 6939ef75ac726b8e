/*
 * Supplies the quest and the tables from which StoryTests plays its fights. Arena takes the tables
 * when it is created, and the quest text is parsed after that, before the party is seated. The
 * pieces refer to each other by number: a quest enemy's id and level choose its row in
 * KZ_AllEnemyDefine, and its name, element and skill stand under the same id in
 * KZ_CharacterDefine. The figures feed the log that StoryTests compares line by line, so a change
 * here can call for a change in the expected story.
 */
namespace Lanterns.Tests.Logic;

/// <summary>The data for one fight: round figures, and one example of each rule that decides battles.</summary>
internal static class StoryBook
{
    /// <summary>
    /// Three waves, as maxSection says. Places count from 1 and show in the log as E2 and E5; where
    /// pos is left out, the log has the enemy at E5. The second wave's Moth is level 2 and so has
    /// 4000 life instead of 7600. Money 5 and soul 3 are the worth of one drop: 11 and 2 drops make
    /// the 55 and 6 that StoryTests expects. Overkill drop 7 brings two of item 1, dead drop 8 an
    /// egg. Ground 2 lies under place 7 for the first turn alone.
    /// </summary>
    public const string Quest = """
        {"id":1, "maxSection":3, "drop":{"money":5, "soul":3}, "section":[
          {"enemy":[{"id":502, "level":1, "pos":5, "overkillDrop":{"overkillID":7, "itemID":1, "itemCount":2}},
             {"id":501, "level":1, "pos":2}],
           "terrainState":[{"id":2, "startTurn":1, "coolDown":1}]},
          {"enemy":[{"id":502, "level":2, "deadDrop":{"deadDropID":8, "eggID":1, "eggLevel":1}}]},
          {"enemy":[{"id":503, "level":1}]}]}
        """;

    /// <summary>
    /// An actionAlias borrows another character's actions: Brook, Fern and Lamp move like 1, Moth
    /// and Queen like 501. The party's action 1 splits its blow into 60 and 40 per cent, so 950
    /// lands as 570 and 380; skills go with action 2, a single hit. The rates 9 and 1 favour Toad's
    /// action 2, but its cooldownTurn makes it rest after use, and the story shows 2, 1, 2 in the
    /// first three turns. Queen's actionCount gives her one action above half her life and two
    /// below.
    /// </summary>
    public static IReadOnlyList<(string Table, string Json)> Tables { get; } =
    [
        ("KZ_CharacterDefine", """
            {"character":[
              {"id":1, "name":"Ember", "element":"fire",  "type":1, "race":1, "sp":2, "ability":[1],   "skill":1, "rare":2},
              {"id":2, "name":"Brook", "element":"water", "type":5, "race":1, "sp":2, "ability":[1],   "skill":2, "actionAlias":1},
              {"id":3, "name":"Fern",  "element":"wood",  "type":1, "race":2, "sp":2, "ability":[1,2], "skill":3, "actionAlias":1,
               "leaderSkill":11},
              {"id":4, "name":"Lamp",  "element":"light", "type":6, "race":2, "sp":2, "ability":[3],   "skill":4, "actionAlias":1,
               "leaderSkill":12},
              {"id":501, "name":"Toad",  "element":"water", "type":4, "race":7, "skill":51},
              {"id":502, "name":"Moth",  "element":"dark",  "type":4, "race":7, "actionAlias":501},
              {"id":503, "name":"Queen", "element":"light", "type":5, "race":8, "skill":53, "actionAlias":501, "ability":[4,5,6]}]}
            """),
        ("KZ_AllCharLevel", """
            {"1":[{"level":1, "hp":3000, "atk":1000, "def":200, "hel":400}],
             "2":[{"level":1, "hp":3000, "atk":1000, "def":200, "hel":400}],
             "3":[{"level":1, "hp":3000, "atk":1000, "def":200, "hel":400}],
             "4":[{"level":1, "hp":2000, "atk":500, "def":200, "hel":800}]}
            """),
        ("KZ_SyncRateDefine", "{}"),
        ("KZ_AllActionDefine", """
            {"1":{"action":[
               {"charID":1, "actionID":1, "position":2, "hit":[{"frame":6, "ratio":60}, {"frame":9, "ratio":40}]},
               {"charID":1, "actionID":2, "position":2, "hit":[{"frame":6, "ratio":100}]}]},
             "501":{"action":[
               {"charID":501, "actionID":1, "position":1, "moveFrame":12, "hit":[{"frame":6, "ratio":100}]},
               {"charID":501, "actionID":2, "position":2, "hit":[{"frame":6, "ratio":100}]}]}}
            """),
        ("KZ_Skill", """
            {"skill":[
              {"id":1, "type":"attack", "target":"enemy", "power":200, "modifier":{"DefenceDown":50}, "turn":2},
              {"id":2, "type":"attack", "target":"enemy", "modifier":{"Bleed":10}, "turn":9, "singleID":9},
              {"id":3, "type":"attack", "target":"enemy", "hitFunction":{"override":{"CriticalUp":50}}},
              {"id":4, "type":"heal", "target":"team", "apply":"once", "modifier":{"Heal":100},
               "postFunction":{"type":"support", "target":"team", "modifier":{"AttackUP":20}, "turn":3}}]}
            """),
        ("KZ_SkillLeader", """
            {"leader":[{"id":11, "modifier":{"HPUP":10, "RegenFixed":50}},
              {"id":12, "targetCondition":{"element":"fire"}, "modifier":{"AttackUP":10}}]}
            """),
        ("KZ_SkillTerrain", """
            {"terrain":[{"id":21, "target":"team", "modifier":{"DefenceUP":10}}, {"id":22, "target":"self", "modifier":{"HealUP":9}}]}
            """),
        ("KZ_SkillBoss", """
            {"enemy":[
              {"id":51, "type":"support", "target":"enemy", "modifier":{"Sleep":1}, "turn":9},
              {"id":53, "type":"support", "target":"self", "apply":"once", "modifier":{"Barrier":100}}]}
            """),
        ("KZ_Ability", """
            {"ability":[
              {"id":1, "function":{"TurnAddFixedSP":1}},
              {"id":2, "type":"attack", "targetCondition":{"element":"water"}, "function":{"AttackDamageUp":20}},
              {"id":3, "function":{"SectionAddFixedSP":1}},
              {"id":4, "type":"defence", "targetCondition":{"race":1}, "function":{"DefenceDamageDown":10}},
              {"id":5, "selfCondition":{"HPUnder":50}, "function":{"DamageReflection":0.1}},
              {"id":6, "type":"defence", "function":{"excessDamageProtect":{"protectValue":5000, "topValue":500}}}]}
            """),
        ("KZ_TerrainState", """
            {"terrain":[{"id":1, "pos":[7,8,9], "turn":2, "modifier":{"DefenceDown":50, "BleedFixed":100}},
              {"id":2, "pos":7, "turn":1, "modifier":{"AttackUP":10}}]}
            """),
        ("KZ_HitDropDefine", """
            {"hitDrop":{"1":{"ss":1}, "2":{"rs":1}, "3":{"money":1}}, "sparkDrop":{"1":{"bss":1}, "2":{"soul":1}}}
            """),
        ("KZ_ItemDefine", """{"item":[{"id":1}]}"""),
        ("KZ_AllEnemyDefine", """
            {"501":{"enemy":[{"level":1, "hp":3500, "atk":600, "def":200, "overKill":300, "hitDrop":2, "sparkDrop":1, "action":1}],
               "action":{"1":{"action":[{"id":2, "rate":9, "cooldownTurn":2}, {"id":1, "rate":1}]}}},
             "502":{"enemy":[{"level":1, "hp":7600, "atk":600, "def":200, "hitDrop":3, "sparkDrop":2, "action":1},
                {"level":2, "hp":4000, "atk":600, "def":200, "overKill":5000, "hitDrop":2, "sparkDrop":1, "action":1}],
               "action":{"1":{"action":[{"id":1, "rate":9, "charge":1, "sectionMax":1, "next":7}, {"id":1, "label":7, "rate":1}]}}},
             "503":{"enemy":[{"level":1, "hp":12000, "atk":1800, "def":200, "hel":1000, "hitDrop":1, "sparkDrop":1, "action":1}],
               "action":{"1":{"action":[
                 {"id":2, "rate":90, "sectionMax":1, "terrainState":1},
                 {"id":1, "rate":90, "startAliveTurn":2, "sectionMax":1, "spawn":{"id":501, "level":1, "pos":[1,3]}},
                 {"id":1, "rate":1}],
                 "actionCount":[{"count":1, "rate":1, "hpAbove":50}, {"count":2, "rate":1, "hpUnder":50}]}}}}
            """),
    ];
}
