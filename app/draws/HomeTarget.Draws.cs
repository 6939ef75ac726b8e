namespace Lanterns.App;

public sealed partial record HomeTarget
{
    public static HomeTarget Gacha => new(nameof(Gacha));
}
