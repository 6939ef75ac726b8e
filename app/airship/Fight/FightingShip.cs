namespace Lanterns.App;

/// <summary>
/// One of the two ships in a fight. It reads its barrier, charge, smoke and fire from the fight; shots and hits are reported to it.
/// </summary>
public sealed class FightingShip : Component, IWrapped
{
    /// <summary>Below these shares of its life the ship smokes, and burns.</summary>
    private const float Smokes = 0.6f, Burns = 0.3f;

    /// <summary>How long the barrier's lantern takes to close around the ship, and how long it flashes after a hit.</summary>
    private const float Closes = 0.4f, FlashSeconds = 0.4f;

    /// <summary>The ship trembles when its charge is above this.</summary>
    private const float TremblesFrom = 0.3f;

    private const float FlinchSeconds = 1, BurnSeconds = 3, GlowSeconds = 0.35f;

    [Child("Move")] private readonly Sway sway = null!;
    [Child("Move/Hull")] private readonly Node hull = null!;
    [Child("Move/Bow")] private readonly Node bow = null!;
    [Child("Move/Bow/Light")] private readonly Node bowLight = null!;
    [Child("Move/Smoke")] private readonly Node smoke = null!;
    [Child("Move/Fire")] private readonly Node fire = null!;
    [Child("Move/Gather")] private readonly Node gather = null!;
    [Child("Move/Heat")] private readonly Sprite heat = null!;
    [Child("Move/Great")] private readonly Node great = null!;
    [Child("Move/Great/Whole")] private readonly Node whole = null!;
    [Child("Move/Great/Torn")] private readonly Node torn = null!;
    [Child("Move/Great/Lit")] private readonly Sprite lit = null!;

    private AirshipFight fight = null!;
    private KZ_AirshipBattleAIClass? side;
    private KZ_AirshipSkillBarrierModify? barrier;
    private int barrierWas;
    private float closed, flash, flinches, burns, glows;

    public Vector3 Away => sway.Node.WorldPosition - Node.WorldPosition;

    /// <summary>Effects are drawn for people, so they are three times as large on ships.</summary>
    public float Size => 3;

    /// <summary>Called when the barrier breaks.</summary>
    public Action? BarrierBroke { get; set; }

    /// <summary>Where shots leave the ship.</summary>
    public Vector3 Muzzle => bow.WorldPosition;

    /// <summary>Converts a position on the ship to world coordinates.</summary>
    public Vector3 Middle(Vector2 spot) => sway.Node.WorldPosition + (new Vector3(spot, 0) * Node.WorldScale);

    /// <summary>Null for the enemy.</summary>
    public ClosedShip? Own => hull.Get<ClosedShip>();

    /// <summary>The direction it faces: 1 is right (the player), -1 is left.</summary>
    private int Ahead => side?.ShipType ?? 1;

    /// <summary>The skill that the ship is charging, if there is one.</summary>
    public static KZ_AirshipSkillChargeModify? Gathered(KZ_AirshipBattleAIClass side)
    {
        foreach (KZ_AirshipSkillBaseModify modify in side.ModifyList)
        {
            if (modify is KZ_AirshipSkillChargeModify charge)
            {
                return charge;
            }
        }
        return null;
    }

    public void Join(AirshipFight fight, KZ_AirshipBattleAIClass side) => (this.fight, this.side) = (fight, side);

    /// <summary>Flies in from outside the window.</summary>
    /// <param name="from">relative to its place</param>
    public Tween Arrive(Vector2 from, float seconds)
    {
        Vector3 rest = Node.Position;
        Node.Position += new Vector3(from, 0);
        return Game.Tweens.Move(Node, rest, seconds);
    }

    /// <param name="leaves">seconds until the shot leaves</param>
    public void Throw(float leaves, float power)
    {
        Vector2 back = new Vector2(-34, -20) * (Ahead * power);
        if (leaves > 0)
        {
            sway.Push(Swing.Throws, back, 4.5f * Ahead * power, Swing.ThrowsAt - leaves);
            glows = leaves;
        }
        else
        {
            sway.Push(Swing.Struck, back, 4.5f * Ahead * power);
        }
    }

    /// <param name="power">compared with an ordinary hit; 0 if the barrier has absorbed it</param>
    /// <param name="isGreat">throws the ship aside and sets it on fire</param>
    public void Struck(float power, bool isGreat)
    {
        flash = 1;
        if (power == 0)
        {
            return;
        }
        if (isGreat)
        {
            sway.Push(Swing.Swept, new Vector2(-84, -84) * Ahead, 11 * Ahead);
            burns = BurnSeconds;
        }
        else
        {
            sway.Push(Swing.Struck, new Vector2(-36, -16) * (Ahead * power), 6 * Ahead * power);
        }
        Own?.Play("GetHit");
        flinches = FlinchSeconds;
    }

    /// <summary>The character on deck cheers.</summary>
    public void Cheer()
    {
        flinches = 0;
        Own?.Play("Win");
    }

    /// <summary>The ship is defeated: from now on it only smokes.</summary>
    public void Leave()
    {
        side = null;
        smoke.Active = true;
        hull.Find("Wreck")?.Active = true;
        fire.Active = gather.Active = heat.Node.Active = great.Active = false;
        sway.Tremble = 0;
    }

    protected override void OnFrame()
    {
        ShowThrow();
        if (flinches > 0 && (flinches -= Delta) <= 0)
        {
            Own?.Play("Stand");
        }
        burns -= Delta;
        flash = Math.Max(0, flash - (Delta / FlashSeconds));
        if (side != null)
        {
            float left = side.StatFinal.HP > 0 ? (float)side.curHP / side.StatFinal.HP : 1;
            (smoke.Active, fire.Active) = (left < Smokes, left < Burns || burns > 0);
            ShowGathering(side);
            ShowBarrier(side);
        }
    }

    private void ShowThrow()
    {
        glows -= Delta;
        bowLight.Active = glows is > 0 and <= GlowSeconds;
        bowLight.Scale = new(1.2f - glows / GlowSeconds);
    }

    private void ShowGathering(KZ_AirshipBattleAIClass side)
    {
        float gathered = Gathered(side) is { define.time: > 0 } charge ? 1 - (charge.time / charge.define.time) : IsAboutToStrike(side) ? 1 : 0;
        gather.Active = heat.Node.Active = gathered > 0;
        heat.Color = heat.Color with { A = 0.1f + (0.8f * gathered) };
        heat.Node.Scale = new(0.5f + (0.65f * gathered));
        sway.Tremble = Math.Max(0, gathered - TremblesFrom) / (1 - TremblesFrom);
    }

    /// <summary>The charged skill has been announced, or its shot is in the air.</summary>
    private bool IsAboutToStrike(KZ_AirshipBattleAIClass side)
    {
        bool isAbout = false;
        foreach (AirshipScene scene in fight.Scenes)
        {
            isAbout |= scene.Kind == AirshipSceneKind.Announced && scene.Ship == side;
        }
        foreach (AirshipShot shot in fight.Shots)
        {
            isAbout |= shot.From == side && Volley.IsGreat(shot);
        }
        return isAbout;
    }

    private void ShowBarrier(KZ_AirshipBattleAIClass side)
    {
        KZ_AirshipSkillBarrierModify? now = null;
        foreach (KZ_AirshipSkillBaseModify modify in side.ModifyList)
        {
            now = modify as KZ_AirshipSkillBarrierModify is { damage: > 0 } holds ? holds : now;
        }
        if (now != barrier)
        {
            if (now != null)
            {
                (barrierWas, closed) = (now.damage, 0);
            }
            else if (barrier!.damage <= 0)
            {
                BarrierBroke?.Invoke();
            }
            barrier = now;
            great.Active = now != null;
        }
        if (now != null)
        {
            closed = Math.Min(1, closed + (Delta / Closes));
            great.Scale = new(closed < 0.7f ? 0.2f + (0.87f * Ease.SineOut.Of(closed / 0.7f)) : 1.07f - (0.07f * (closed - 0.7f) / 0.3f));
            bool isTorn = now.damage * 2 < barrierWas;
            (whole.Active, torn.Active) = (!isTorn, isTorn);
            lit.Color = lit.Color with { A = Math.Max(1 - closed, 0.35f * flash) };
        }
    }
}
