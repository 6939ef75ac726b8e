namespace Lanterns.App;

public sealed partial record HomeTarget
{
    public static HomeTarget Alchemy => new(nameof(Alchemy));

    public static HomeTarget ItemEdit => new(nameof(ItemEdit));

    public static HomeTarget ItemEditFromBattle => new(nameof(ItemEditFromBattle));

    public static HomeTarget ItemList => new(nameof(ItemList));
}
