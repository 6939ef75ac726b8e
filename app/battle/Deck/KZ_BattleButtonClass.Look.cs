namespace Lanterns.App;

/// <content>What the card looks like. It should be clear at a glance who is ready, who is hurt and who has acted.</content>
public sealed partial class KZ_BattleButtonClass
{
    public const float TOP_WHITE_TIME = 1.3f, MAX_SHAKE_TIME = 0.3f, WAIT_SHOW_CHARGE_PARTICLE_TIME = 0.5f;

    private const float SHAKE = 35, DipSeconds = 0.15f, Disabled = 0.4f, Fallen = 0.25f;

    /// <summary>A refused order makes the card shake sideways: how far, and for how long.</summary>
    private const float Refusal = 14, RefusalSeconds = 0.35f;

    private const float Wide = 340, FootHigh = 74, Border = 11, Low = 220;

    /// <summary>Seconds of a pulse, for cards in danger and for those that are ready.</summary>
    private const float DyingPulse = 1.3f, ReadyPulse = 2.6f;

    [Child("Window/CharFace")] private readonly FaceStrip face = null!;
    [Child("Shadow")] private readonly Sprite shadow = null!;
    [Child("Frame")] private readonly Sprite frame = null!;
    [Child("Rim")] private readonly Sprite rim = null!;
    [Child("Flash")] private readonly Sprite flash = null!;
    [Child("Ready")] private readonly Node ready = null!;
    [Child("Ready/Glow")] private readonly Sprite glow = null!;
    [Child("Ready/Frame{0}")] private readonly Sprite[] readyFrames = null!;
    [Child("Window")] private readonly Mask window = null!;
    [Child("Window/Foot")] private readonly Node foot = null!;
    [Child("Window/Dying")] private readonly Sprite dying = null!;
    [Child("Window/Light")] private readonly Sprite light = null!;
    [Child("Bars")] private readonly CardBars bars = null!;
    [Child("Signs")] private readonly Node signs = null!;
    [Child("Signs/Leader")] private readonly Node leaderIcon = null!;
    [Child("Signs/Chevrons")] private readonly Node chevrons = null!;
    [Child("Signs/Arrow")] private readonly Sprite elementArrow = null!;
    [Child("Signs/ItemArrow")] private readonly Node itemArrow = null!;
    [Child("Charge")] private readonly Sprite chargeIcon = null!;
    [Child("NoSkill")] private readonly Node noSkillIcon = null!;
    [Child("Held")] private readonly Sprite heldIcon = null!;
    [Child("Dead")] private readonly Sprite deadIcon = null!;
    [Child("Gift")] private readonly RisingSign gift = null!;
    [Child("Touch")] private readonly CardTouch touch = null!;

    private float shakeTime = MAX_SHAKE_TIME, spTopColorTime = TOP_WHITE_TIME, dipped = DipSeconds, refused = RefusalSeconds;

    /// <summary>The effect for a skill that has become ready has been shown.</summary>
    public bool showSPFull { get; set; }

    public void UpdateHPSP()
    {
        SetHP(battleChar.HP, battleChar.MaxHP, battleChar.barrier);
        SetSP(battleChar.SP, battleChar.MaxSP);
    }

    public void SetHP(int HP, int MaxHP, int barrier)
    {
        bars.SetHP(HP, MaxHP, barrier);
        bool isDead = HP < 1;
        dying.Node.Active = !isDead && HP <= MaxHP * DYING_HP;
        deadIcon.Node.Active = isDead;
        ShowHeld();
        if (isDead)
        {
            deadIcon.Picture = Game.Layouts.PictureOf(SignOfFall(battleChar));
            ShowChargeIcon(false);
            SetElementArrow(1);
        }
        ShowReady();
    }

    public void SetSP(int SP, int MaxSP)
    {
        bool wasFull = bars.IsFull;
        bars.SetSP(SP, MaxSP);
        if (bars.IsFull && !wasFull)
        {
            spTopColorTime = 0;
        }
        showSPFull &= bars.IsFull;
        ShowReady();
    }

    /// <summary>Shows an effect on the field when the skill has become ready, once each time.</summary>
    public void AnnounceSkill()
    {
        if (!showSPFull && actionEnabled && CanUseSkill())
        {
            showSPFull = true;
            battleChar.SpawnParticleEffect(KZ_BattleMainBaseClass.SP_FULL_EFFECT, Vector3.Zero);
        }
    }

    /// <summary>Shows the state that keeps the character from acting.</summary>
    public void ShowHeld()
    {
        ulong held = battleChar == null || battleChar.HP < 1 ? 0 : battleChar.buffState & KZ_Modifier.NO_ACTION;
        heldIcon.Node.Active = held != 0;
        if (held != 0)
        {
            heldIcon.Picture = Game.Layouts.PictureOf(KZ_Modifier.spriteName[BitOperations.TrailingZeroCount(held)]);
        }
    }

    public void EnablePressureState(bool val) => bars.EnablePressureState(val);

    /// <param name="power">how strong the character is against the chosen target; 1 is normal</param>
    public void SetElementArrow(float power)
    {
        elementArrow.Node.Active = power != 1 && battleChar.NotDead();
        elementArrow.Picture = Game.Layouts.PictureOf(power > 1 ? "stronger" : "weaker");
    }

    public void SetItemArrow(bool val) => itemArrow.Active = val;

    public void SetLeaderIcon(bool isLeader) => leaderIcon.Active = isLeader;

    public void ShowChargeIcon(bool val) => chargeIcon.Node.Active = val;

    /// <summary>Shows the bonus of its slot.</summary>
    public void ShowTerrainEffect() => gift.Show(Game.Layouts.PictureOf(Deck.GiftOf(slotID)));

    /// <summary>Called when the character was hit.</summary>
    public void Shake() => shakeTime = 0;

    /// <summary>Sets its height. Its parts keep their distance from the upper or lower edge.</summary>
    public void Fit(float high)
    {
        frame.Size = rim.Size = touch.Size = new(Wide, high);
        shadow.Size = new(Wide + 6, high + 6);
        flash.Size = readyFrames[0].Size = new(Wide + 8, high + 8);
        readyFrames[1].Size = new(Wide + 2, high + 2);
        glow.Size = new(Wide * 1.5f, high * 1.6f);
        light.Size = new(Wide * 1.6f, high * 1.4f);
        window.Box = new(Border - (Wide / 2), Border - (high / 2), (Wide / 2) - Border, (high / 2) - Border);
        foot.Y = Border + (FootHigh / 2) - (high / 2);
        dying.Node.Y = 70 - (high / 2);
        bars.Node.Y = -high / 2;
        signs.Y = high / 2;
        // On a low card they would cover the numbers at its foot.
        bool isLow = high < Low;
        chargeIcon.Node.Position = isLow ? new(76, (high / 2) - 34, 0) : new(132, 14, 0);
        noSkillIcon.Position = isLow ? new(-68, (high / 2) - 34, 0) : new(-132, 14, 0);
        face.Fit(Math.Max((high - (2 * Border) - FootHigh) / 117, 1.22f), new(2, (FootHigh / 2) - (isLow ? 6 : 0)));
    }

    /// <summary>The icon for a defeated character. Some are only knocked down.</summary>
    internal static string SignOfFall(KZ_BattleCharacterClass one) => one.charDefine.downType != 0 ? "knocked-down" : "fallen";

    protected override void OnCreated() => (touch.Pressed, touch.Released) = (TouchDown, TouchUp);

    protected override void OnFrame()
    {
        if (battleChar == null)
        {
            return;
        }
        shakeTime += Delta;
        spTopColorTime += Delta;
        dipped += Delta;
        refused += Delta;
        if (IsSelected)
        {
            TouchMove();
        }
        Lie();
        float danger = Pulse(DyingPulse), readiness = Pulse(ReadyPulse);
        bool isBright = actionEnabled || shakeTime < MAX_SHAKE_TIME;
        face.Picture.Color = Color.White.Fade(battleChar.HP < 1 ? Fallen : isBright ? 1 : Disabled);
        dying.Color = dying.Color with { A = 0.65f * danger };
        light.Color = light.Color with { A = 0.15f + (0.25f * readiness) };
        flash.Color = Color.White.Fade(1 - (spTopColorTime / TOP_WHITE_TIME));
        flash.Enabled = spTopColorTime < TOP_WHITE_TIME && bars.IsFull;
        chargeIcon.Color = Color.White.Fade(0.5f + (0.5f * readiness));
        chevrons.Y = 5 * MathF.Sin((float)Game.Clock.Time * 7);
        itemArrow.Y = 6 + (15 * danger);
        shadow.Node.Active = isMoving;
    }

    private float Pulse(float seconds) => MathF.Sin(MathF.PI * (float)(Game.Clock.Time % seconds) / seconds);

    private Vector2 Shaken() => shakeTime >= MAX_SHAKE_TIME
        ? default
        : new(Game.RandomForShow.Between(-SHAKE, SHAKE), Game.RandomForShow.Between(-SHAKE, SHAKE));

    private Vector2 Refused()
    {
        float done = Math.Min(refused / RefusalSeconds, 1);
        return new(Refusal * (1 - done) * MathF.Sin(3 * MathF.Tau * done), 0);
    }

    private void Dress()
    {
        frame.Picture = Game.Layouts.PictureOf(ElementTone.SpriteOf("cell", battleChar.element1));
        rim.Picture = Game.Layouts.PictureOf(ElementTone.SpriteOf("rim", battleChar.element1));
        face.Show(battleChar.charDefine);
    }

    /// <summary>Shows the golden frame if the character can use a skill now.</summary>
    private void ShowReady()
    {
        bool isReady = battleChar != null && actionEnabled && !Battle.Deck.IsChoosing && CanUseSkill() && battleChar.NotDead();
        ready.Active = chevrons.Active = light.Node.Active = isReady;
    }

    private IEnumerator ShowChargeEffect()
    {
        gift.Show(chargeIcon.Picture);
        yield return WAIT_SHOW_CHARGE_PARTICLE_TIME;
        if (battleChar.isCharge)
        {
            ShowChargeIcon(true);
            Battle.PlaySound("se_guard01");
        }
    }
}
