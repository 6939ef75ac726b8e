namespace Lanterns.App;

/// <summary>
/// An effect with several clips, which the tables call by their numbers: those of the player on its child "Look". It switches
/// itself off when a clip has ended, and is free for the next.
/// </summary>
public sealed class KZ_BattleEffect : Component
{
    private IClips? clips;
    private float? left;
    private bool loops;

    public bool isActive => Node.Active;

    public IReadOnlyList<string> aniName => clips?.Names ?? [];

    /// <param name="effectID">one that it doesn't have changes nothing</param>
    public void StartEffect(KZ_Side side, int effectID, bool isLoop)
    {
        if ((uint)effectID < (uint)aniName.Count)
        {
            StartEffect(side, aniName[effectID], isLoop);
        }
    }

    /// <param name="isLoop">until <see cref="Stop"/></param>
    public void StartEffect(KZ_Side side, string effectName, bool isLoop)
    {
        Node.Active = true;
        Node.Scale = new(side == KZ_Side.PLAYER_SIDE ? 1 : -1, 1, 1);
        clips!.Play(effectName);
        loops = isLoop;
        // A clip without an end is seen for a thirtieth of its length: so the tables count.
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
