namespace Lanterns.App;

/// <summary>Loads a battlefield.</summary>
public sealed class KZ_AssetsBundleBattleBGLoaderClass : Loader
{
    /// <summary>A new copy, which belongs to the caller.</summary>
    public Node? newBG { get; private set; }

    /// <param name="BGId">if it doesn't exist, the meadow is loaded</param>
    public void Load(int BGId)
    {
        (newBG, Loaded) = (Templates.Copy($"BattleBG/bg{BGId:D2}"), true);
        if (newBG == null)
        {
            KZ_Log.Warning($"There is no battlefield {BGId}.");
            newBG = Templates.Copy("BattleBG/bg06");
        }
    }

    public override void Reset()
    {
        base.Reset();
        newBG = null;
    }
}
