namespace Lanterns.App;

/// <summary>Fetches a battlefield.</summary>
public sealed class KZ_AssetsBundleBattleBGLoaderClass : Loader
{
    /// <summary>A new copy, which belongs to whoever asked for it.</summary>
    public Node? newBG { get; private set; }

    /// <param name="BGId">one that doesn't exist gives the meadow</param>
    public void Load(int BGId) =>
        (newBG, Loaded) = (Templates.Copy($"BattleBG/bg{BGId:D2}") ?? Templates.Copy("BattleBG/bg06"), true);

    public override void Reset()
    {
        base.Reset();
        newBG = null;
    }
}
