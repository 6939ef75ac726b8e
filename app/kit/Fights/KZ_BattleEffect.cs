namespace Lanterns.App;

/// <summary>
/// An effect with several clips, which tables refer to by number. Its child "Look" has the clips. When one has ended, the effect
/// deactivates itself and can be used again.
/// </summary>
public sealed class KZ_BattleEffect : Component
{
    private IClips? clips;
    private float? left;
    private bool loops;

    public bool isActive => Node.Active;

    public IReadOnlyList<string> aniName => clips?.Names ?? [];

    /// <param name="effectID">ignored if there is no such clip</param>
    public void StartEffect(KZ_Side side, int effectID, bool isLoop)
    {
        if ((uint)effectID < (uint)aniName.Count)
        {
            StartEffect(side, aniName[effectID], isLoop);
        }
    }

    /// <param name="isLoop">plays until <see cref="Stop"/></param>
    public void StartEffect(KZ_Side side, string effectName, bool isLoop)
    {
        Node.Active = true;
        Node.Scale = new(side == KZ_Side.PLAYER_SIDE ? 1 : -1, 1, 1);
        clips!.Play(effectName);
        loops = isLoop;
        // An endless clip is shown for a thirtieth of its length, which is what the tables expect.
        left = clips.Loops(effectName) ? clips.Length(effectName) / 30 : null;
    }

    public void Stop() => Node.Active = false;

    protected override void OnCreated() => clips = Node.Find("Look")?.Get<IClips>();

    protected override void OnFrame()
    {
        left -= Delta;
        if (!loops && (left <= 0 || clips?.Playing == null))
        {
            Stop();
        }
    }
}
