namespace Lanterns.Server;

/// <summary>What characters gain by feeding and by breaks of their limits is shown.</summary>
internal sealed class SyncRates : Feature
{
    public override IEnumerable<string> Switches => ["syncRateUIEnabled", "syncRateUI2Enabled"];
}
