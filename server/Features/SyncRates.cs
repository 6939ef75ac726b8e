namespace Lanterns.Server;

/// <summary>Lets clients show what characters have gained by feeding and by exceeding their limits.</summary>
internal sealed class SyncRates : Feature
{
    public override IEnumerable<string> Switches => ["syncRateUIEnabled", "syncRateUI2Enabled"];
}
