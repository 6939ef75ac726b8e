namespace Lanterns.Logic;

/// <summary>Damage factors: fire beats wood, wood beats water, water beats fire, and light and dark beat each other.</summary>
public static class KZ_ElementPower
{
    private static readonly float[][] Power =
    [
        [0, 0, 0, 0, 0, 0],
        [0, 1, 0.5f, 1.5f, 1, 1],
        [0, 1.5f, 1, 0.5f, 1, 1],
        [0, 0.5f, 1.5f, 1, 1, 1],
        [0, 1, 1, 1, 1, 1.5f],
        [0, 1, 1, 1, 1.5f, 1],
    ];

    public static float power(KZ_Element attacker, KZ_Element target) => Power[(int)attacker][(int)target];
}
