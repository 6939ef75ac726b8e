using System.Numerics;

namespace Lanterns.Tests.App;

public class BattleLookTests
{
    /// <summary>
    /// A character without a figure, on a missing background, with an attack that has neither effect nor sound.
    /// </summary>
    [Fact]
    public void A_battle_goes_on_without_missing_pictures_and_sounds()
    {
        using var hall = new BattleHall();
        IReadOnlyList<KZ_CharData?> party = FightHall.Draw(hall.Game, 15);
        KZ_CharacterDefine define = KZ_CharacterTable.Instance.GetCharDefine(party.OfType<KZ_CharData>().First().ID);
        define.battleCharAlias = 9999;
        KZ_CharacterTable.Instance.SetCharacterDefine(9999, new() { ID = 9999, battleCharAlias = 9999 });
        KZ_HitDefine hit = KZ_ActionTable.Instance.GetAction(define.ID, 1)!.hit[0];
        (hit.particleName, hit.soundName) = ("EffectParticle_Nowhere", "Nothing");
        KZ_QuestPrediction.Instance.BGID = 99;

        KZ_BattleMainClass battle = hall.Open(party);
        battle.isAuto = true;
        hall.Until(() => battle.battleState is KZ_BattleState.BATTLE_PLAYER_WIN or KZ_BattleState.BATTLE_PLAYER_LOSE);
        Assert.All(
            ["BattleChar ID: 9999", "no effect \"EffectParticle_Nowhere\"", "no sound Sound/Nothing", "no battlefield 99"],
            problem => Assert.Single(hall.Game.Log.Lines, line => line.Contains(problem)));
    }

    /// <summary>The rules don't pause for the impact, so the animation has to catch up with them.</summary>
    [Fact]
    public void A_blow_holds_a_figure_for_a_moment_and_then_it_catches_up()
    {
        using var hall = new BattleHall();
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, 15));
        hall.Until(() => battle.TakesOrders);
        KZ_BattleCharacterClass[] two = [.. battle.Living(KZ_Side.PLAYER_SIDE).Take(2)];
        FigureView[] figures = [.. two.Select(static one => one.Node.Find<FigureView>("Figure")!)];
        foreach (FigureView figure in figures)
        {
            figure.Play("Attack1");
        }

        ((FighterLook)two[0].look!).Hold(0.07f);
        hall.Game.Step(0.05f);
        Assert.Equal(0, figures[0].Time);
        for (int i = 0; i < 20; i++)
        {
            hall.Game.Step(0.01f);
        }
        Assert.Equal(figures[1].Time, figures[0].Time, 0.02f);
    }

    /// <summary>An effect isn't reused while it plays; a looping one plays until its owner stops it.</summary>
    [Fact]
    public void An_effect_is_free_again_when_its_clip_has_ended()
    {
        using var hall = new BattleHall();
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, 15));
        KZ_BattleEffect flash = Start(isLoop: false), aura = Start(isLoop: true);
        Assert.Equal((1, -1), (flash.Node.Scale.X, aura.Node.Scale.X));
        Assert.NotSame(flash, aura);

        hall.Game.Step(0.3f);
        hall.Game.Step(0.1f);
        Assert.Equal((false, true), (flash.isActive, aura.isActive));
        flash.StartEffect(KZ_Side.PLAYER_SIDE, 7, isLoop: false);
        Assert.False(flash.isActive);
        Assert.Same(flash, Start(isLoop: false));
        battle.StopEffectObject(aura.Node);
        Assert.False(aura.isActive);

        KZ_BattleEffect Start(bool isLoop) => battle
            .SpawnEffect(isLoop ? KZ_Side.ENEMY_SIDE : KZ_Side.PLAYER_SIDE, "", -1, isLoop)!.Get<KZ_BattleEffect>()!;
    }

    /// <summary>
    /// The bar shows how close the player is to the chest's next reward. Without a chest it would only be confusing.
    /// </summary>
    [Theory]
    [InlineData(0, 0)]
    [InlineData(7, TargetBar.HP_BAR_SIZE / 2)]
    public void The_bar_of_a_defeated_enemy_shows_the_extra_damage(int chest, float golden)
    {
        using var hall = new BattleHall();
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, 15));
        hall.Until(() => battle.TakesOrders);
        KZ_BattleCharacterClass enemy = battle.Living(KZ_Side.ENEMY_SIDE).First();
        enemy.enemyDefine!.overKill = 100;
        enemy.enemyConfig!.overkillDrop = new() { overkillID = chest };
        enemy.Damage(battle.leaderBattleChar!, enemy.HP + 50, false, false, isDestroyBarrier: true, default);
        hall.Wait(1);
        Assert.Equal(golden, battle.Node.Find<Sprite>("TargetBar/Life/More")!.Size.X, 1f);
        Assert.Equal("die", enemy.Node.Find<FigureView>("Figure")!.Playing);
        hall.Wait(0.7f);
        Assert.False(battle.Node.Find("TargetBar")!.Active);
    }

    /// <summary>The next wave runs in when its turn comes, and never once the time is up.</summary>
    [Fact]
    public void The_next_enemies_stay_out_of_sight()
    {
        using var hall = new BattleHall();
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, 15));
        hall.Until(() => battle.TakesOrders);
        BattleEndTests.Fall(battle, KZ_Side.ENEMY_SIDE);
        Node enemies = battle.View.GroupOf(KZ_Side.ENEMY_SIDE);
        hall.Until(() => battle.battleState == KZ_BattleState.BATTLE_NEXT_SECTION_WAIT_INIT_EMENY);
        Assert.Equal(BattleField.Outside, enemies.X);
        hall.Until(() => battle.battleState == KZ_BattleState.BATTLE_NEXT_SECTION_MOVE);
        KZ_QuestPrediction.Instance.battleTimeLimit = 1;
        hall.Until(() => battle.battleState == KZ_BattleState.BATTLE_PLAYER_TIMEOVER);
        Assert.Equal(BattleField.Outside, enemies.X);
        Assert.All(battle.All(KZ_Side.PLAYER_SIDE), static one => Assert.Equal("stand", one.Node.Find<FigureView>("Figure")!.Playing));
    }

    /// <summary>A wide window shows more of the field, so newcomers have to start further out.</summary>
    [Fact]
    public void Summoned_enemies_enter_from_outside_the_window()
    {
        using var hall = new BattleHall();
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, 15));
        hall.Until(() => battle.TakesOrders);
        hall.Game.Screen.Resize(1600, 900);
        hall.Wait(0.1f);
        int free = Enumerable.Range(0, BattleField.Slots).First(slot => battle.At(KZ_Side.ENEMY_SIDE, slot) == null);
        KZ_BattleCharacterClass mother = battle.Living(KZ_Side.ENEMY_SIDE).First();
        battle.SpawnChar(
            KZ_Side.ENEMY_SIDE, mother.charID, new() { charID = mother.charID, charLevel = mother.level, posList = { free + 1 } });
        KZ_BattleCharacterClass called = battle.At(KZ_Side.ENEMY_SIDE, free)!;
        Assert.True(battle.View.ToUnits(called.Node.WorldPosition).X > hall.Game.Screen.UnitsHigh * 1600 / 900 / 2);
        hall.Wait(0.6f);
        Assert.Equal(battle.charBasePos[1][free], called.Node.WorldPosition);
    }

    [Fact]
    public void A_barrier_bursts_with_the_blow_that_is_too_much_for_it()
    {
        using var hall = new BattleHall();
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, 15));
        hall.Until(() => battle.TakesOrders);
        KZ_BattleCharacterClass enemy = battle.Living(KZ_Side.ENEMY_SIDE).First();
        enemy.ForceSetBarrier(10);
        Strike();
        Assert.False(Bursts());
        Strike();
        Assert.True(Bursts());

        void Strike() => enemy.Damage(battle.leaderBattleChar!, 6, false, false, isDestroyBarrier: false, default);
        bool Bursts() => battle.Effects.Node.Find("BarrierBreaks")?.Active == true;
    }

    [Fact]
    public void In_a_narrow_window_field_and_cards_reach_its_edges()
    {
        using var hall = new BattleHall();
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, 15));
        hall.Game.Screen.Resize(900, 2000);
        hall.Wait(0.1f);
        Assert.Equal(1200, battle.Node.Find("TopBar")!.Y);
        Assert.Equal(-1200 + 4, battle.Deck.PlaceOf(2).Y - ((battle.Deck.PlaceOf(1).Y - battle.Deck.PlaceOf(2).Y) / 2), 1f);
    }

    /// <summary>Four numbers at the same moment would be unreadable on top of each other.</summary>
    [Fact]
    public void Numbers_of_one_moment_stand_side_by_side()
    {
        using var hall = new BattleHall();
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, 15));
        hall.Until(() => battle.TakesOrders);
        Vector3 feet = battle.Living(KZ_Side.ENEMY_SIDE).First().Node.WorldPosition;
        Node[] numbers = [.. Enumerable.Range(100, 4).Select(number => battle.Numbers.ShowHit(number, feet, isCritical: false))];
        hall.Wait(0.8f);
        foreach ((Node one, Node other) in numbers.SelectMany((one, i) => numbers.Skip(i + 1).Select(other => (one, other))))
        {
            Vector3 way = Vector3.Abs(one.WorldPosition - other.WorldPosition);
            Assert.True(way.X > 1.9f || way.Y > 0.9f, $"{one.Find<Text>("Text")!.Words} and {other.Find<Text>("Text")!.Words}: {way}");
        }
    }

    /// <summary>Four hits on each of five people would be twenty numbers.</summary>
    [Fact]
    public void All_hits_of_one_attack_are_one_number()
    {
        using var hall = new BattleHall();
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, 15));
        hall.Until(() => battle.TakesOrders);
        Vector3 feet = battle.Living(KZ_Side.ENEMY_SIDE).First().Node.WorldPosition;
        object one = new(), other = new();
        Node first = battle.Numbers.ShowHit(100, feet, isCritical: false, one);
        hall.Wait(0.3f);
        Assert.Same(first, battle.Numbers.ShowHit(20, feet, isCritical: false, one));
        Assert.Equal("120", first.Find<Text>("Text")!.Words);
        Assert.NotSame(first, battle.Numbers.ShowHit(20, feet, isCritical: false, other));
        hall.Wait(0.9f);
        Assert.False(first.Active);
    }

    /// <summary>Attacks and skills that have already begun are frozen too.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(200)]
    public void No_blow_lands_when_the_time_is_over(float swipe)
    {
        using var hall = new BattleHall();
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, 15));
        hall.Until(() => battle.TakesOrders);
        battle.DebugSetSPFull();
        int Life() => battle.Living(KZ_Side.ENEMY_SIDE).Sum(static one => one.HP);
        int before = Life();
        hall.Swipe(battle.Deck.All.First(static card => card.CanUseSkill()), swipe);
        KZ_QuestPrediction.Instance.battleTimeLimit = 60;
        KZ_GlobalData.Instance.timePass = 60;
        hall.Wait(3);
        Assert.True(battle.isTimeout);
        Assert.Equal(before, Life());
    }

    /// <summary>Nobody should run out of time while the last body fades and the coins fly in.</summary>
    [Fact]
    public void The_clock_stands_still_from_the_last_fall_to_the_cheers()
    {
        using var hall = new BattleHall();
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, 15));
        KZ_QuestPrediction.Instance.maxSection = 1;
        hall.Until(() => battle.TakesOrders);
        BattleEndTests.Fall(battle, KZ_Side.ENEMY_SIDE);
        float time = KZ_GlobalData.Instance.timePass;
        hall.Until(() => battle.battleState == KZ_BattleState.BATTLE_PLAYER_WIN);
        Assert.Equal(time, KZ_GlobalData.Instance.timePass);
    }

    /// <summary>A dark card alone would look like somebody who has already acted.</summary>
    [Fact]
    public void The_card_of_a_sleeper_tells_why_it_is_dark()
    {
        using var hall = new BattleHall();
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, 15));
        hall.Until(() => battle.TakesOrders);
        KZ_BattleButtonClass card = battle.Deck.All.First();
        Sprite sign = card.Node.Find<Sprite>("Held")!;
        Assert.False(sign.Node.Active);
        card.battleChar.buffState = KZ_Modifier.SLEEP;
        battle.UpdateBuffIcon(card.battleChar);
        Assert.True(sign.Node.Active);
        Assert.Equal(hall.Game.Layouts.PictureOf("bufficon_sleep"), sign.Picture);
    }

    /// <summary>The numbers of three hearts collected together would cover each other.</summary>
    [Fact]
    public void All_healing_at_one_moment_is_one_number()
    {
        using var hall = new BattleHall();
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, 15));
        hall.Until(() => battle.TakesOrders);
        Vector3[] feet = [.. battle.Living(KZ_Side.PLAYER_SIDE).Select(static one => one.Node.WorldPosition)];
        Node first = battle.Numbers.ShowHeal(120, feet[0]);
        hall.Wait(0.1f);
        Assert.Same(first, battle.Numbers.ShowHeal(30, feet[0]));
        Assert.Equal("150", first.Find<Text>("Text")!.Words);
        Assert.NotSame(first, battle.Numbers.ShowHeal(30, feet[1]));
        hall.Wait(0.4f);
        Assert.NotSame(first, battle.Numbers.ShowHeal(30, feet[0]));
    }

    /// <summary>
    /// Bosses announce where they strike next: the player has one turn to move away and has to see which cells are in danger, and
    /// why.
    /// </summary>
    [Fact]
    public void The_cells_of_an_announced_attack_glow_until_it_comes()
    {
        using var hall = new BattleHall();
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, 15));
        hall.Until(() => battle.TakesOrders);
        KZ_BattleCharacterClass enemy = battle.Living(KZ_Side.ENEMY_SIDE).First();
        int action = KZ_CharacterTable.Instance.ResolveActionAlias(enemy.charDefine);
        KZ_ActionDefine strike = KZ_ActionTable.Instance.GetAction(action, 2)!;
        (strike.actionType, strike.actionArea) = (KZ_ActionType.ATTACK, KZ_ActionArea.COLUMN_3);
        enemy.enemyDefine!.actionArray!.Add(new() { actionID = 2, label = 99 });
        Assert.Empty(Glowing());

        enemy.nextMove = 99;
        hall.Wait(0.1f);
        Assert.Equal([6, 7, 8], Glowing());
        Assert.Equal(battle.Living(KZ_Side.PLAYER_SIDE).Any(static one => one.selfSlotID > 5), battle.Node.Find("Deck/Threats/Leave")!.Active);
        Assert.Equal(3, Seen("Omen"));

        enemy.ResetWaitState();
        enemy.EnemyChooseAction();
        enemy.Attack(strike, 0, 0, 0, null, battle.Living(KZ_Side.PLAYER_SIDE).First().Node);
        hall.Until(() => enemy.curHit == 0 && enemy.curTime > 0);
        Assert.Equal([6, 7, 8], Glowing());
        hall.Until(() => enemy.curHit > 0);
        Assert.Empty(Glowing());
        Assert.Equal(3, Seen("Impact"));

        int Seen(string effect) => battle.Effects.Node.Children.Count(one => one.Active && one.Name == effect);
        IEnumerable<int> Glowing() =>
            Enumerable.Range(0, 9).Where(slot => battle.Node.Find($"Deck/Threats/Place{slot}")!.Active);
    }

    /// <summary>Advice to move away would be useless when every cell is hit.</summary>
    [Theory]
    [InlineData(KZ_ActionArea.COLUMN_3, "Leave", "Stay")]
    [InlineData(KZ_ActionArea.ALL, "Stay", "Leave")]
    public void When_every_cell_is_in_danger_the_player_is_told_to_guard(KZ_ActionArea area, string told, string other)
    {
        using var hall = new BattleHall();
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, 15));
        hall.Until(() => battle.TakesOrders);
        KZ_BattleCharacterClass enemy = battle.Living(KZ_Side.ENEMY_SIDE).First();
        KZ_ActionDefine strike = KZ_ActionTable.Instance.ActionOf(enemy.charDefine, 2)!;
        (strike.actionType, strike.actionArea) = (KZ_ActionType.ATTACK, area);
        enemy.enemyDefine!.actionArray!.Add(new() { actionID = 2, label = 99 });
        enemy.nextMove = 99;
        hall.Wait(0.1f);
        Node threats = battle.Node.Find("Deck/Threats")!;
        Assert.Equal((true, false), (threats.Find(told)!.Active, threats.Find(other)!.Active));
    }

    [Fact]
    public void A_characters_details_explain_the_ground_below()
    {
        using var hall = new BattleHall();
        KZ_BattleMainClass battle = hall.Open(FightHall.Draw(hall.Game, 15));
        hall.Until(() => battle.TakesOrders);
        KZ_BattleCharacterClass one = battle.Living(KZ_Side.PLAYER_SIDE).First();
        KZ_TerrainStateTable.Instance.dataMap[99] =
            KZ_TerrainStateDefine.ParseJSONObject(Json.Parse($$$"""{"id":99,"pos":{{{one.selfSlotID + 1}}},"modifier":{"BleedFixed":50,"DamageUp":10}}"""));
        KZ_StringTable.Instance.stringMap[2900099] = "+{0}%, bleeding {1}";

        Assert.Equal((false, ""), Told());
        battle.LaunchTerrainState(KZ_Side.PLAYER_SIDE, 99);
        Assert.Equal((true, "+10%, bleeding 50"), Told());
        KZ_TerrainStateTable.Instance.Find(99).resistCharList.Add(one.charID);
        Assert.Equal((false, ""), Told());

        (bool, string) Told()
        {
            battle.Info.ShowDetailCharInfo(one);
            Node ground = battle.Node.Find("InfoMode/Detail/Page/Top/StatusDetails/Ground")!;
            return (ground.Active, ground.Find<Text>("Does")!.Words);
        }
    }

    /// <summary>For designers of battles: nothing happens by itself, and anybody can be placed anywhere.</summary>
    [Fact]
    public void In_an_edited_battle_the_field_is_empty_until_somebody_is_placed()
    {
        using var hall = new BattleHall();
        Node scene = hall.Game.Layouts.Build(Scenes.Battle)!;
        KZ_BattleMainClass battle = scene.GetAll<KZ_BattleMainClass>().Single();
        battle.IsEditing = true;
        hall.Game.World.SceneRoot.Add(scene);
        hall.Wait(1);
        Assert.Equal(KZ_BattleState.BATTLE_EDITING, battle.battleState);
        Assert.Empty(battle.Everybody);
        foreach (int charID in (int[])[1, 2])
        {
            battle.EditorReplaceChar(KZ_Side.ENEMY_SIDE, 4, charID);
            battle.EditorClearEffect();
            hall.Wait(1);
            Assert.Equal(charID, Assert.Single(battle.Everybody).charID);
        }
    }
}
