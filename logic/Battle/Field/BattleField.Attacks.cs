namespace Lanterns.Logic;

/// <content>Attacks, skill chains, and what enemies say.</content>
public partial class BattleField
{
    /// <summary>Another skill can join a chain within this many seconds.</summary>
    public const float CUT_IN_TIME = 1;

    private readonly List<(KZ_BattleCharacterClass User, int ActionID, Node Target)> chain = [];

    private readonly InterruptableTimeWait waitInstruction = new();

    /// <summary>How many enemies are speaking.</summary>
    private int speakers;
    private KZ_BattleState stateBeforeSpeech;

    public bool isCutIn;
    public double cutInEndTime;

    /// <summary>Lets a member of the party act. Action 1 is the normal attack.</summary>
    public void CharAttack(int memberSlot, int actionID, Node target)
    {
        if (At(KZ_Side.PLAYER_SIDE, memberSlot) is not { } one)
        {
            return;
        }
        (int id, int skillID) = actionID == 1 ? (one.normalAction, one.normalSkill) : (actionID, 0);
        StartAction(one, id, skillID, 0, null, target);
    }

    public override void DoAttack(
        Node fromObject, KZ_ActionDefine action, int _skillID, int _terrainStateID, KZ_EnemySpawn? enemySpawn,
        Node targetObject)
    {
        if (fromObject.Get<KZ_BattleCharacterClass>() is { } actor)
        {
            Log?.WriteAction(actor, action, _skillID, _terrainStateID, targetObject.Get<KZ_BattleCharacterClass>()!);
            actor.Attack(action, _skillID, _terrainStateID, battleReward[0], enemySpawn, targetObject);
        }
    }

    /// <summary>Uses the skill of a member of the party. Others that follow within a second join the chain.</summary>
    public virtual void SuperAttack(KZ_BattleCharacterClass user)
    {
        Log?.WriteSkill(user);
        Node? target = GetValidEnemyObject();
        user.ClearSP();
        if (target != null)
        {
            int actionID = ActionOf(user, 2) != null ? 2 : 1;
            JoinChain(user, actionID, target);
        }
    }

    protected void JoinChain(KZ_BattleCharacterClass user, int actionID, Node target)
    {
        cutInEndTime = Game.Clock.Time + CUT_IN_TIME;
        chain.Add((user, actionID, target));
        ShowCutIn(user);
        if (!isCutIn)
        {
            isCutIn = true;
            chainSuperFactor = 1;
            PauseAllChar();
            StartOverlay();
            StartTask(WaitCutIn());
        }
    }

    /// <summary>Called when a skill joins the chain.</summary>
    protected virtual void ShowCutIn(KZ_BattleCharacterClass user)
    {
    }

    /// <summary>Called when the chain is complete and its skills start.</summary>
    protected virtual void HideCutIns()
    {
    }

    public void PauseAllChar()
    {
        foreach (KZ_BattleCharacterClass one in Everybody)
        {
            one.Pause();
        }
    }

    public void ResumeAllChar()
    {
        foreach (KZ_BattleCharacterClass one in Everybody)
        {
            one.Resume();
        }
    }

    /// <summary>Ends the current page of what an enemy says.</summary>
    public void SkipMessage() => waitInstruction.Interrupt();

    /// <summary>
    /// Shows what an enemy says, page by page. The caller has stopped the turn already. Takes no time if there is no text.
    /// </summary>
    protected virtual IEnumerator EnemySpeech(KZ_BattleCharacterClass battleChar, KZ_BattleSpeech speech)
    {
        foreach (string page in ST.battleSpeech(battleChar.charID, speech.id).Split("/p", StringSplitOptions.RemoveEmptyEntries)
            .TakeWhile(_ => !isTimeout))
        {
            ShowSpeech(battleChar, speech, page);
            yield return waitInstruction.WaitForSeconds(speech.timeWait);
        }
        ShowSpeech(battleChar, speech, null);
    }

    /// <param name="page">null at the end</param>
    protected virtual void ShowSpeech(KZ_BattleCharacterClass battleChar, KZ_BattleSpeech speech, string? page)
    {
    }

    /// <summary>The damage factor of a skill chain. Certain combinations of elements make it stronger.</summary>
    private static float FactorOf(IEnumerable<KZ_Element> elements) =>
        elements.Distinct().Sum(static one => 1 << (int)one) switch
        {
            0b110000 => 1.1f,
            0b001110 => 1.15f,
            0b011110 or 0b101110 => 1.2f,
            0b111110 => 1.25f,
            _ => 1,
        };

    private IEnumerator WaitCutIn()
    {
        using (Game.Tweens.Pause(this))
        {
            yield return new Func<bool>(() => Game.Clock.Time >= cutInEndTime);
        }
        isCutIn = false;
        chainSuperFactor = FactorOf(chain.Select(static one => one.User.element1));
        chainSkillCharIDList.Clear();
        chainSkillCharIDList.AddRange(chain.Select(static one => one.User.charID));
        EndOverlay();
        HideCutIns();
        (KZ_BattleCharacterClass User, int ActionID, Node Target)[] skills = [.. chain];
        chain.Clear();
        if (isTimeout)
        {
            yield break;
        }
        ResumeAllChar();
        foreach ((KZ_BattleCharacterClass user, int actionID, Node target) in skills)
        {
            // The target may have died in the meantime.
            bool isWasted = target.Get<KZ_BattleCharacterClass>() is { selfSide: KZ_Side.ENEMY_SIDE } enemy && !IsWorthAttacking(enemy);
            CharAttack(user.selfSlotID, actionID, isWasted ? GetValidEnemyObject() ?? target : target);
        }
    }

    /// <summary>
    /// Stops the turn while an enemy speaks. Several can speak at once: the last one resumes the turn, unless the battle's state
    /// has changed, for example because time has run out.
    /// </summary>
    private IEnumerator Speak(KZ_BattleCharacterClass enemy, KZ_BattleSpeech speech)
    {
        speakers++;
        if (battleState != KZ_BattleState.BATTLE_SPEECH)
        {
            (stateBeforeSpeech, battleState) = (battleState, KZ_BattleState.BATTLE_SPEECH);
        }
        try
        {
            yield return EnemySpeech(enemy, speech);
        }
        finally
        {
            if (--speakers == 0 && battleState == KZ_BattleState.BATTLE_SPEECH)
            {
                battleState = stateBeforeSpeech;
            }
        }
    }

    private IEnumerator EnemyTurnAction(KZ_BattleCharacterClass enemy, KZ_ActionRate action, Node target)
    {
        if (action.speechBefore != null)
        {
            yield return Speak(enemy, action.speechBefore);
            if (isTimeout)
            {
                yield break;
            }
        }
        int skillID = action is { actionID: 1, skillID: 0 } ? enemy.normalSkill : action.skillID;
        StartAction(enemy, action.actionID, skillID, action.terrainStateID, action.spawn, target);
        if (action.speechAfter != null)
        {
            yield return new Func<bool>(() => enemy.state != KZ_CharacterState.CHAR_ACTION);
            yield return Speak(enemy, action.speechAfter);
        }
    }

    /// <summary>If the action is missing from the data, the combatant loses its turn.</summary>
    private void StartAction(
        KZ_BattleCharacterClass one, int actionID, int skillID, int terrainStateID, KZ_EnemySpawn? spawn, Node target)
    {
        if (ActionOf(one, actionID) is { } action)
        {
            DoAttack(one.Node, action, skillID, terrainStateID, spawn, target);
        }
        else
        {
            one.state = KZ_CharacterState.CHAR_FINISH;
            KZ_Log.Error($"ERROR: CharAttack() CharID:{one.charID}, ActionID:{actionID} not exists");
        }
    }

    private static KZ_ActionDefine? ActionOf(KZ_BattleCharacterClass one, int actionID) =>
        KZ_ActionTable.Instance.ActionOf(one.charDefine, actionID);
}
