/*
 * Builds a running battle for tests out of a few small tables. The constructor writes the basic
 * tables and then the test's own, loads them, and makes the field last, so that characters and
 * enemies find their data when they are made. Tests then place fighters, give them effects or
 * attacks, and move time on with Step. Dice supplies the random draws, which a test sets before
 * the step that uses them.
 */
namespace Lanterns.Tests.Logic;

/// <summary>A small battle: two characters, two enemies, actions of one and of two blows, and whatever a test adds.</summary>
internal sealed class Arena : IDisposable
{
    private readonly TestGame test;

    public Arena(params (string Table, string Json)[] tables)
    {
        test = new(random: Dice);
        new Node("GlobalData", test.Root).Add<KZ_GlobalData>().syncRateUI2Enabled = true;
        // The test's tables come second, so one with the name of a basic table replaces that whole
        // file. Rows the test still needs, such as enemy 501, have to be listed in it again.
        foreach ((string name, string json) in Basics.Concat(tables))
        {
            test.Game.Folders.Shipped.Write(name + ".json", json);
        }
        Load(
            KZ_CharacterTable.Instance, KZ_LevelTable.Instance, KZ_SyncRateTable.Instance, KZ_HitDropTable.Instance,
            KZ_SkillTable.Instance, KZ_AbilityTable.Instance, KZ_EnemyTable.Instance, KZ_ActionTable.Instance,
            KZ_TerrainStateTable.Instance, KZ_BattleBodyEffectTable.Instance, KZ_ChainSkillFactorTable.Instance,
            KZ_ItemDataDefine.Instance);
        Field = new Node("Field", test.Root).Add<BattleField>();
    }

    /// <summary>
    /// Characters 101 and 102 have a row for level 50 alone. Enemy 501 has three levels: the second
    /// has 20000 life, enough to outlast several blows, and the third has defence 401 instead of
    /// 400.
    /// </summary>
    public static IReadOnlyList<(string Table, string Json)> Basics { get; } =
    [
        ("KZ_CharacterDefine", """
            {"character":[{"id":101,"element":"fire","type":2,"race":3,"sp":20,"skill":1001},
             {"id":102,"element":"light","type":5,"race":4,"sp":20},{"id":501,"element":"wood","race":7,"race2":12},
             {"id":502,"element":"dark","race":5}]}
            """),
        ("KZ_AllCharLevel", """
            {"101":[{"level":50,"hp":3000,"atk":1000,"def":400,"hel":500}],"102":[{"level":50,"hp":3000,"atk":1000,"def":400,"hel":500}]}
            """),
        ("KZ_SyncRateDefine", """
            {"sync":[{"charID":101,"maxAddHp2":40,"maxAddAtk2":20,"maxAddDef2":10,"maxAddHel2":5,
             "breakHp":50,"breakAtk":15,"breakDef":5,"breakSkill":[1011,1012]},{"charID":102}]}
            """),
        ("KZ_AllEnemyDefine", """
            {"501":{"enemy":[{"level":1,"hp":5000,"atk":600,"def":400,"overKill":300},{"level":2,"hp":20000,"atk":600,"def":400},
             {"level":3,"hp":5000,"atk":600,"def":401}]},"502":{"enemy":[{"level":1,"hp":20000,"atk":900,"def":400}]}}
            """),
        ("KZ_AllActionDefine", """
            {"101":{"action":[{"charID":101,"actionID":1,"position":2,"hit":[{"frame":10,"ratio":60},{"type":3,"frame":12,"ratio":100},{"frame":20,"ratio":40}]},
             {"charID":101,"actionID":2,"position":2,"hit":[{"frame":10,"ratio":100}]}]}}
            """),
    ];

    public Draws Dice { get; } = new();

    public BattleField Field { get; }

    public Game Game => test.Game;

    /// <summary>A character of level 50 without extras, except for what <paramref name="more"/> adds.</summary>
    public KZ_BattleCharacterClass Character(int id = 101, int slot = 4, Action<KZ_CharData>? more = null)
    {
        var data = new KZ_CharData { ID = id, level = 50, skillLevel = 1 };
        more?.Invoke(data);
        KZ_BattleCharacterClass made = Field.NewPlayerCharacter(slot, data, 0)!;
        // A cell gives its own bonus, such as 5 % attack in slot 7. Clearing it leaves the plain
        // numbers of the level table, whatever the slot.
        made.SetTerrainModifier(null);
        return made;
    }

    public KZ_BattleCharacterClass Enemy(int id = 501, int level = 1, int slot = 4) =>
        Field.NewEnemyCharacter(slot, null, KZ_EnemyTable.Instance.GetEnemyDefine(id, level)!)!;

    /// <summary>Puts an effect, written as in the data, on a character.</summary>
    public static KZ_SkillInstance Apply(
        KZ_BattleCharacterClass to, string modifiers, string members = "", KZ_BattleCharacterClass? by = null)
    {
        // Without a giver, the character counts as the giver of its own effect.
        var effect = new KZ_SkillInstance(by ?? to, Skill(modifiers, members));
        to.AddAndApplySupportInstance(effect);
        return effect;
    }

    /// <summary>
    /// The members stand before the modifier in the same braces, so they must be empty or end with
    /// a comma.
    /// </summary>
    public static KZ_SkillDefine Skill(string modifiers, string members = "") =>
        KZ_SkillDefine.ParseSkillJSONObject(Json.Parse($$"""{ {{members}} "modifier":{{modifiers}} }"""));

    public static KZ_AbilityDefine Ability(string function, string members = "") =>
        KZ_AbilityDefine.ParseAbilityJSONObject(Json.Parse($$"""{ {{members}} "function":{{function}} }"""));

    /// <summary>Lets a character attack, and waits until the attack is over.</summary>
    public void Attack(KZ_BattleCharacterClass by, KZ_BattleCharacterClass on, int actionID = 1, int skillID = 0)
    {
        by.ResetWaitState();
        by.Attack(KZ_ActionTable.Instance.GetAction(101, actionID)!, skillID, 0, 0, null, on.Node);
        // The action is taken from 101's list, whoever attacks. The check below makes an action
        // that hangs fail here and not in a later comparison.
        Step(3);
        Assert.Equal(KZ_CharacterState.CHAR_FINISH, by.state);
    }

    /// <summary>
    /// Time moves in ticks of 0.02 s, so 0.6 s makes 30. The quotient is rounded because it may
    /// come out just under a whole number, and a plain cast would then lose a tick.
    /// </summary>
    public void Step(float seconds) => test.Step((int)MathF.Round(seconds / 0.02f), 0.02f);

    public void Dispose() => test.Dispose();

    /// <summary>
    /// Starts every load first and then ticks the game, at most ten times, until all tables report
    /// that they are loaded.
    /// </summary>
    private void Load(params IGameTable[] tables)
    {
        foreach (IGameTable table in tables)
        {
            table.LoadData();
        }
        for (int i = 0; i < 10 && !Array.TrueForAll(tables, static table => table.loaded); i++)
        {
            test.Step();
        }
        Assert.All(tables, static table => Assert.True(table.loaded));
    }
}
