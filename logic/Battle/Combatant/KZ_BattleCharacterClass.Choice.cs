namespace Lanterns.Logic;

/// <content>How an enemy chooses its next action: at random, by the weights of those that are possible now.</content>
public sealed partial class KZ_BattleCharacterClass
{
    /// <summary>One for each of its actions.</summary>
    public KZ_ActionRecord[] actionRecordArray = [];

    /// <summary>The label of the action that it has to choose next. 0: any.</summary>
    public int nextMove;

    /// <summary>The announced action that it is doing now, until its first hit.</summary>
    private KZ_ActionRate? due;

    public int actionRecordSize => actionRecordArray.Length;

    /// <summary>Whether it has started an announced area attack that hasn't hit yet.</summary>
    public bool IsDue => due != null && IsThreat(curAction);

    private float PercentOfHP => HP * 100f / MaxHP;

    /// <summary>Marks the slots at which its announced attack is aimed. Only area attacks count.</summary>
    /// <param name="places">one for each slot; becomes true for those in danger</param>
    public void MarkAnnounced(Span<bool> places)
    {
        // While it acts, the next action isn't announced yet.
        KZ_ActionRate? announced = due ?? (state == KZ_CharacterState.CHAR_ACTION ? null : Labelled(nextMove));
        if (announced != null && NotDead() &&
            KZ_ActionTable.Instance.ActionOf(charDefine, announced.actionID) is { } action && IsThreat(action))
        {
            int row = RowToAdd(action.actionArea);
            foreach (int slot in KZ_AreaTarget.slot(action.actionArea))
            {
                places[slot + row] = true;
            }
        }
    }

    /// <summary>Decides how often it acts this turn.</summary>
    public void EnemyUpdateTurnMaxAction()
    {
        float percent = PercentOfHP;
        KZ_ActionCount? drawn = Pick(
            enemyDefine?.actionCountArray,
            option => percent >= option.triggerHPAbove && percent <= option.triggerHPUnder ? option.triggerRate : null);
        turnActionMax = drawn?.count ?? 1;
    }

    public KZ_ActionRate EnemyChooseAction()
    {
        EnemyUpdateActionCooldown();
        if (Labelled(nextMove) is { } forced)
        {
            return Choose(forced, " by nextMove: side:");
        }
        float percent = PercentOfHP;
        KZ_ActionRate? chosen = Pick(enemyDefine?.actionArray, action => MayChoose(action, percent) ? action.triggerRate : null);
        return chosen == null ? KZ_ActionRate.defaultAction : Choose(chosen, " : side:");
    }

    public void EnemyUpdateActionCooldown()
    {
        foreach (KZ_ActionRecord record in actionRecordArray)
        {
            record.cooldownActionCount -= record.cooldownActionCount > 0 ? 1 : 0;
        }
    }

    public void EnemyUpdateTurnCooldown()
    {
        foreach (KZ_ActionRecord record in actionRecordArray)
        {
            record.cooldownTurnCount -= record.cooldownTurnCount > 0 ? 1 : 0;
        }
    }

    private static bool IsThreat(KZ_ActionDefine? action) =>
        action is { actionType: KZ_ActionType.ATTACK, actionArea: not KZ_ActionArea.SINGLE, actionID: not 1 };

    /// <summary>The action with this label. A loop, because this runs in each frame and shouldn't allocate memory.</summary>
    private KZ_ActionRate? Labelled(int label)
    {
        if (label != 0 && enemyDefine?.actionArray is { } actions)
        {
            foreach (KZ_ActionRate action in actions)
            {
                if (action.label == label)
                {
                    return action;
                }
            }
        }
        return null;
    }

    /// <summary>Chooses one at random, by weight. A weight of null excludes an option; 0 doesn't.</summary>
    private static T? Pick<T>(List<T>? options, Func<T, float?> weightOf)
        where T : class
    {
        if (options == null)
        {
            return null;
        }
        float sum = 0;
        var open = new List<(T Option, float UpTo)>();
        foreach (T option in options)
        {
            if (weightOf(option) is { } weight)
            {
                sum += weight;
                open.Add((option, sum));
            }
        }
        float draw = Random.Between(0, sum);
        return open.Find(one => one.UpTo >= draw).Option;
    }

    private bool MayChoose(KZ_ActionRate action, float percent)
    {
        KZ_ActionRecord record = actionRecordArray[action.uid];
        return record is { cooldownActionCount: <= 0, cooldownTurnCount: <= 0 } &&
            Player.sectionTurnCount >= action.startTurn && aliveTurn >= action.startAliveTurn &&
            (action.sectionMax == 0 || record.count < action.sectionMax) &&
            (action.move == 0 || action.move == turnActionCount + 1) &&
            percent >= action.triggerHPAbove && percent <= action.triggerHPUnder;
    }

    private KZ_ActionRate Choose(KZ_ActionRate action, string how)
    {
        KZ_ActionRecord record = actionRecordArray[action.uid];
        record.count++;
        record.cooldownActionCount = action.cooldownActionCount;
        record.cooldownTurnCount = action.cooldownTurnCount;
        nextMove = action.next;
        due = action.label != 0 ? action : null;
        KZ_Log.Log($">>>> EnemyChooseAction{how}{selfSide} slot:{selfSlotID} action uid: {action.uid}");
        return action;
    }
}
