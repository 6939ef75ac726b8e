namespace Lanterns.App;

/// <summary>What lies behind somebody, by element: a sky, and what floats in it.</summary>
public static class ElementSky
{
    private static readonly IReadOnlyList<string> ele =
        ["Gamebg_ele-light", "Gamebg_ele-fire", "Gamebg_ele-water", "Gamebg_ele-wood", "Gamebg_ele-light", "Gamebg_ele-dark"];

    private static readonly IReadOnlyList<string> BGEff =
    [
        "BG_Particle_light", "BG_Particle_fire", "BG_Particle_water",
        "BG_Particle_Wood", "BG_Particle_light", "BG_Particle_Dark",
    ];

    /// <summary>The sky as a picture, and as a place that moves.</summary>
    public static string PathOf(int element) => "CharBG/" + ele[IndexOf(element)];

    /// <summary>The element's sign.</summary>
    public static string SignOf(int element) => KZ_Define.ElementSpriteName[IndexOf(element)];

    /// <summary>Makes what floats there.</summary>
    /// <param name="card">somebody's spCard: the second kind has more</param>
    public static Node? MakeEffect(int element, Node sky, int card = 0)
    {
        Node? effect = Game.Current.Layouts.Make("Prefabs/" + BGEff[IndexOf(element)], sky);
        if (card == 2 && effect != null)
        {
            Game.Current.Layouts.Make("Prefabs/BG_Particle02", effect);
        }
        return effect;
    }

    /// <summary>Whoever has no element stands in the light.</summary>
    private static int IndexOf(int element) => element >= 0 && element < ele.Count ? element : 0;
}
