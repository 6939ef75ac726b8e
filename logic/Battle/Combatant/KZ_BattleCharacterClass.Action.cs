/*
 * Takes a combatant through an attack. Attack claims the state, notes the target and starts Act,
 * which goes there, prepares the damage, deals the hits as frames pass and applies what follows
 * them. Back then starts the way home, at whose end BackComplete releases the state through
 * WaitOrFinish. These steps share the current action's fields, so two actions of one combatant
 * must not overlap; outside editing, the check for CHAR_WAIT sees to that. Charge needs no task
 * and ends at once.
 */
namespace Lanterns.Logic;

/// <content>
/// One action: the combatant goes to its target, hits it at the frames that the action defines, and returns. This runs as a
/// task; <see cref="KZ_BattleCharacterBaseClass.state"/> says when it is over.
/// </content>
public sealed partial class KZ_BattleCharacterClass
{
    public const int FramesPerSecond = 30;

    public KZ_ActionDefine? curAction;
    public int curSkillID;
    public int curTerrainStateID;

    /// <summary>The money that the party has found in this battle. It makes some skills stronger.</summary>
    public int curMoney;
    public KZ_EnemySpawn? enemySpawn;

    /// <summary>Seconds since the action's animation started.</summary>
    public float curTime;
    /// <summary>
    /// Follows from curTime: 0.5 seconds give frame 15. A long tick can jump over numbers, so hits
    /// wait for their frame to be reached or passed, not for an exact match.
    /// </summary>
    public int curFrame;

    /// <summary>The index of the next hit.</summary>
    public int curHit;
    public int turnActionCount;
    public int turnActionMax = 1;
    public Node? targetObject;
    public KZ_BattleCharacterClass? targetClass;
    public int targetSlotID;
    public bool isPause;

    /// <summary>How many current actions are aimed at it. If it dies, it stays visible until they are over.</summary>
    public int refCount;

    public override bool CanInputAction() => HP >= 1 && state == KZ_CharacterState.CHAR_WAIT && !IsNoActionState;

    /// <summary>
    /// Unlike CanInputAction, this can be true while the combatant is acting or has finished its
    /// turn.
    /// </summary>
    public bool CanEnableButton() => state != KZ_CharacterState.CHAR_DEAD && !IsNoActionState;

    public override KZ_ActionDefine? GetCurAction() => curAction;

    /// <summary>
    /// Leaves isCharge alone, so a charge from an earlier turn still counts for the next attack.
    /// </summary>
    public override void ResetWaitState()
    {
        state = KZ_CharacterState.CHAR_WAIT;
        turnActionCount = 0;
        newHP = HP;
    }

    public void SyncTargetHP() => newHP = HP;

    public void ResetCharge() => isCharge = false;

    public override void ChangeNormalAction(int actionID) => normalAction = actionID;

    public override void ChangeNormalSkill(int skill) => normalSkill = skill;

    /// <summary>Uses an action to make the next attack stronger.</summary>
    public void Charge()
    {
        turnActionCount++;
        isCharge = true;
        // Releases the turn directly instead of through Back, which would clear the charge that
        // was just set.
        WaitOrFinish();
        Vector3 place = Node.WorldPosition;
        battleMain.SpawnHitText(KZ_HitTextType.CHARGE, place.X, place.Y + 3, place.Z, isRandomPos: false);
    }

    public void Attack(
        KZ_ActionDefine action, int skillID, int terrainStateID, int battleMoney, KZ_EnemySpawn? enemySpawn, Node? targetObject)
    {
        turnActionCount++;
        if (!isEditing)
        {
            if (state != KZ_CharacterState.CHAR_WAIT)
            {
                return;
            }
            state = KZ_CharacterState.CHAR_ACTION;
        }
        (curAction, curSkillID, curTerrainStateID, curMoney) = (action, skillID, terrainStateID, battleMoney);
        this.enemySpawn = enemySpawn;
        this.targetObject = targetObject;
        targetClass = targetObject?.Get<KZ_BattleCharacterClass>();
        if (targetClass == null)
        {
            KZ_Log.Error("Attack KZ_BattleCharacterClass not exist");
            // Outside editing, the state is already CHAR_ACTION here. Going through Back leads to
            // BackComplete, which releases it; a plain return would leave the combatant stuck in
            // its action.
            Back();
            return;
        }
        if (action.dimBG)
        {
            battleMain.StartOverlay();
        }
        // Act takes this back in its finally block. It does so on the target it was given as an
        // argument, because ForgetAction can clear targetClass in the meantime.
        targetClass.refCount++;
        targetSlotID = targetClass.selfSlotID;
        moveTargetPos = PlaceToActFrom(action, targetClass);
        StartTask(Act(action, targetClass));
    }

    private IEnumerator Act(KZ_ActionDefine action, KZ_BattleCharacterClass target)
    {
        try
        {
            yield return GoTo(action);
            hpBeforeAction = HP;
            (curTime, curFrame, curHit) = (0, 0, 0);
            PlayAnime(action.actionAniName.Length > 0 ? action.actionAniName : aniName[(int)KZ_AniID.ATTACK]);
            if (action.actionID != 2 && battleMain.ChanceOfLooks.Whole(0, 100) <= 25)
            {
                battleMain.PlayVoice(charID, KZ_VoiceType.ATTACK);
            }
            int lastFrame = BeginHits(action);
            // Runs until the last hit is past and the clip has played. With the last hit at frame
            // 20, a clipFrame of 45 ends it at frame 45, and a clipFrame of 10 at frame 21. A
            // pause keeps it waiting without moving the time.
            do
            {
                yield return null;
                if (!isPause)
                {
                    curTime += Delta;
                    curFrame = (int)(curTime * FramesPerSecond);
                    DealNextHit(action);
                }
            }
            while (isPause || lastFrame >= curFrame || curFrame < action.clipFrame);
            FinishAction();
        }
        finally
        {
            // This also runs if the actor is removed in the middle of its action.
            if (action.dimBG)
            {
                battleMain.EndOverlay();
            }
            target.refCount--;
            targetObject = null;
            targetClass = null;
            targetSlotID = -1;
        }
        // Stands outside the finally block, so an actor that is removed midway cleans up but
        // doesn't start the way home.
        Back();
    }

    /// <returns>the frame of its last hit</returns>
    private int BeginHits(KZ_ActionDefine action)
    {
        CheckActionSkill();
        CalculateAllTargetTotalDamage();
        m_actionSide = curSkillInstance?.skillDefine.targetType switch
        {
            KZ_SkillTargetType.SELF or KZ_SkillTargetType.TEAM or KZ_SkillTargetType.ALLY
                or KZ_SkillTargetType.TEAM_EXCLUDE_SELF => selfSide,
            _ => oppSide,
        };
        if (action.hit.Length == 0)
        {
            // DealNextHit applies this part with the first hit. Without hits it would never be
            // applied, so it happens here, and -1 leaves only clipFrame to decide how long the
            // action lasts.
            ApplyPart(preFunctionInstance);
            return -1;
        }
        // The last entry decides the end, so hits must be listed by rising frame. A shot at frame
        // 20 with a moveFrame of 10 gives 30, which leaves it time to arrive.
        KZ_HitDefine last = action.hit[^1];
        return last.frame + (last.type == KZ_HitType.SHOT_HIT ? last.moveFrame : 0);
    }

    private void DealNextHit(KZ_ActionDefine action)
    {
        // The index moves on only after a hit is dealt, so an empty entry or a negative frame also
        // holds back the hits behind it.
        if (curHit >= action.hit.Length || action.hit[curHit] is not { frame: >= 0 } hit || curFrame < hit.frame)
        {
            return;
        }
        if (curHit == 0)
        {
            ApplyPart(preFunctionInstance);
        }
        switch (hit.type)
        {
            case KZ_HitType.SELF_EFFECT:
                ProcSelfEffect(hit);
                break;
            case KZ_HitType.TEAM_EFFECT:
                ProcTeamEffect(action, hit);
                break;
            default:
                ProcDirectHitShotHit(action, hit);
                break;
        }
        if (hit.shakeID > 0)
        {
            battleMain.ShakeCamera(hit.shakeID);
        }
        if (hit.soundName.Length > 0)
        {
            battleMain.PlaySound(hit.soundName);
        }
        curHit++;
        due = null;
    }

    private void FinishAction()
    {
        // The debug flag leaves out the skill and its closing part, but the terrain state and the
        // spawned enemy still come.
        if (!Player.isDebugDamageNotFinalize)
        {
            ProcSkillAndHPUpdateEvent(curSkillInstance);
            ApplyPart(postFunctionInstance);
        }
        if (curTerrainStateID != 0)
        {
            battleMain.LaunchTerrainState(oppSide, curTerrainStateID);
        }
        if (enemySpawn != null)
        {
            battleMain.SpawnChar(selfSide, charID, enemySpawn);
        }
    }

    private void ApplyPart(KZ_SkillInstance? part)
    {
        if (part != null)
        {
            ProcSkillAndHPUpdateEvent(part);
        }
    }

    private void Back()
    {
        isCharge = false;
        PlayAnime(KZ_AniID.STAND);
        StartTask(GoHome());
    }

    private void BackComplete()
    {
        // Must come before the check of HP: it sets the state without regard to HP and would
        // overwrite the one that a death leaves behind.
        WaitOrFinish();
        if (HP < 1)
        {
            HP = 0;
            SetPlayerDeadState();
        }
    }

    private void WaitOrFinish()
    {
        due = null;
        // With a maximum of 1, the first action finishes the turn; with 2, the combatant waits for
        // another one after the first.
        state = turnActionCount < turnActionMax || Player.isDebugSkill ? KZ_CharacterState.CHAR_WAIT : KZ_CharacterState.CHAR_FINISH;
    }

    /// <summary>
    /// Leaves state and the target's refCount as they are; the count is given back by Act when it
    /// ends or is removed.
    /// </summary>
    private void ForgetAction()
    {
        turnActionCount = nextMove = 0;
        turnActionMax = 1;
        curAction = null;
        curTime = 0;
        curSkillInstance = preFunctionInstance = postFunctionInstance = hitFunctionInstance = null;
        targetObject = null;
        targetClass = null;
    }
}
