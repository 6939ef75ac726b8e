/*
 * Checks the rules of a battle one at a time: barriers, death and revival, drops, choice of
 * targets, grounds, cells, chains and the party's title. Most tests use the arena's field, act on
 * it directly, and step time only where an effect needs it to finish. Those that need members
 * which BattleField keeps to its subclasses make a Yard, a field of their own, and put their
 * fighters on that. Expected numbers rest on the arena's basic tables unless a test replaces them.
 */
namespace Lanterns.Tests.Logic;

public class BattleRuleTests
{
    /// <summary>
    /// Of what gets past a barrier 70 % counts: 150 on 100 leaves 50, which costs 35. A blow that
    /// breaks barriers empties even one of 500 and costs its full 80. Halves go to the even number,
    /// so 12.5 costs 12 and 13.5 costs 14.
    /// </summary>
    [Theory]
    // barrier, blow, breaks barriers -> barrier, life lost
    [InlineData(100, 150, false, 0, 35)]
    [InlineData(100, 100, false, 0, 0)]
    [InlineData(500, 80, true, 0, 80)]
    [InlineData(500, 80, false, 420, 0)]
    [InlineData(0, 12.5f, false, 0, 12)]
    [InlineData(0, 13.5f, false, 0, 14)]
    public void A_barrier_takes_a_blow_and_softens_what_gets_through(int before, float damage, bool breaks, int after, int lost)
    {
        using var arena = new Arena();
        KZ_BattleCharacterClass one = arena.Character(), enemy = arena.Enemy();
        one.SetBarrier(before);
        one.Damage(enemy, damage, isCritical: false, isKiller: false, breaks, default);

        Assert.Equal((after, 3000 - lost), (one.barrier, one.HP));
    }

    [Fact]
    public void An_overkill_drops_more_and_the_enemy_fades()
    {
        using var arena = new Arena();
        KZ_BattleCharacterClass one = arena.Character(), enemy = arena.Enemy();
        enemy.HP = 100;
        enemy.Damage(one, 450, isCritical: false, isKiller: false, isDestroyBarrier: false, default);
        // 450 on 100 life leaves 350 over, which passes the 300 that the table asks for at level
        // 1.
        Assert.Equal((0, 350, true, KZ_CharacterState.CHAR_DEAD), (enemy.HP, enemy.curOverkill, enemy.isOverkill, enemy.state));

        // Healing must not bring back the dead: life is still 0 below.
        enemy.AddHP(50);
        // While something still refers to the body, it stays, however long it has been dead. Once
        // the count is 0 it fades within 0.6 s.
        enemy.refCount = 1;
        arena.Step(1);
        Assert.Equal((0, false), (enemy.HP, enemy.IsDisappear()));
        enemy.refCount = 0;
        arena.Step(0.6f);
        Assert.True(enemy.IsDisappear());

        enemy.Revive(isFullHP: false);
        // A revival without full life gives a fifth: 1000 of 5000. It also has to switch the node
        // on again, which fading had taken away.
        Assert.Equal((1000, KZ_CharacterState.CHAR_WAIT, true), (enemy.HP, enemy.state, enemy.Node.Active));
    }

    /// <summary>The server also counts it only once.</summary>
    [Fact]
    public void A_revived_enemy_drops_nothing_when_defeated_again()
    {
        using var arena = new Arena();
        KZ_BattleCharacterClass enemy = arena.Field.NewEnemyCharacter(
            4, KZ_EnemyConfig.ParseJSONObject(Json.Parse("""{"id":501,"deadDrop":{"deadDropID":9,"eggID":101}}""")),
            KZ_EnemyTable.Instance.GetEnemyDefine(501, 1)!)!;
        for (int death = 0; death < 2; death++)
        {
            enemy.Damage(enemy, 5000, isCritical: false, isKiller: false, isDestroyBarrier: false, default);
            arena.Step(1);
            // Position 5 is slot 4, counted from one, so the spawn lands on the fallen enemy and
            // revives it in place; the same object dies again in the next round.
            arena.Field.SpawnChar(KZ_Side.ENEMY_SIDE, 502, KZ_EnemySpawn.ParseJSONObject(Json.Parse("""{"id":501,"level":1,"pos":5}""")));
            arena.Step(1);
            Assert.True(enemy.NotDead());
        }

        // Two deaths, one egg: what the enemy carried was given out the first time.
        Assert.Single(arena.Field.eggDropList);
    }

    /// <summary>Players should not waste blows on a body, unless it still holds a chest.</summary>
    [Theory]
    [InlineData("", 2)]
    [InlineData("""{"id":501,"overkillDrop":{"overkillID":5,"itemID":1}}""", 4)]
    public void Blows_go_on_to_the_next_when_the_chosen_one_has_fallen(string carries, int struck)
    {
        using var arena = new Arena();
        // A second field on the same node, as the choice of a target can only be set from a
        // subclass.
        Yard field = arena.Field.Node.Add<Yard>();
        KZ_BattleCharacterClass NewEnemy(int slot) => field.NewEnemyCharacter(
            slot, carries.Length > 0 ? KZ_EnemyConfig.ParseJSONObject(Json.Parse(carries)) : null,
            KZ_EnemyTable.Instance.GetEnemyDefine(501, 1)!)!;
        KZ_BattleCharacterClass chosen = NewEnemy(4);
        NewEnemy(2);
        field.Choose(4);
        chosen.refCount = 1; // Somebody is still attacking it, so it can't fade.
        // Exactly its whole life, so nothing is left over and an overkill chest has not dropped
        // yet. That is why the body stays the target when it carries one.
        chosen.Damage(chosen, 5000, isCritical: false, isKiller: false, isDestroyBarrier: false, default);

        Assert.Equal(struck, field.GetValidEnemyObject()!.Get<KZ_BattleCharacterClass>()!.selfSlotID);
    }

    [Fact]
    public void A_ground_comes_by_itself_lasts_its_turns_and_is_felt_by_whom_it_touches()
    {
        using var arena = new Arena(("KZ_TerrainState", """
            {"a":[{"id":3,"pos":[5,99],"turn":2,"modifier":{"AttackUP":10},"resistChar":102}]}
            """));
        KZ_BattleCharacterClass one = arena.Character(), other = arena.Character(102, 1);
        BattleField field = arena.Field;
        // Starts on turn 2 and comes again 3 turns later, on turn 5. With 2 turns of life it is
        // there on 2, 3, 5 and 6.
        field.terrainStateLauncherList[0].Add(new() { ID = 3, startTurn = 2, coolDown = 3, isRepeat = true });
        string felt = "";
        for (int turn = 1; turn <= 6; turn++)
        {
            KZ_GlobalData.instance!.sectionTurnCount = turn;
            // Grounds that already lie there age before new ones come; the other way round, a new
            // ground would lose a turn on the turn it appears.
            field.TerrainStateInstanceAddTurn(KZ_Side.PLAYER_SIDE);
            field.TurnLaunchTerrainState(KZ_Side.PLAYER_SIDE);
            // The ground adds 10 % to 1000. Any other number gives a question mark, so a wrong
            // bonus can't pass for a missing one.
            felt += one.Atk == 1100 ? "x" : one.Atk == 1000 ? "." : "?";
        }

        // The first stands in slot 4, which is position 5 of the ground. The second stands in slot
        // 1 and is also named in resistChar, so its attack stays at 1000.
        Assert.Equal((".xx.xx", 1000), (felt, other.Atk));
    }

    [Fact]
    public void An_action_always_ends_and_its_chain_strikes_together()
    {
        using var arena = new Arena();
        KZ_BattleCharacterClass one = arena.Character(), other = arena.Character(102, 7), enemy = arena.Enemy(502);
        // Without a target the action still has to run to its end, or the turn would wait for it.
        one.Attack(KZ_ActionTable.Instance.GetAction(101, 1)!, 0, 0, 0, null, null);
        arena.Step(1);
        Assert.Equal(KZ_CharacterState.CHAR_FINISH, one.state);

        arena.Field.SwitchBattleSide(KZ_Side.PLAYER_SIDE);
        one.FillSP();
        arena.Field.SuperAttack(one);
        arena.Step(0.6f);
        arena.Field.SuperAttack(other);
        arena.Step(0.6f);
        // 1.2 s after the first call nothing has started, since the second call began the wait
        // anew. The skill points are already spent by then.
        Assert.Equal((KZ_CharacterState.CHAR_WAIT, 0), (one.state, one.SP));
        arena.Step(0.6f);
        Assert.Equal([101, 102], arena.Field.chainSkillCharIDList);
        Assert.Equal((KZ_CharacterState.CHAR_ACTION, false), (one.state, arena.Field.isCutIn));
        // The chain has begun, but no blow has landed yet.
        Assert.Equal(20000, enemy.HP);

        other.FillSP();
        arena.Field.SuperAttack(other);
        arena.Step(0.6f);
        Assert.True(arena.Game.Tweens.IsPaused);
        // The super attack holds the tweens. Destroying the field in the middle of it has to let
        // them go, or they would stay paused after the battle.
        arena.Field.Node.Destroy();
        Assert.False(arena.Game.Tweens.IsPaused);
    }

    /// <summary>
    /// The limit belongs to the first choice: a tank goes for slot 7 up to 80 and for slot 1 above
    /// it. A ranger has the same limit with the slots exchanged, and a mage has even chances.
    /// </summary>
    [Theory]
    [InlineData(KZ_UnitType.TANK, 80, 7)]
    [InlineData(KZ_UnitType.TANK, 81, 1)]
    [InlineData(KZ_UnitType.RANGER, 80, 1)]
    [InlineData(KZ_UnitType.RANGER, 81, 7)]
    [InlineData(KZ_UnitType.MAGE, 50, 7)]
    [InlineData(KZ_UnitType.MAGE, 51, 1)]
    public void Enemies_go_for_the_front_and_archers_for_the_back(KZ_UnitType type, float draw, int slot)
    {
        using var arena = new Arena();
        arena.Character(slot: 1);
        arena.Character(slot: 7);
        arena.Dice.NextBetween.Enqueue(draw);

        Assert.Equal(slot, arena.Field.GetValidPlayerCharObjectByUnitType(type)!.selfSlotID);
    }

    [Theory]
    // -> skill points, life, money, souls, experience
    [InlineData(KZ_DropType.S_STONE, 1, 0, 0, 0, 0)]
    [InlineData(KZ_DropType.BS_STONE, 2, 0, 0, 0, 0)]
    [InlineData(KZ_DropType.R_STONE, 0, 125, 0, 0, 0)]
    [InlineData(KZ_DropType.BR_STONE, 0, 250, 0, 0, 0)]
    [InlineData(KZ_DropType.MONEY, 0, 0, 5, 0, 0)]
    [InlineData(KZ_DropType.SOUL, 0, 0, 0, 5, 0)]
    [InlineData(KZ_DropType.EXP, 0, 0, 0, 0, 5)]
    public void Drops_go_to_characters_who_can_use_them(KZ_DropType type, int sp, int hp, int money, int souls, int exp)
    {
        using var arena = new Arena();
        Yard yard = new Node("Yard", arena.Game.World.SceneRoot).Add<Yard>();
        KZ_BattleCharacterClass[] crew = [.. new[] { 1, 4, 7 }.Select(slot =>
            yard.NewPlayerCharacter(slot, new() { ID = 101, level = 50, skillLevel = 1 }, 0)!)];
        // With the first and the last full of skill points, only the one in the middle has room
        // for a stone. It is also the only one that is hurt.
        crew[0].FillSP();
        (crew[1].HP, crew[1].baseAttr.Hel) = (1000, 500);
        crew[2].FillSP();
        // The cell of slot 4 would raise healing from 500 to 525. Without it a small stone gives a
        // quarter of 500, which is 125, and a big one 250.
        Array.ForEach(crew, static one => one.SetTerrainModifier(null));
        yard.SpawnDrop((int)type, 5, 1, default);
        // Drops count only once they are collected and have had time to arrive.
        yard.Gather();
        arena.Step(1);

        Assert.Equal((sp, 1000 + hp), (crew[1].SP, crew[1].HP));
        Assert.Equal([money, souls, exp], yard.battleReward);
    }

    [Theory]
    [InlineData(0.04f, 1)]
    [InlineData(0.06f, 0)]
    public void Blows_that_meet_make_a_spark(float seconds, int sparks)
    {
        using var arena = new Arena(
            ("KZ_HitDropDefine", """{"hitDrop":{"1":{"money":1}},"sparkDrop":{"1":{"soul":1}}}"""),
            ("KZ_AllEnemyDefine", """{"501":{"enemy":[{"level":1,"hp":5000,"hitDrop":1,"sparkDrop":1}]}}"""));
        KZ_QuestPrediction.Instance.drop = new() { money = 1, soul = 1 };
        Yard yard = new Node("Yard", arena.Game.World.SceneRoot).Add<Yard>();
        KZ_BattleCharacterClass one = yard.NewPlayerCharacter(4, new() { ID = 101, level = 50 }, 0)!;
        KZ_BattleCharacterClass enemy = yard.NewEnemyCharacter(4, null, KZ_EnemyTable.Instance.GetEnemyDefine(501, 1)!)!;
        arena.Step(1);
        Strike();
        // One step of exactly this length, so that the gap between the blows is the one given:
        // 0.04 s is close enough for a spark and 0.06 s is not.
        arena.Game.Step(seconds);
        Strike();
        yard.Gather();
        arena.Step(1);

        // The first blow drops money in both cases. The second drops a soul instead if it makes a
        // spark, and money again if it doesn't.
        Assert.Equal([2 - sparks, sparks, 0], yard.battleReward);

        void Strike() => enemy.Damage(one, 10, isCritical: false, isKiller: false, isDestroyBarrier: false, default);
    }

    [Fact]
    public void The_players_title_helps_the_whole_party()
    {
        using var arena = new Arena(
            ("KZ_SkillPlayer", """{"player":[{"id":4001,"modifier":{"AttackUP":10}}]}"""),
            ("KZ_PlayerTitleTable", """{"playerTitle":[{"id":0},{"id":3,"skill":4001}]}"""));
        KZ_GlobalData data = KZ_GlobalData.instance!;
        // The arena doesn't load this table; asking for the instance sets it up, and the step
        // below gives it time to load.
        _ = KZ_PlayerTitleTable.Instance;
        arena.Step(0.1f);
        KZ_BattleCharacterClass one = arena.Character(), other = arena.Character(102, 7), enemy = arena.Enemy();
        (data.PlayerTitleEnabled, data.playerData.playerTitle) = (true, 3);
        arena.Field.InitPlayerSkill();
        arena.Field.RecalculateAttribute(KZ_Side.PLAYER_SIDE);
        Assert.Equal((1100, 1100, 600), (one.Atk, other.Atk, enemy.Atk));

        data.playerData.playerTitle = 0;
        arena.Field.InitPlayerSkill();
        arena.Field.RecalculateAttribute(KZ_Side.PLAYER_SIDE);
        // Title 0 has no skill. The bonus goes away, so setting up the player's skill again
        // replaces the old one and doesn't add to it.
        Assert.Equal(1000, one.Atk);
    }

    [Fact]
    public void Moving_to_another_cell_brings_its_bonus()
    {
        using var arena = new Arena();
        KZ_BattleCharacterClass one = arena.Character(slot: 0), other = arena.Character(102, 7);
        // The target cell is taken, so the two change places.
        arena.Field.DoUpdateChar(0, 7);
        Assert.Equal((7, 1050, 400), (one.selfSlotID, one.Atk, one.Def));
        // 400 with 5 % more would be 420; 419 fits a product that falls just short of it and is
        // cut to a whole number.
        Assert.Equal((0, 1000, 419), (other.selfSlotID, other.Atk, other.Def));

        // Slot 4 is empty this time, so nobody comes back in exchange and slot 0 is left empty.
        arena.Field.DoUpdateChar(0, 4);
        Assert.Equal((4, 1000, 400, 525), (other.selfSlotID, other.Atk, other.Def, other.Hel));
        Assert.Null(arena.Field.At(KZ_Side.PLAYER_SIDE, 0));
    }

    /// <summary>That is what the player has paid for.</summary>
    [Fact]
    public void A_party_that_is_called_back_has_all_its_life_and_its_skills_ready()
    {
        using var arena = new Arena();
        KZ_BattleCharacterClass[] party = [arena.Character(), arena.Character(102, 1)];
        KZ_BattleCharacterClass enemy = arena.Enemy();
        Array.ForEach(party, one => one.Damage(enemy, 5000, isCritical: false, isKiller: false, isDestroyBarrier: false, default));
        // 5000 is more than their 3000 life; the wait lets both deaths finish before the party is
        // called back.
        arena.Step(3);
        Assert.All(party, static one => Assert.False(one.NotDead()));
        arena.Field.ContinueBattle();
        Assert.All(party, static one => Assert.Equal((one.MaxHP, one.MaxSP), (one.HP, one.SP)));
    }

    private sealed class Yard : BattleField
    {
        public void Gather() => GetAllDrop();

        public void Choose(int slot) => targetSelected = slot;
    }
}
