namespace Lanterns.App;

/// <summary>
/// A fight between the player's ship and an enemy. The rules are in <see cref="AirshipFight"/>; this shows them, and passes taps on.
/// <code>
/// KZ_AirshipBattleClass.CreateUI()!.Show(station.enemy, station.rate);
/// yield return KZ_AirshipBattleClass.IsOver;     // now read isWin, and the ship's remaining life in airshipData.AirshipHP
/// KZ_AirshipBattleClass.DestroyUI();
/// </code>
/// </summary>
public sealed partial class KZ_AirshipBattleClass : Window<KZ_AirshipBattleClass>, IWindow
{
    /// <summary>The ships take a second to fly in; meanwhile their captains call.</summary>
    private const float Arrival = 1, CallAt = 0.5f, FightAt = 1.5f;

    /// <summary>Seconds before the ships arrive; then, one after another, before the result, its music, and the end.</summary>
    private const float Quiet = 0.5f, ResultAt = 1, MusicAt = 0.5f, Rest = 4;

    /// <summary>Where the ships come from: how far outside the window, and how far below or above their places.</summary>
    private const float Beyond = 460, Below = 700;

    private const string Triumph = "BGM/Victory";

    [Child] private readonly KZ_SoundPlayer SoundPlayer = null!;
    [Child("Field/Ship")] private readonly FightingShip AirshipObj = null!;
    [Child("Field/Enemy")] private readonly FightingShip EnemyObj = null!;
    [Child("Field/Enemy/Move/Hull")] private readonly Node enemyHull = null!;
    [Child("Field/Enemy/Move/Hull/Body")] private readonly TextureQuad enemyBody = null!;
    [Child("Head")] private readonly ShipFightHead head = null!;
    [Child("Deck/Skill{0}")] private readonly SkillLamp[] SkillButton = null!;
    [Child("PanelStart")] private readonly KZ_BossPanel PanelStart = null!;
    [Child("PanelClear")] private readonly KZ_ClearPanel PanelClear = null!;
    [Child("PanelFail")] private readonly KZ_FailPanel PanelFail = null!;

    public static string Layout => "AirshipBattleLayer";

    /// <summary>For tasks that wait until the player has seen the result.</summary>
    public static Func<bool> IsOver { get; } = static () => instance is not { isFinish: false };

    /// <summary>The rules of the fight, and its state.</summary>
    public AirshipFight Fight => field ??= new(); // created late, or all copies of the layout would share it

    /// <summary>The fight is running: the ships have flown in, and there is no result yet.</summary>
    public bool isStart { get; private set; }

    /// <summary>The player has seen the result.</summary>
    public bool isFinish { get; private set; }

    public bool isWin { get; private set; }

    protected override bool KeepsBackKey => true;

    protected override string OpeningSound => "";

    /// <summary>
    /// Starts a fight. The ship has the life that the voyage's last fight left it (<see cref="KZ_AirShipData.AirshipHP"/>). Nothing is
    /// random: the same ships and taps lead to the same result.
    /// </summary>
    /// <param name="rate">factors for the enemy's life, attack, defence and healing</param>
    /// <param name="sky">1 is clear, 2 rain, 3 snow</param>
    /// <returns>false if there is no such enemy</returns>
    public bool Show(int enemy, IReadOnlyList<float>? rate = null, int sky = 1)
    {
        KZ_AirShipEnemyTable.Instance.LoadData([enemy], force: false);
        if (KZ_AirShipEnemyTable.Instance.Find(enemy) is not { } foe)
        {
            return false;
        }
        Node.Active = true;
        Fight.Look = this;
        Fight.SetAirship(KZ_GlobalData.Instance.airshipData);
        Fight.SetEnemy(foe, rate);
        ShowShips(foe);
        Prepare(foe);
        ShowSky(sky);
        StartTask(Run());
        return true;
    }

    /// <summary>The remaining life of the player's ship, from 0 to 1.</summary>
    public float GetAirshipHpPercent() =>
        Fight.Airship.StatFinal.HP > 0 ? Math.Min(1, (float)Fight.Airship.curHP / Fight.Airship.StatFinal.HP) : 1;

    public void Skill1ButtonClick() => Press(1);

    public void Skill2ButtonClick() => Press(2);

    public void Skill3ButtonClick() => Press(3);

    public void Skill4ButtonClick() => Press(KZ_AirShipSkillDefine.CaptainSlot);

    protected override void OnFixedStep(float seconds)
    {
        if (isStart)
        {
            Fight.Step();
        }
    }

    protected override void OnFrame()
    {
        bool gathers = Fight.IsOn && FightingShip.Gathered(Fight.Enemy) != null;
        for (int slot = 1; slot <= SkillButton.Length; slot++)
        {
            if (Fight.Airship.GetSkill(slot) is { } skill)
            {
                SkillButton[slot - 1].SetRate(Fight.Airship.SlotSkillCharging(slot), gathers && skill.breakCharge);
            }
        }
    }

    private void Press(int slot)
    {
        if (Fight.Press(slot))
        {
            SkillButton[slot - 1].Press();
            SoundPlayer.Play("LanternTouch");
        }
    }

    private void ShowShips(KZ_AirShipEnemyDefine foe)
    {
        AirshipObj.Own!.Show(Fight.CutinCharID);
        enemyBody.Texture = Game.Assets.Texture(Path.ChangeExtension(foe.bodyName, null));
        enemyHull.Position += foe.bodyOffset * UnitsPerMetre;
        enemyHull.Scale = new(foe.bodyScale);
        AirshipObj.Join(Fight, Fight.Airship);
        EnemyObj.Join(Fight, Fight.Enemy);
        head.Show(Fight, foe.id);
        scenes.EnemyID = foe.id;
        int captain = AirshipStrength.FirstOf((int)KZ_AIRSHIP_DEVICE.CONSOLE)?.ID ?? 0;
        for (int slot = 1; slot <= SkillButton.Length; slot++)
        {
            KZ_AirShipSkillDefine? skill = Fight.Airship.GetSkill(slot);
            SkillButton[slot - 1].Node.Active = skill != null;
            if (skill != null)
            {
                SkillButton[slot - 1].Show(skill, slot == KZ_AirShipSkillDefine.CaptainSlot ? captain : 0);
            }
        }
    }

    private IEnumerator Run()
    {
        // Starts outside the window, whatever its width.
        Vector2 away = new(-Beyond - (Game.Screen.Width / Game.Screen.Scale / 2), -Below);
        Tween ours = AirshipObj.Arrive(away, Arrival).After(Quiet), theirs = EnemyObj.Arrive(-away, Arrival).After(Quiet);
        yield return Quiet + CallAt;
        PanelStart.Show();
        SoundPlayer.Play("Super1");
        yield return FightAt;
        yield return ours;
        yield return theirs;
        Fight.Start();
        isStart = true;
        yield return new Func<bool>(() => !Fight.IsOn);

        StartTask(Sink());
        yield return new Func<bool>(() => Fight.IsOver);
        isWin = Fight.IsWon;
        KZ_GlobalData.Instance.airshipData.AirshipHP = Fight.Airship.curHP;
        yield return ResultAt;
        if (isWin)
        {
            PanelClear.Show();
        }
        else
        {
            PanelFail.Node.Find<ShoutedWord>("Band/Word")!.Word = Fight.TimeCount > 0 ? "word-defeat" : "word-time";
            PanelFail.Show();
        }
        yield return MusicAt;
        JX_BGMClass.instance?.Play(false);
        if (isWin)
        {
            JX_BGMClass.instance?.PlayOne(Triumph);
        }
        yield return Rest;
        isFinish = true;
    }
}
