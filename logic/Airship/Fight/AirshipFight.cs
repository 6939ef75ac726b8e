namespace Lanterns.Logic;

/// <summary>
/// A fight between two ships, without a picture. It knows no chance and goes by steps of one length: the same ships and the same
/// touches bring the same fight.
/// </summary>
public sealed partial class AirshipFight
{
    /// <summary>What a step is, in seconds. Whoever shows a fight calls <see cref="Step"/> in each fixed step of the game.</summary>
    public const float StepSeconds = 0.02f;

    /// <summary>How long a captain is shown before the skill comes, and how long it takes without one.</summary>
    public const float CutInSeconds = 1.1f, ShortCutInSeconds = 0.7f;

    /// <summary>An announced skill comes after this long, and the dark goes after this long.</summary>
    public const float AnnouncedSeconds = 1, DarkSeconds = 1.5f;

    /// <summary>What is in the air when a fight ends may still decide it.</summary>
    public const float LastSeconds = 1.5f;

    private readonly Stack<AirshipShot> spare = [];
    private float ended;

    public AirshipFight()
    {
        Airship = new(this, 1);
        Enemy = new(this, -1) { isAuto = true };
    }

    /// <summary>The player's.</summary>
    public KZ_AirshipBattleAIClass Airship { get; }

    public KZ_AirshipBattleAIClass Enemy { get; }

    /// <summary>Whoever shows it.</summary>
    public IAirshipLook? Look { get; set; }

    /// <summary>Gets a line for whatever happens.</summary>
    public Action<string>? Tell { get; set; }

    /// <summary>Seconds that are left. They stand still during scenes.</summary>
    public float TimeCount { get; private set; } = 90;

    /// <summary>Both ships do what they can; false before it begins and when it is decided.</summary>
    public bool IsOn { get; private set; }

    /// <summary>Nothing changes any more.</summary>
    public bool IsOver { get; private set; }

    public bool IsWon { get; private set; }

    /// <summary>Ships wait for each of these.</summary>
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

    /// <summary>The player touches a skill, 1 to 4.</summary>
    /// <returns>false when it isn't ready, or comes already</returns>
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

    /// <summary>A great skill: both ships stand still until it is over.</summary>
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
                    // Only now, or the ship would still wait for it.
                    if (scene.Kind == AirshipSceneKind.CutIn)
                    {
                        Airship.FireSlot(scene.Skill.slot);
                    }
                    break;
                }
            }
        }
    }

    /// <returns>false at its end</returns>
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
