namespace Lanterns.App;

/// <summary>The background behind a character, by element: a sky, and the particles that float in it.</summary>
public static class ElementSky
{
    private static readonly IReadOnlyList<string> ele =
        ["Gamebg_ele-light", "Gamebg_ele-fire", "Gamebg_ele-water", "Gamebg_ele-wood", "Gamebg_ele-light", "Gamebg_ele-dark"];

    private static readonly IReadOnlyList<string> BGEff =
    [
        "BG_Particle_light", "BG_Particle_fire", "BG_Particle_water",
        "BG_Particle_Wood", "BG_Particle_light", "BG_Particle_Dark",
    ];

    /// <summary>The path of the sky, which exists as a picture and as a moving place.</summary>
    public static string PathOf(int element) => "CharBG/" + ele[IndexOf(element)];

    /// <summary>The element's sign.</summary>
    public static string SignOf(int element) => KZ_Define.ElementSpriteName[IndexOf(element)];

    /// <summary>Makes the particles.</summary>
    /// <param name="card">the character's spCard; those with 2 have more particles</param>
    public static Node? MakeEffect(int element, Node sky, int card = 0)
    {
        Node? effect = Game.Current.Layouts.Make("Prefabs/" + BGEff[IndexOf(element)], sky);
        if (card == 2 && effect != null)
        {
            Game.Current.Layouts.Make("Prefabs/BG_Particle02", effect);
        }
        return effect;
    }

    /// <summary>Characters without an element have the sky of light.</summary>
    private static int IndexOf(int element) => element >= 0 && element < ele.Count ? element : 0;
}
