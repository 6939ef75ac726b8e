namespace Lanterns.App;

/// <summary>
/// What was won flies to where it is counted. The layout is "Shared/Flights".
/// <code>
/// flights.Take().Shows("money").Go(chest, purse, () => coins.RunTo(coins.Value + 10));
/// </code>
/// </summary>
public sealed class Flights : Component
{
    [Child("Thing")] private readonly Node thing = null!;

    private Pool things = null!;

    /// <summary>One more. It is free again when it has arrived.</summary>
    public Flight Take() => things.Take().Get<Flight>()!;

    protected override void OnCreated() => things = new(thing, Node);
}
