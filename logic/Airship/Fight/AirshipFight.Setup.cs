namespace Lanterns.Logic;

// The two ships: the player's from the account, and an enemy from the table.
public sealed partial class AirshipFight
{
    /// <summary>The slot of the captain's skill.</summary>
    private const int CaptainSlot = 4;

    /// <summary>The character who appears when the player uses a skill; 0 for nobody.</summary>
    public int CutinCharID { get; private set; }

    /// <summary>The ship's form for its element; null if the tables don't have it.</summary>
    public KZ_AirShipActionDefine? Form { get; private set; }

    /// <summary>Whether the ship's captain has a skill.</summary>
    public bool haveCharSkill => Airship.GetSkill(CaptainSlot) != null;

    /// <summary>Sets the player's ship, with the life that the voyage's last fight left it.</summary>
    public void SetAirship(KZ_AirShipData ship)
    {
        Airship.SetStat(AirshipStrength.OfDevices + AirshipStrength.OfCrews);
        Airship.curHP = ship.AirshipHP is > 0 and int left && left < Airship.Stat.HP ? left : Airship.Stat.HP;
        CutinCharID = ship.party.Keys.Select(static device => AirshipStrength.FirstOf(device)?.ID ?? 0)
            .FirstOrDefault(static id => id > 0);
        KZ_AirShipDefine forms = KZ_AirShipDefine.Instance;
        Form = forms.FindAction(AirshipStrength.Element) ?? forms.FindAction(0);
        foreach (KZ_AirShipSkillDefine skill in Known(Form?.actionSchedule))
        {
            Airship.AddAction(skill, LevelOf(skill));
        }
        foreach (KZ_AirShipSkillDefine skill in Known(Form?.skillList).Where(static skill => skill.slot is >= 1 and < CaptainSlot))
        {
            Airship.AddSkill(skill.slot - 1, skill, LevelOf(skill));
        }
        int captain = AirshipStrength.FirstOf((int)KZ_AIRSHIP_DEVICE.CONSOLE)?.ID ?? 0;
        if (KZ_AirShipSkillTable.Instance.Find(KZ_AirShipSkillTable.Instance.FindCaptainSkill(captain)) is { slot: CaptainSlot } own)
        {
            Airship.AddSkill(CaptainSlot - 1, own, LevelOf(own));
        }
        Airship.ValiFinalStat();

        int LevelOf(KZ_AirShipSkillDefine skill) =>
            KZ_AirShipDefine.Instance.FindExpDefineIndexByExp(ship.shipSkillExp.GetValueOrDefault(skill.id));
    }

    /// <param name="rate">factors for life, attack, defence and healing; those that are missing count as 1</param>
    public void SetEnemy(KZ_AirShipEnemyDefine enemy, IReadOnlyList<float>? rate = null)
    {
        Enemy.SetStat(new()
        {
            HP = Rated(0, enemy.stat.HP),
            ATK = Rated(1, enemy.stat.ATK),
            DEF = Rated(2, enemy.stat.DEF),
            HEL = Rated(3, enemy.stat.HEL),
        });
        Enemy.Element = enemy.element;
        foreach (KZ_AirShipSkillDefine skill in Own(enemy.actionSchedule))
        {
            Enemy.AddAction(skill, 0);
        }
        foreach (KZ_AirShipSkillDefine skill in Own(enemy.actionReal))
        {
            Enemy.AddSkill(skill.id, skill, 0);
        }
        Enemy.ValiFinalStat();

        int Rated(int stat, int value) => rate?.Count > stat ? (int)(rate[stat] * value) : value;

        IEnumerable<KZ_AirShipSkillDefine> Own(List<int> ids)
        {
            foreach (KZ_AirShipSkillDefine skill in ids.Select(enemy.localSkillList.GetValueOrDefault).OfType<KZ_AirShipSkillDefine>())
            {
                if (enemy.localSkillList.GetValueOrDefault(skill.chargeSkill) is { } gathered)
                {
                    Enemy.AddOtherSkill(gathered, 0);
                }
                yield return skill;
            }
        }
    }

    /// <summary>How many milliseconds both ships' skills still need until they are charged.</summary>
    public IEnumerable<int> Waits => Skills.Select(static skill => (int)(skill.cooldown * 1000));

    private IEnumerable<KZ_AirshipSkillStat> Skills => Airship.SkillStatList.Values.Concat(Enemy.SkillStatList.Values);

    /// <summary>Continues an interrupted fight.</summary>
    public void GoOn(VoyageLog log)
    {
        (Enemy.curHP, TimeCount) = (Math.Min(log.EnemyLife, Enemy.curHP), Math.Min(log.Seconds, TimeCount));
        foreach ((KZ_AirshipSkillStat skill, int wait) in Skills.Zip(log.Waits))
        {
            skill.cooldown = wait / 1000f;
        }
    }

    private static IEnumerable<KZ_AirShipSkillDefine> Known(List<int>? skills) =>
        (skills ?? []).Select(KZ_AirShipSkillTable.Instance.Find).OfType<KZ_AirShipSkillDefine>();
}
