namespace Lanterns.App;

/// <summary>
/// Draws a combatant: the figure, its shadow and the signs over its head. It reads the combatant, whose position is on the ground
/// between the feet, and never changes it.
/// </summary>
public sealed class FighterLook : BattlePart, IFighterLook, IWrapped
{
    private const float MetresPerUnit = 0.0157f;

    /// <summary>The scale of small creatures, which look best a little smaller than people.</summary>
    private const float Creature = 0.95f;

    /// <summary>Seconds for which a hit lights it up.</summary>
    private const float FlashSeconds = 0.08f;

    /// <summary>A hit throws it back by this many metres. The second number is how fast it returns.</summary>
    private const float Thrown = 0.3f, Return = 9;

    /// <summary>
    /// How long before the end of the standing clip the eyes are shut, and how much a sleeper's breath stretches the body.
    /// </summary>
    private const float Blink = 0.17f, Breath = 0.015f;

    private const string GetHit = "GetHit", Stand = "Stand", Run = "Run", Win = "Win", Die = "Die";

    [Child("Figure")] private readonly FigureView figure = null!;
    [Child("Shadow")] private readonly Sprite shadow = null!;
    [Child("Sign")] private readonly KZ_ModifierIconClass sign = null!;
    [Child("Elite")] private readonly Node elite = null!;
    [Child("Heel/Dust")] private readonly Particles dust = null!;
    [Child("Touch")] private readonly TouchArea touch = null!;

    private Standstill standstill = new();
    private KZ_BattleCharacterClass? fighter;
    private float size, flashed = 1, thrown;
    private float shakeAmount, shakeDecay, shakeSeconds;
    private Vector3 aside;
    private bool hasFallen;

    /// <summary>Runs when the player touches it.</summary>
    public Action? Touched { set => touch.Pressed = value; }

    /// <summary>Its height in metres.</summary>
    public float Height => (figure.Figure?.Sheet.Height ?? 0) * size;

    /// <summary>The current height of its leap.</summary>
    public float Lift { get; private set; }

    /// <summary>Where it is drawn on the ground.</summary>
    public Vector3 Feet => Node.WorldPosition + aside;

    /// <inheritdoc/>
    public Vector3 Away => aside + new Vector3(0, Lift, 0);

    /// <summary>1 for people, who are four metres high.</summary>
    public float Size => Height == 0 ? 1 : Height / 4;

    /// <summary>It is as large as the bosses at the end of an island.</summary>
    public bool IsLarge => fighter?.charDefine.size > 2;

    /// <summary>It lies on the ground, defeated.</summary>
    private bool IsDown => fighter?.state == KZ_CharacterState.CHAR_DEAD;

    /// <summary>It is disappearing into the light.</summary>
    public bool IsGoing { get; private set; }

    private float Ahead => fighter?.selfSide == KZ_Side.PLAYER_SIDE ? 1 : -1;

    /// <param name="body">the loaded figure; null if there is none, which leaves only a shadow</param>
    public void Wear(Node? body) => figure.Figure = body?.Get<FigureView>()?.Figure;

    public void Follow(KZ_BattleCharacterClass fighter)
    {
        this.fighter = fighter;
        fighter.look = this;
        bool isCreature = fighter.selfSide == KZ_Side.ENEMY_SIDE && fighter.charDefine.size <= 1;
        size = MetresPerUnit * fighter.scale * (isCreature ? Creature : 1);
        touch.Enabled = fighter.selfSide == KZ_Side.ENEMY_SIDE;
        sign.Reset();
        dust.Node.Parent!.Scale = new(Ahead, 1, 1);
        Play(Stand);
        Show();
    }

    public void Play(string clip)
    {
        if (IsDown)
        {
            return;
        }
        figure.Play(clip);
        // No states are shown while it cheers.
        sign.Node.Active = clip != Win;
        if (clip == Stand)
        {
            // Everybody starts at another moment, so that they don't breathe in step.
            figure.Time = Game.RandomForShow.Between(0, figure.Length(Stand));
        }
        if (clip == Run)
        {
            dust.Node.Active = true;
            dust.Play();
            if (IsLarge && fighter?.state != KZ_CharacterState.CHAR_ACTION)
            {
                Battle.Effects.Show("MasterComes", KZ_Element.ELE_NONE, Node.WorldPosition).Node.SetParent(Node, keepPlace: true);
            }
        }
        else
        {
            dust.Stop();
        }
    }

    public void Flinch()
    {
        flashed = 0;
        if (fighter?.state is not (KZ_CharacterState.CHAR_ACTION or KZ_CharacterState.CHAR_DEAD))
        {
            figure.Play(GetHit);
        }
    }

    /// <summary>Freezes the pose for a moment when a hit lands. Afterwards the animation catches up.</summary>
    public void Hold(float seconds) => standstill.Begin(seconds);

    /// <param name="power">1 for a normal hit</param>
    public void Recoil(float power) => thrown = Thrown * power;

    public void Shake(float amount, float seconds) =>
        (shakeAmount, shakeDecay, shakeSeconds) = (amount, amount * 0.5f, seconds);

    public void Leap(float seconds) => Game.Tweens
        .Add(this, seconds, done => Lift = 3.75f * MathF.Sin(done * MathF.PI))
        .With(Ease.Even)
        .Then(() => Lift = 0);

    public void Fade(float alpha, float seconds) => Game.Tweens.Fade(figure, alpha, seconds);

    public void SetState(ulong state) => sign.SetState(state);

    protected override void OnStart() => figure.Triggered += tag => Battle.Sounds.Cry(tag);

    protected override void OnFrame()
    {
        flashed += Delta;
        shakeSeconds -= Delta;
        shakeAmount -= shakeDecay * Delta;
        thrown *= MathF.Exp(-Return * Delta);
        standstill.Advance(Delta);
        if (IsDown != hasFallen)
        {
            hasFallen = IsDown;
            figure.Play(hasFallen ? Die : Stand);
        }
        else if (figure.Playing == null && !hasFallen && fighter?.state != KZ_CharacterState.CHAR_ACTION)
        {
            figure.Play(Stand);
        }
        Show();
    }

    private void Show()
    {
        if (fighter == null)
        {
            return;
        }
        // A defeated enemy becomes thin and tall, and rises into the light.
        float gone = 1 - fighter.xScale;
        if (gone > 0 != IsGoing)
        {
            IsGoing = !IsGoing;
            if (IsGoing)
            {
                Battle.Effects.Show("Vanish", KZ_Element.ELE_NONE, Node.WorldPosition);
                Battle.Sounds.PlaySound("Vanish");
            }
        }
        bool isNumb = fighter.IsNoActionState && fighter.NotDead() && figure.Playing != GetHit;
        bool isStill = fighter.isPause || isNumb, sleeps = isNumb && (fighter.buffState & KZ_Modifier.SLEEP) != 0;
        figure.Speed = isStill ? 0 : standstill.Pace;
        if (sleeps)
        {
            // The eyes are shut at the end of the standing clip.
            figure.Play(Stand);
            figure.Time = figure.Length(Stand) - Blink;
        }
        figure.Flash = gone > 0
            ? 0.8f * Math.Min(1, gone * 3)
            : Math.Max(0, 1 - (flashed / FlashSeconds)) * (Ahead > 0 ? 0.22f : 0.5f);
        Vector3 shaken = shakeSeconds > 0 ? Game.RandomForShow.InsideBall() * shakeAmount : default;
        aside = Vector3.Lerp(aside, Lift > 0 ? default : Crowd.Room(Battle, fighter), Math.Min(1, 12 * Delta));
        Vector3 place = aside - new Vector3(Ahead * thrown, 0, 0);
        figure.Node.Position = place + shaken + new Vector3(0, Lift + (2 * gone), 0);
        float breath = sleeps ? Breath * MathF.Sin((float)Game.Clock.Time * 2) : 0;
        figure.Node.Scale = new(size * fighter.xScale * Ahead, size * (1 + (2 * gone) + breath), 1);
        // Signs follow the figure as it is drawn, and never cover a face.
        Vector3 top = place + new Vector3(0, Lift + Height, 0);
        sign.Node.Position = top + (Crowd.HasFaceAbove(Battle, fighter) ? new(0.95f * Ahead, -0.3f, 0) : new(0, 0.6f, 0));
        // Bosses don't need this sign, and it would float in the air when they bow.
        elite.Active = fighter.enemyDefine?.elite > 0 && !IsLarge && !IsDown;
        elite.Position = top - Vector3.UnitX;
        shadow.Node.Position = place;
        shadow.Node.Scale = new(size / MetresPerUnit * (IsLarge ? 1.5f : 1) * (1 - (Lift * 0.08f)) * fighter.xScale);
    }
}
