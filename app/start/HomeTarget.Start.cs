namespace Lanterns.App;

public sealed partial record HomeTarget
{
    public static HomeTarget ItemCode => new(nameof(ItemCode));

    public static HomeTarget Inheritance => new(nameof(Inheritance));
}
