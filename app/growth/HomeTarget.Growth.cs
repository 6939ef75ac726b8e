namespace Lanterns.App;

public sealed partial record HomeTarget
{
    public static HomeTarget CharUpgrade => new(nameof(CharUpgrade));

    public static HomeTarget CharEvolve => new(nameof(CharEvolve));

    public static HomeTarget CharTerrainSkill => new(nameof(CharTerrainSkill));
}
