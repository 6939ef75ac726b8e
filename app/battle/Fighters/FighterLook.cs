namespace Lanterns.App;

/// <summary>
/// What a combatant looks like: its figure, its shadow and the signs of its states. It follows the combatant, whose place is
/// the ground between the feet, and never changes it.
/// </summary>
public sealed class FighterLook : Component, IFighterLook
{
    private const float MetresPerUnit = 0.0157f;

    /// <summary>Creatures that aren't large look best a little smaller than people.</summary>
    private const float Creature = 0.95f;

    /// <summary>Seconds that a blow lights it up, and that it then holds still.</summary>
    private const float FlashSeconds = 0.08f, HoldSeconds = 0.04f;

    private const string GetHit = "GetHit", Stand = "Stand";

    [Child("Figure")] private readonly FigureView figure = null!;
    [Child("Shadow")] private readonly Sprite shadow = null!;
    [Child("Sign")] private readonly KZ_ModifierIconClass sign = null!;
    [Child("Touch")] private readonly TouchArea touch = null!;

    private KZ_BattleCharacterClass? fighter;
    private float size, lift, flashed = 1;
    private float shakeAmount, shakeSeconds;

    /// <summary>The player's finger came down on it.</summary>
    public Action? Touched { set => touch.Pressed = value; }

    /// <summary>How high it is, in metres.</summary>
    public float Height => (figure.Figure?.Sheet.Height ?? 0) * size;

    /// <param name="body">the figure that a loader has fetched; null when there is none, and nothing is seen</param>
    public void Wear(Node? body) => figure.Figure = body?.Get<FigureView>()?.Figure;

    public void Follow(KZ_BattleCharacterClass fighter)
    {
        this.fighter = fighter;
        fighter.look = this;
        bool isCreature = fighter.selfSide == KZ_Side.ENEMY_SIDE && fighter.charDefine.size <= 1;
        size = MetresPerUnit * fighter.scale * (isCreature ? Creature : 1);
        touch.Enabled = fighter.selfSide == KZ_Side.ENEMY_SIDE;
        sign.Reset();
        sign.Node.Position = new(0, Height + 0.6f, 0);
        // Who breathes in step looks like one machine.
        figure.Play(Stand);
        figure.Time = Game.RandomForShow.Between(0, figure.Length(Stand));
        Show();
    }

    public void Play(string clip) => figure.Play(clip);

    public void Flinch()
    {
        flashed = 0;
        if (fighter?.state is not (KZ_CharacterState.CHAR_ACTION or KZ_CharacterState.CHAR_DEAD))
        {
            figure.Play(GetHit);
        }
    }

    public void Shake(float amount, float seconds) => (shakeAmount, shakeSeconds) = (amount, seconds);

    public void Leap(float seconds) => Game.Tweens
        .Add(this, seconds, done => lift = 3.75f * MathF.Sin(done * MathF.PI))
        .With(Ease.Even)
        .Then(() => lift = 0);

    public void Fade(float alpha, float seconds) => Game.Tweens.Fade(figure, alpha, seconds);

    public void SetState(ulong state) => sign.SetState(state);

    protected override void OnFrame()
    {
        flashed += Delta;
        shakeSeconds -= Delta;
        if (figure.Playing == null && fighter?.state != KZ_CharacterState.CHAR_ACTION)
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
        bool isPlayer = fighter.selfSide == KZ_Side.PLAYER_SIDE;
        bool isStill = fighter.isPause || flashed < HoldSeconds || (fighter.IsNoActionState && fighter.NotDead());
        figure.Speed = isStill ? 0 : 1;
        figure.Flash = Math.Max(0, 1 - (flashed / FlashSeconds)) * (isPlayer ? 0.22f : 0.5f);
        // Who falls becomes thin and tall, and rises.
        float gone = 1 - fighter.xScale;
        Vector3 shaken = shakeSeconds > 0 ? Game.RandomForShow.InsideBall() * shakeAmount : default;
        figure.Node.Position = shaken + new Vector3(0, lift + (2 * gone), 0);
        figure.Node.Scale = new(size * fighter.xScale * (isPlayer ? 1 : -1), size * (1 + (2 * gone)), 1);
        shadow.Node.Scale = new(size / MetresPerUnit * (1 - (lift * 0.08f)) * fighter.xScale);
    }
}
