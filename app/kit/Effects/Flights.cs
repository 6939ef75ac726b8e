namespace Lanterns.App;

/// <summary>
/// Lets things that were won fly to their counter. The layout is "Shared/Flights".
/// <code>
/// flights.Take().Shows("money").Go(chest, purse, () => coins.RunTo(coins.Value + 10));
/// </code>
/// </summary>
public sealed class Flights : Component
{
    [Child("Thing")] private readonly Node thing = null!;

    private Pool things = null!;

    /// <summary>Gets an icon to send off. It returns to the pool when it has arrived.</summary>
    public Flight Take() => things.Take().Get<Flight>()!;

    protected override void OnCreated() => things = new(thing, Node);
}
