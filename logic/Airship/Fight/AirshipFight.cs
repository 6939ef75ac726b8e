namespace Lanterns.Logic;

/// <summary>
/// The rules of a fight between two ships. It uses fixed steps and no random numbers, so the same ships and taps always lead to the same
/// result.
/// </summary>
public sealed partial class AirshipFight
{
    /// <summary>The length of a step, in seconds. Call <see cref="Step"/> in each fixed step of the game.</summary>
    public const float StepSeconds = 0.02f;

    /// <summary>How long the game pauses before a skill, with and without a captain to show.</summary>
    public const float CutInSeconds = 1.1f, ShortCutInSeconds = 0.7f;

    /// <summary>How long an announcement lasts before the skill starts, and until the sky is bright again.</summary>
    public const float AnnouncedSeconds = 1, DarkSeconds = 1.5f;

    /// <summary>Shots that are in the air when the fight ends may still decide it.</summary>
    public const float LastSeconds = 1.5f;

    private readonly Stack<AirshipShot> spare = [];
    private float ended;

    public AirshipFight()
    {
        Airship = new(this, 1);
        Enemy = new(this, -1) { isAuto = true };
    }

    /// <summary>The player's ship.</summary>
    public KZ_AirshipBattleAIClass Airship { get; }

    public KZ_AirshipBattleAIClass Enemy { get; }

    /// <summary>What displays the fight; null if nobody watches.</summary>
    public IAirshipLook? Look { get; set; }

    /// <summary>Gets a line of text for each event.</summary>
    public Action<string>? Tell { get; set; }

    /// <summary>The remaining seconds. Scenes pause them.</summary>
    public float TimeCount { get; private set; } = 90;

    /// <summary>Both ships can act: the fight has started, and isn't decided yet.</summary>
    public bool IsOn { get; private set; }

    /// <summary>The last shots have landed.</summary>
    public bool IsOver { get; private set; }

    public bool IsWon { get; private set; }

    /// <summary>Each scene pauses both ships.</summary>
    public List<AirshipScene> Scenes { get; } = [];

    public bool IsPaused => Scenes.Count > 0;

    /// <summary>In the order in which they were fired.</summary>
    public List<AirshipShot> Shots { get; } = [];

    public void Start()
    {
        Airship.ValiFinalStat();
        Enemy.ValiFinalStat();
        IsOn = true;
    }

    /// <summary>The player uses a skill, from 1 to 4.</summary>
    /// <returns>false if it isn't ready, or has already been chosen</returns>
    public bool Press(int slot)
    {
        if (!IsOn || Airship.SlotSkillCharging(slot) < 1 || Airship.GetSkill(slot) is not { } skill
            || Scenes.Exists(scene => scene.Kind == AirshipSceneKind.CutIn && scene.Skill == skill))
        {
            return false;
        }
        Open(new() { Kind = AirshipSceneKind.CutIn, Ship = Airship, Skill = skill, Next = CutinCharID > 0 ? CutInSeconds : ShortCutInSeconds });
        return true;
    }

    public void Step()
    {
        if (IsOver)
        {
            return;
        }
        if (IsOn && !IsPaused)
        {
            TimeCount = Math.Max(0, TimeCount - StepSeconds);
        }
        Airship.UpdateAI(StepSeconds);
        Enemy.UpdateAI(StepSeconds);
        StepShots();
        StepScenes();
        if (IsOn && (Airship.curHP == 0 || Enemy.curHP == 0 || TimeCount <= 0))
        {
            IsOn = false;
        }
        else if (!IsOn && ((ended += StepSeconds) >= LastSeconds))
        {
            (IsOver, IsWon) = (true, Enemy.curHP == 0 && TimeCount > 0);
        }
    }

    internal void Shoot(KZ_AirshipBattleAIClass from, KZ_AirShipSkillDefine skill, int value)
    {
        AirshipShot shot = spare.Count > 0 ? spare.Pop() : new();
        shot.Begin(from, skill, value);
        Shots.Add(shot);
        Look?.Shoot(shot);
    }

    internal void Announce(KZ_AirshipBattleAIClass ship, KZ_AirShipSkillDefine skill, int level) =>
        Open(new() { Kind = AirshipSceneKind.Announced, Ship = ship, Skill = skill, Level = level, Next = AnnouncedSeconds });

    /// <summary>Performs a skill that pauses the fight.</summary>
    internal void Perform(KZ_AirshipBattleAIClass ship, KZ_AirShipSkillDefine skill, int value)
    {
        var scene = new AirshipScene
        {
            Kind = AirshipSceneKind.Skill,
            Ship = ship,
            Skill = skill,
            Value = value,
            Rest = skill.pauseTime,
            Hits = skill.time != 0 ? 0 : skill.hit - 1,
            LifeBefore = ship.Target.curHP,
        };
        Open(scene);
        ship.ProcessSkillType(skill, value, firstHit: true);
        scene.Stage = skill.time != 0 ? 2 : 0;
        scene.Next = skill.time != 0 ? skill.pauseTime : scene.Hits > 0 ? skill.hitTime : 0;
    }

    private void Open(AirshipScene scene)
    {
        Scenes.Add(scene);
        Look?.Begin(scene);
    }

    private void StepShots()
    {
        for (int i = 0; i < Shots.Count; i++)
        {
            AirshipShot shot = Shots[i];
            if (!shot.Step(StepSeconds))
            {
                continue;
            }
            int damage = shot.From.Target.AddDamage(shot.Value, shot.Skill.element, shot.Skill.isIgnoreDefense);
            Tell?.Invoke($"{shot.From.Target.Name} loses {damage}, {shot.From.Target.curHP} left");
            Look?.Hit(shot, damage);
            Shots.RemoveAt(i--);
            spare.Push(shot);
        }
    }

    private void StepScenes()
    {
        for (int i = 0; i < Scenes.Count; i++)
        {
            AirshipScene scene = Scenes[i];
            scene.Time += StepSeconds;
            while (scene.Time >= scene.Next)
            {
                if (!GoOn(scene))
                {
                    Scenes.Remove(scene);
                    i--;
                    // This must come after the scene is removed, or the ship would still be paused.
                    if (scene.Kind == AirshipSceneKind.CutIn)
                    {
                        Airship.FireSlot(scene.Skill.slot);
                    }
                    break;
                }
            }
        }
    }

    /// <returns>false if the scene has ended</returns>
    private bool GoOn(AirshipScene scene)
    {
        switch (scene.Kind, scene.Stage)
        {
            case (AirshipSceneKind.Announced, 0):
                (scene.Stage, scene.Next) = (1, DarkSeconds);
                scene.Ship.ProcessSkill(scene.Skill, scene.Level);
                return true;
            case (AirshipSceneKind.Skill, 0) when scene.Hits > 0:
                scene.Ship.ProcessSkillType(scene.Skill, scene.Value, firstHit: false);
                scene.Next += --scene.Hits > 0 ? scene.Skill.hitTime : 0;
                return true;
            case (AirshipSceneKind.Skill, 0):
                // The last hit still has to land.
                float landing = Math.Min(scene.Rest, scene.Skill.delayTime);
                (scene.Stage, scene.Next, scene.Rest) = (1, scene.Next + landing, scene.Rest - landing);
                return true;
            case (AirshipSceneKind.Skill, 1):
                if (scene.Skill.hit >= 2)
                {
                    long all = (long)scene.Value * scene.Skill.hit;
                    Look?.Total(scene.Ship.Target, (int)Math.Min(scene.LifeBefore - scene.Ship.Target.curHP, all));
                }
                (scene.Stage, scene.Next) = (2, scene.Next + scene.Rest);
                return true;
            default:
                return false;
        }
    }
}
