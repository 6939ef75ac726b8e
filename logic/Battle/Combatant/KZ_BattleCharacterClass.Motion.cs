namespace Lanterns.Logic;

/// <content>How its body moves. Without a figure it takes just as long.</content>
public sealed partial class KZ_BattleCharacterClass
{
    /// <summary>Seconds that a dead enemy stays whom the player had chosen.</summary>
    public const float TARGET_DISAPPEAR_WAIT = 0.8f;
    public const float DIED_MOVE_Y_SPEED = 4;
    public const float DIED_SCALE_ADD_Y_SPEED = 4;
    public const float DIED_TIME = 0.5f;

    private static readonly IReadOnlyList<string> aniName = ["Stand", "Attack1", "Run", "GetHit", "Win"];

    private IClips? figure;
    private float originalSpeed = 1;
    private bool isFrozen;
    private bool isShowingHit;

    /// <summary>Its home.</summary>
    public Vector3 originalPos;
    public Vector3 moveTargetPos;
    public Node? shadowObject;
    public Node? buffIconObject;
    public float scale = 1;

    /// <summary>0: it has faded.</summary>
    public float xScale = 1;
    public float yScale = 1;
    public float disappearTimePassed;
    private bool isShaking;
    private float shakeAmount = 1;
    private float shakeDecay = 0.002f;
    private float shakeTime = 1;

    public void Run() => PlayAnime(KZ_AniID.RUN);

    public void Stop() => PlayAnime(KZ_AniID.STAND);

    public void PlayAnime(string ani) => figure?.Play(ani);

    public void Pause()
    {
        isPause = true;
        UpdateSpeed();
    }

    public void Resume()
    {
        isPause = false;
        UpdateSpeed();
    }

    public void SetScale(float scale)
    {
        this.scale = scale;
        UpdateScale();
    }

    public void UpdateScale() => Node.Scale = new(Mirror * scale * xScale, scale * yScale, scale);

    public void UpdateOriginalPos() => originalPos = Node.WorldPosition;

    public bool IsDisappear() => xScale <= 0;

    public bool IsDying() => xScale is > 0 and < 1 && HP < 1;

    public override void Shake(float amount, float time)
    {
        shakeAmount = amount;
        shakeDecay = amount * 0.5f;
        shakeTime = time;
        isShaking = true;
    }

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

    protected override void OnStart()
    {
        lastDamageTime = Game.Clock.RealTime;
        FindFigure();
    }

    protected override void OnFrame()
    {
        if (isEditing)
        {
            return;
        }
        if (isShowingHit && figure?.Playing != aniName[(int)KZ_AniID.GET_HIT])
        {
            isShowingHit = false;
            if (state is not (KZ_CharacterState.CHAR_DEAD or KZ_CharacterState.CHAR_ACTION))
            {
                PlayAnime(KZ_AniID.STAND);
            }
        }
        if (HP < 1 && refCount < 1 && xScale > 0 && !FadeOut())
        {
            return;
        }
        if (isShaking)
        {
            shakeTime -= Game.Clock.Delta;
            isShaking = shakeTime > 0;
            Node.WorldPosition = isShaking ? originalPos + (Random.InsideBall() * shakeAmount) : originalPos;
            shakeAmount -= shakeDecay * Game.Clock.Delta;
        }
    }

    /// <returns>false while it still waits</returns>
    private bool FadeOut()
    {
        float delta = Game.Clock.Delta;
        if (!IsPlayer && battleMain.GetTargetSelected() == selfSlotID)
        {
            disappearTimePassed += delta;
            if (disappearTimePassed < TARGET_DISAPPEAR_WAIT)
            {
                return false;
            }
            battleMain.ClearTargetSelected();
        }
        xScale = Math.Max(0, xScale - (delta / DIED_TIME));
        yScale += DIED_SCALE_ADD_Y_SPEED * delta;
        Node.Y += DIED_MOVE_Y_SPEED * delta;
        UpdateScale();
        if (xScale == 0)
        {
            if (enemyConfig?.deadDrop is { } drop)
            {
                if (drop.deadDropID > 0)
                {
                    battleMain.AddDeadDropSuccess(drop.deadDropID);
                }
                SpawnDeadOverkillDrop(drop, isOverkill: false);
            }
            Node.Active = false;
        }
        return true;
    }

    private void FindFigure() => figure = Node.GetAll<IClips>().FirstOrDefault();

    private void PlayAnime(KZ_AniID clip) => PlayAnime(aniName[(int)clip]);

    private void ShowHit()
    {
        if (IsNoActionState)
        {
            Shake(0.2f, 0.5f);
        }
        else if (figure is { } clips)
        {
            isShowingHit = clips.Play(aniName[(int)KZ_AniID.GET_HIT]);
        }
    }

    /// <summary>Whoever can't act stands still as a picture.</summary>
    private void ShowWhetherItMoves()
    {
        if (IsNoActionState)
        {
            PlayAnime(KZ_AniID.STAND);
        }
        SwitchAnimation(!IsNoActionState);
    }

    private void SwitchAnimation(bool on)
    {
        isFrozen = !on;
        UpdateSpeed();
    }

    private void UpdateSpeed()
    {
        if (figure is { } clips)
        {
            originalSpeed = clips.Speed > 0 ? clips.Speed : originalSpeed;
            clips.Speed = isPause || isFrozen ? 0 : originalSpeed;
        }
    }
}
