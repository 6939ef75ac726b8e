namespace Lanterns.App;

/// <summary>Shows a fighter's states over its head, one after another. All fighters' icons change at the same time.</summary>
public sealed class KZ_ModifierIconClass : Component
{
    public const float STATE_TIME = 1.8f;

    [Child] private readonly Sprite iconSprite = null!;

    private ulong stateFlag;
    private int curState, lastTurn;

    private int Turn => (int)(Game.Clock.Time / STATE_TIME);

    public void Reset()
    {
        stateFlag = 0;
        iconSprite.Enabled = false;
    }

    /// <param name="state">a bit for each state</param>
    public void SetState(ulong state)
    {
        if (stateFlag != state)
        {
            stateFlag = state;
            FindNextState();
        }
    }

    /// <returns>whether the fighter is in the next state</returns>
    public bool NextState()
    {
        curState = (curState + 1) % KZ_Modifier.spriteName.Count;
        iconSprite.Enabled = (stateFlag >> curState & 1) != 0;
        if (iconSprite.Enabled)
        {
            iconSprite.Picture = Game.Layouts.PictureOf(KZ_Modifier.spriteName[curState]);
        }
        return iconSprite.Enabled;
    }

    public void FindNextState()
    {
        int start = curState;
        while (!NextState() && curState != start)
        {
        }
    }

    protected override void OnFrame()
    {
        if (lastTurn != Turn)
        {
            lastTurn = Turn;
            if (stateFlag != 0)
            {
                FindNextState();
            }
        }
    }
}
