/*
 * Moves the combatant onto the battlefield and fades it out once its HP is gone. EnterBattlefield
 * starts the run to its slot and CompleteEnterBattlefield ends it. After death, OnFrame calls
 * FadeOut until xScale reaches 0, when the drop appears and the node is switched off. Calls to
 * look are skipped when it is null, but the timing and the state changes still happen.
 */
namespace Lanterns.Logic;

/// <content>How it moves, and how it disappears after its death. Its animations are up to <see cref="look"/>.</content>
public sealed partial class KZ_BattleCharacterClass
{
    /// <summary>How many seconds longer a dead enemy stays if it was the player's chosen target.</summary>
    public const float TARGET_DISAPPEAR_WAIT = 0.8f;
    /// <summary>
    /// Seconds from full width to none. A frame of 0.1 seconds takes 0.1 / 0.5 = 0.2 off xScale, so
    /// five such frames finish it.
    /// </summary>
    public const float DIED_TIME = 0.5f;

    /// <summary>
    /// Indexed by the number of a KZ_AniID, so the order must match that enum.
    /// </summary>
    private static readonly IReadOnlyList<string> aniName = ["Stand", "Attack1", "Run", "GetHit", "Win"];

    /// <summary>Null for battles that aren't shown.</summary>
    public IFighterLook? look;

    /// <summary>Where it stands between its actions.</summary>
    public Vector3 originalPos;
    public Vector3 moveTargetPos;
    public float scale = 1;

    /// <summary>Goes from 1 to 0 while it disappears after its death.</summary>
    public float xScale = 1;
    /// <summary>
    /// Counts only while a dead enemy is the chosen target. FadeOut doesn't reset it, so the wait
    /// isn't repeated if the enemy is chosen again.
    /// </summary>
    public float disappearTimePassed;

    public void Run() => PlayAnime(KZ_AniID.RUN);

    public void Stop() => PlayAnime(KZ_AniID.STAND);

    public void PlayAnime(string ani) => look?.Play(ani);

    public void Pause() => isPause = true;

    public void Resume() => isPause = false;

    public void SetScale(float scale) => this.scale = scale;

    public void UpdateOriginalPos() => originalPos = Node.WorldPosition;

    public bool IsDisappear() => xScale <= 0;

    /// <summary>
    /// False while a dead target still waits at full width, because xScale is 1 until the fade
    /// begins.
    /// </summary>
    public bool IsDying() => xScale is > 0 and < 1 && HP < 1;

    public override void Shake(float amount, float time) => look?.Shake(amount, time);

    public override void EnterBattlefield()
    {
        KZ_Log.Log("BattleCharacterClass: EnterBattlefield");
        state = KZ_CharacterState.CHAR_ENTER;
        PlayAnime(KZ_AniID.RUN);
        moveTargetPos = battleMain.GetCharBasePos((int)selfSide, selfSlotID);
        MoveTo(moveTargetPos, 0.5f).Then(CompleteEnterBattlefield);
    }

    public void CompleteEnterBattlefield()
    {
        PlayAnime(KZ_AniID.STAND);
        state = KZ_CharacterState.CHAR_FINISH;
    }

    protected override void OnStart() => lastDamageTime = Game.Clock.RealTime;

    protected override void OnFrame()
    {
        // A refCount of 1 or more holds the fade back. Once xScale is 0, the last test keeps
        // FadeOut, and thus the drop, from running again.
        if (!isEditing && HP < 1 && refCount < 1 && xScale > 0)
        {
            FadeOut();
        }
    }

    private void FadeOut()
    {
        float delta = Delta;
        if (!IsPlayer && battleMain.GetTargetSelected() == selfSlotID)
        {
            disappearTimePassed += delta;
            if (disappearTimePassed < TARGET_DISAPPEAR_WAIT)
            {
                return;
            }
            battleMain.ClearTargetSelected();
        }
        // Cut off at exactly 0, which makes the comparison below reliable.
        xScale = Math.Max(0, xScale - (delta / DIED_TIME));
        if (xScale == 0)
        {
            // A deadDropID below 1 drops without asking; otherwise AddDeadDropSuccess decides.
            if (enemyConfig?.deadDrop is { } drop && (drop.deadDropID < 1 || battleMain.AddDeadDropSuccess(drop.deadDropID)))
            {
                SpawnDeadOverkillDrop(drop, isOverkill: false);
            }
            Node.Active = false;
        }
    }

    private void PlayAnime(KZ_AniID clip) => PlayAnime(aniName[(int)clip]);

    private void ShowHit()
    {
        look?.Flinch();
        if (IsNoActionState)
        {
            Shake(0.2f, 0.5f);
        }
    }
}
