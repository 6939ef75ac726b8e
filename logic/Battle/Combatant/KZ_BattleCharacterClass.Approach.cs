/*
 * Moves the combatant for its action. PlaceToActFrom chooses the place before Act starts, GoTo
 * brings it there, and GoHome returns it in the manner of the same action, then calls BackComplete
 * to end the action.
 */
namespace Lanterns.Logic;

/// <content>The way to its target and back.</content>
public sealed partial class KZ_BattleCharacterClass
{
    /// <summary>
    /// The row areas must have consecutive values, as their distance from ROW_1 serves as the slot.
    /// For a single target it stops 4 units short: with Mirror 1 and a target at X 6, at X 2.
    /// </summary>
    private Vector3 PlaceToActFrom(KZ_ActionDefine action, KZ_BattleCharacterClass target) => action.actionArea switch
    {
        KZ_ActionArea.ROW_1 or KZ_ActionArea.ROW_2 or KZ_ActionArea.ROW_3 =>
            battleMain.GetCharBasePos((int)m_actionSide, action.actionArea - KZ_ActionArea.ROW_1) with { X = 0 },
        KZ_ActionArea.ROW => originalPos with { X = 0 },
        KZ_ActionArea.SINGLE => target.originalPos - new Vector3(Mirror * 4, 0, 0),
        _ => Vector3.Zero,
    };

    private IEnumerator GoTo(KZ_ActionDefine action)
    {
        switch (action.position)
        {
            case KZ_ActionPos.FLASH_MOVE:
                yield return Fade(0, 0.3f);
                Node.WorldPosition = moveTargetPos;
                yield return Fade(1, 0.3f);
                break;
            case KZ_ActionPos.NORMAL_MOVE:
                PlayAnime(KZ_AniID.RUN);
                float whole = KZ_Define.BATTLE_MOVE_REF_DIST;
                // Keeps the speed even over different distances: half the reference distance with
                // a moveFrame of 30 takes 0.5 seconds. A reference of 0 would divide by zero, so
                // the full time is used.
                float part = whole > 0 ? Vector3.Distance(Node.WorldPosition, moveTargetPos) / whole : 1;
                yield return MoveTo(moveTargetPos, part * action.moveFrame / FramesPerSecond);
                break;
        }
    }

    /// <summary>
    /// Without an action or a move there is no way back, but BackComplete must still run to release
    /// the state.
    /// </summary>
    private IEnumerator GoHome()
    {
        switch (curAction?.position)
        {
            case KZ_ActionPos.NORMAL_MOVE:
                const float Leap = 0.3f;
                look?.Leap(Leap);
                yield return MoveTo(originalPos, Leap).With(Ease.SineInOut);
                break;
            case KZ_ActionPos.FLASH_MOVE:
                yield return Fade(0, 0.5f);
                Node.WorldPosition = originalPos;
                yield return Fade(1, 0.3f);
                break;
        }
        BackComplete();
    }

    /// <summary>
    /// The tween works in the parent's coordinates, so the world position is converted first.
    /// </summary>
    private Tween MoveTo(Vector3 place, float seconds) =>
        Game.Tweens.Move(Node, Node.Parent?.FromWorld(place) ?? place, seconds).With(Ease.Even);

    private Tween Fade(float alpha, float seconds)
    {
        look?.Fade(alpha, seconds);
        // This tween changes nothing and only gives the caller something to wait for, even when
        // there is no look to fade.
        return Game.Tweens.Add(Node, seconds, static _ => { });
    }
}
