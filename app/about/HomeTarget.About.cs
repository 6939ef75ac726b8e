namespace Lanterns.App;

public sealed partial record HomeTarget
{
    public static HomeTarget OtherSub => new(nameof(OtherSub));
}
