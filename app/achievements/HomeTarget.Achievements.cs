namespace Lanterns.App;

public sealed partial record HomeTarget
{
    public static HomeTarget Achievement => new(nameof(Achievement));
}
