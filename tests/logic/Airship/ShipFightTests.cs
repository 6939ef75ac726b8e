namespace Lanterns.Tests.Logic;

/// <summary>Ships with one or two skills, so that everything can be worked out by hand.</summary>
public class ShipFightTests
{
    private const string Shot = """{"id":1,"type":"attack","element":"fire","hit":1,"delayTime":0.5,"coolDown":2,"level":[{"atk":1}]}""";

    [Fact]
    public void Untouched_ships_strike_in_turn_until_one_falls()
    {
        AirshipFight fight = Begin([Shot], []);
        KZ_AirShipEnemyDefine seventh = new();
        seventh.ParseJSONObject(Json.Parse("""
            {"id":7,"hp":5000,"atk":800,"def":20000,"element":"wood","actionSchedule":[1],
             "localSkill":[{"id":1,"type":"attack","hit":1,"delayTime":1,"coolDown":3,"level":[{"atk":1}]}]}
            """));
        fight.SetEnemy(seventh);
        fight.Start();
        Go(fight, 0.6f);
        Assert.Equal(5000 - 650, fight.Enemy.curHP);
        while (fight.IsOn)
        {
            fight.Step();
        }
        Assert.Equal((0, 6000, 75), (fight.Enemy.curHP, fight.Airship.curHP, (int)fight.TimeCount));
        Assert.False(fight.IsOver);
        Go(fight, 2);
        Assert.Equal((true, true), (fight.IsOver, fight.IsWon));
    }

    /// <summary>An announced attack pauses the fight under a dark sky. Breaking the charge ends the pause too.</summary>
    [Theory]
    [InlineData(0, 9000, 81)]
    [InlineData(4.9f, 10000, 80)]
    public void A_charged_attack_comes_unless_it_is_broken_in_time(float brokenAt, int left, int clock)
    {
        AirshipFight fight = Begin([], [
            """{"id":3,"slot":1,"type":"attack","breakCharge":1,"delayTime":9,"coolDown":0.1,"level":[{"atk":0.1}]}""",
        ]);
        Arm(fight.Enemy, """{"id":1,"type":"charge","time":5,"coolDown":99,"chargeSkill":2}""");
        fight.Enemy.AddOtherSkill(Skill("""{"id":2,"type":"attack","delayTime":0.1,"level":[{"atk":1}]}"""), 0);
        fight.Start();
        Go(fight, 4.9f);
        if (brokenAt > 0)
        {
            Assert.True(fight.Airship.SlotSkillButtonClick(1));
        }
        Go(fight, 5.1f);
        Assert.Equal((left, clock, false), (fight.Airship.curHP, (int)MathF.Round(fight.TimeCount - 0.4f), fight.IsPaused));
    }

    [Fact]
    public void Strength_barriers_and_healing_last_for_their_time()
    {
        AirshipFight fight = Begin([], []);
        KZ_AirshipBattleAIClass ship = fight.Airship;
        fight.Start();
        ship.ProcessSkill(Skill("""{"type":"buf","target":"self","time":2,"modifier":{"atk":0.5},"level":[{"atk":0.3}]}"""), 0);
        Assert.Equal(1150, ship.StatFinal.ATK);
        fight.Enemy.ProcessSkill(Skill("""{"type":"buf","target":"enemy","time":2,"modifier":{"atk":-0.2},"level":[{"atk":1}]}"""), 0);
        List<string> icons = [];
        ship.GetButIcon(icons);
        Assert.Equal(["bufficon_StrUp", "bufficon_StrDown"], icons);
        Assert.Equal(950, ship.StatFinal.ATK);
        Go(fight, 2.1f);
        Assert.Equal(1000, ship.StatFinal.ATK);

        ship.ProcessSkill(Skill("""{"type":"barrier","target":"self","time":5,"level":[{"atk":0.03}]}"""), 0);
        ship.ProcessSkill(Skill("""{"type":"barrier","target":"self","time":5,"level":[{"atk":0.05}]}"""), 0);
        Assert.Equal((20, 9980), (ship.AddDamage(100, 0, false), ship.curHP));

        ship.curHP = 5000;
        ship.ProcessSkill(Skill("""{"type":"heal","hit":3,"hitTime":1,"time":3,"level":[{"atk":0.2}]}"""), 0);
        Assert.Equal(5200, ship.curHP);
        Go(fight, 4);
        Assert.Equal(5600, ship.curHP);
    }

    [Theory]
    [InlineData(1, 3, 20000, 100, 65)]
    [InlineData(1, 2, 0, 7, 4)]
    [InlineData(4, 5, 0, 100, 130)]
    [InlineData(0, 5, 10000, 1000, 666)]
    [InlineData(1, 0, -20000, 10, 100)]
    public void Defence_and_elements_change_a_blow(int blow, int ship, int defence, int attack, int taken)
    {
        AirshipFight fight = Begin([], []);
        fight.Enemy.SetStat(new() { HP = 9999, DEF = defence });
        fight.Enemy.Element = ship;
        fight.Enemy.ValiFinalStat();
        Assert.Equal(taken, fight.Enemy.AddDamage(attack, blow, false));
    }

    /// <summary>Several hits may come at once; an attack without a delay never lands at all.</summary>
    [Theory]
    [InlineData("""{"type":"attack","hit":3,"hitTime":0.5,"delayTime":0.2,"level":[{"atk":0.1}]}""", 0.3f, 9900)]
    [InlineData("""{"type":"attack","hit":3,"hitTime":0.5,"delayTime":0.2,"level":[{"atk":0.1}]}""", 1.3f, 9700)]
    [InlineData("""{"type":"attack","hit":2,"hitTime":0,"delayTime":0.2,"level":[{"atk":0.1}]}""", 5, 9800)]
    [InlineData("""{"type":"attack","hit":3,"hitTime":0.5,"pauseTime":1,"delayTime":0.2,"level":[{"atk":0.1}]}""", 2.5f, 9700)]
    [InlineData("""{"type":"attack","hit":3,"level":[{"atk":0.1}]}""", 5, 10000)]
    public void Further_hits_follow(string skill, float seconds, int left)
    {
        AirshipFight fight = Begin([], []);
        fight.Enemy.SetStat(new() { HP = 10000 });
        fight.Start();
        fight.Airship.ProcessSkill(Skill(skill), 0);
        Go(fight, seconds);
        Assert.Equal((left, false), (fight.Enemy.curHP, fight.IsPaused));
    }

    [Fact]
    public void A_touched_skill_comes_after_its_scene_and_only_once()
    {
        AirshipFight fight = Begin([], ["""{"id":3,"slot":1,"type":"attack","delayTime":0.1,"coolDown":1,"level":[{"atk":1}]}"""]);
        fight.Enemy.SetStat(new() { HP = 10000 });
        fight.Start();
        Assert.False(fight.Press(1));
        Go(fight, 1.1f);
        Assert.Equal((true, false, false), (fight.Press(1), fight.Press(1), fight.Press(2)));
        Go(fight, 0.5f);
        Assert.Equal((true, 10000, 88), (fight.IsPaused, fight.Enemy.curHP, (int)fight.TimeCount));
        Go(fight, 0.5f);
        Assert.Equal((false, 9000), (fight.IsPaused, fight.Enemy.curHP));
        Assert.InRange(fight.Airship.SlotSkillCharging(1), 0.1f, 0.5f);
    }

    /// <summary>10000 life, 1000 attack, no defence, no element.</summary>
    private static AirshipFight Begin(string[] actions, string[] skills)
    {
        var fight = new AirshipFight();
        foreach (KZ_AirshipBattleAIClass ship in new[] { fight.Airship, fight.Enemy })
        {
            ship.SetStat(new() { HP = 10000, ATK = 1000 });
        }
        Array.ForEach(actions, action => fight.Airship.AddAction(Skill(action), 0));
        Array.ForEach(skills, skill => fight.Airship.AddSkill(fight.Airship.SkillStatList.Count, Skill(skill), 0));
        return fight;
    }

    private static void Arm(KZ_AirshipBattleAIClass ship, string skill) => ship.AddAction(Skill(skill), 0);

    private static KZ_AirShipSkillDefine Skill(string json) => KZ_AirShipSkillDefine.Parse(Json.Parse(json));

    private static void Go(AirshipFight fight, float seconds)
    {
        for (int i = 0; i < MathF.Round(seconds / AirshipFight.StepSeconds); i++)
        {
            fight.Step();
        }
    }
}
