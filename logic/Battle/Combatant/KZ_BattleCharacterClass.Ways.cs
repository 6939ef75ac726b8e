/*
 * Brings a fighter to the place where its action happens and home again, and picks the clip that
 * the action's length is read from. PlaceToActFrom works out the place; GoTo reads it from
 * moveTargetPos, so that field must be set before GoTo runs. GoHome chooses its way by curAction,
 * which must therefore still be the action that was carried out. Both are coroutines that yield
 * the tweens made by MoveTo, JumpHome and Fade.
 */
namespace Lanterns.Logic;

/// <content>The way to where it acts, and home again.</content>
public sealed partial class KZ_BattleCharacterClass
{
    private Vector3 PlaceToActFrom(KZ_ActionDefine action, KZ_BattleCharacterClass target)
    {
        switch (action.actionArea)
        {
            // Rows count from ROW_1, so ROW_1 asks for base position 0 of the side acted on. X = 0
            // puts the fighter in the middle between the sides and keeps the height and depth of
            // the row.
            case KZ_ActionArea.ROW_1 or KZ_ActionArea.ROW_2 or KZ_ActionArea.ROW_3:
                return battleMain.GetCharBasePos((int)m_actionSide, action.actionArea - KZ_ActionArea.ROW_1) with { X = 0 };
            case KZ_ActionArea.ROW:
                return originalPos with { X = 0 };
            // Goes by the target's home, not by where it is at the moment. With the target's home
            // at X 10, a Mirror of 1 gives X 6 and a Mirror of -1 gives X 14.
            case KZ_ActionArea.SINGLE:
                return target.originalPos - new Vector3(Mirror * 4, 0, 0);
            default:
                return Vector3.Zero;
        }
    }

    private IEnumerator GoTo(KZ_ActionDefine action)
    {
        switch (action.position)
        {
            // The jump in position comes between the two fades, while the body is invisible.
            case KZ_ActionPos.FLASH_MOVE:
                yield return Fade(0, 0.3f);
                Node.WorldPosition = moveTargetPos;
                yield return Fade(1, 0.3f);
                break;
            case KZ_ActionPos.NORMAL_MOVE:
                PlayAnime(KZ_AniID.RUN);
                // moveFrame is the time for the reference distance, so the speed stays the same
                // for near and far targets. With a reference of 10, a way of 5 and 30 frames at 30
                // frames per second, the run takes 0.5 seconds. A reference of 0 would divide by
                // zero, so the full time is used then.
                float whole = KZ_Define.BATTLE_MOVE_REF_DIST;
                float part = whole > 0 ? Vector3.Distance(Node.WorldPosition, moveTargetPos) / whole : 1;
                yield return MoveTo(moveTargetPos, part * action.moveFrame / FramesPerSecond);
                break;
        }
    }

    private IEnumerator GoHome()
    {
        // Without an action, or with another kind of position, no case matches and BackComplete
        // follows at once.
        switch (curAction?.position)
        {
            case KZ_ActionPos.NORMAL_MOVE:
                yield return JumpHome();
                break;
            case KZ_ActionPos.FLASH_MOVE:
                yield return Fade(0, 0.5f);
                Node.WorldPosition = originalPos;
                yield return Fade(1, 0.3f);
                break;
        }
        BackComplete();
    }

    /// <summary>The body flies in an arc, its shadow stays on the ground.</summary>
    private Tween JumpHome()
    {
        const float seconds = 0.3f;
        Vector3 home = Node.Parent?.FromWorld(originalPos) ?? originalPos;
        // The point where a quarter of the way is left: from X 8 to a home at X 0 it is X 2. The
        // body passes 5 above it, the shadow passes through it.
        Vector3 quarter = home + ((Node.Position - home) * 0.25f);
        if (shadowObject is { IsDestroyed: false } shadow && Node.Parent is { } ground)
        {
            // As a child of the body the shadow would rise with it, so it moves under the body's
            // parent for the flight. Its tween has the same length and ease, which keeps it below
            // the body.
            shadow.SetParent(ground, keepPlace: true);
            Game.Tweens.MoveThrough(shadow, quarter, home, seconds).With(Ease.SineInOut).Then(() =>
            {
                shadow.SetParent(Node, keepPlace: true);
                shadow.Position = new(0, 0, -0.1f);
            });
        }
        return Game.Tweens.MoveThrough(Node, quarter + new Vector3(0, 5, 0), home, seconds).With(Ease.SineInOut);
    }

    private Tween MoveTo(Vector3 place, float seconds) =>
        Game.Tweens.Move(Node, Node.Parent?.FromWorld(place) ?? place, seconds).With(Ease.Even);

    /// <summary>
    /// Without a Visual an empty tween of the same length runs, so the steps around it keep their
    /// timing.
    /// </summary>
    private Tween Fade(float alpha, float seconds) =>
        Node.Get<Visual>() is { } body
            ? Game.Tweens.Fade(body, alpha, seconds)
            : Game.Tweens.Add(Node, seconds, static _ => { });

    /// <returns>the clip that tells how long the action lasts; empty for none</returns>
    private string StartClip(KZ_ActionDefine action)
    {
        // The action's own clip comes first, then the attack clip. If the figure can't play it,
        // the standing clip is played and returned instead. Without a figure the name is returned
        // untested.
        string name = action.actionAniName.Length > 0 ? action.actionAniName : aniName[(int)KZ_AniID.ATTACK];
        if (figure is { } clips && !clips.Play(name))
        {
            KZ_Log.Warning($"ERROR to call gameObject.animation.Play({name})");
            name = aniName[(int)KZ_AniID.STAND];
            clips.Play(name);
        }
        return name;
    }

    /// <summary>
    /// A looping clip counts as finished, because waiting for its end would take forever.
    /// </summary>
    private bool IsStillPlaying(string clip) =>
        figure is { } clips && clips.Playing == clip && !clips.Loops(clip) && curTime < clips.Length(clip);
}
