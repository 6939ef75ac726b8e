namespace Lanterns.App;

/// <summary>Fetches a battlefield.</summary>
public sealed class KZ_AssetsBundleBattleBGLoaderClass : Loader
{
    /// <summary>A new copy, which belongs to whoever asked for it.</summary>
    public Node? newBG { get; private set; }

    /// <param name="BGId">one that doesn't exist gives the meadow</param>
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
