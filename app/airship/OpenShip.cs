namespace Lanterns.App;

/// <summary>A cross-section of the player's ship. Its element, rank and crew are visible.</summary>
public sealed class OpenShip : Component
{
    /// <summary>How bright the ship shines when it is empty, and how much each device with a crew adds.</summary>
    private const float LeastLight = 0.13f, LightOfDevice = 0.06f;

    private const float FlareSeconds = 1.1f;

    private static readonly IReadOnlyList<(string Name, Color Light)> Looks =
    [
        ("plain", Color.Parse("FF9A3A")), ("fire", Color.Parse("FF6A3A")), ("water", Color.Parse("4AA8FF")),
        ("wood", Color.Parse("6ACF5A")), ("light", Color.Parse("FFD24A")), ("dark", Color.Parse("A86AF0")),
    ];

    /// <summary>The levels at which the ship reaches ranks 2, 3 and 4.</summary>
    private static readonly IReadOnlyList<int> Ranks = [10, 25, 50];

    [Child("Balloon")] private readonly TextureQuad balloon = null!;
    [Child("Wings")] private readonly TextureQuad wings = null!;
    [Child("Hull")] private readonly TextureQuad hull = null!;
    [Child("Belly")] private readonly TextureQuad belly = null!;
    [Child("Light")] private readonly Sprite light = null!;
    [Child("Light2")] private readonly Sprite nearLight = null!;

    private float flare;

    private static KZ_AirShipData Ship => KZ_GlobalData.Instance.airshipData;

    /// <summary>Starts at 1.</summary>
    public static int Level => 1 + Math.Min(
        KZ_AirShipDefine.Instance.FindAirShipExpDefineIndexByExp(Ship.shipDeviceExp.GetValueOrDefault(AirshipStrength.Ship)),
        Math.Max(0, (KZ_AirShipDeviceTable.Instance.FindDevice(AirshipStrength.Ship)?.statTable.Count ?? 1) - 1));

    /// <summary>The start of its pictures' names, and the colour of its light, by element.</summary>
    public static (string Name, Color Light) Dress => Looks[AirshipStrength.Element];

    /// <summary>From 1 to 4. The ship looks different at each.</summary>
    public static int Rank
    {
        get
        {
            int level = Level;
            return 1 + Ranks.Count(least => level >= least);
        }
    }

    /// <summary>Shows the current element and rank.</summary>
    public void Show()
    {
        (string name, Color glow) = Dress;
        int rank = Rank;
        balloon.Texture = Piece($"{name}{rank}Balloon");
        wings.Node.Active = rank >= 3;
        wings.Texture = rank >= 3 ? Piece($"{name}{rank}Wings") : null;
        hull.Texture = Piece(rank >= 3 ? "OpenGold" : "Open");
        belly.Texture = Piece(name + "Belly");
        int lit = Enumerable.Range(1, AirshipStrength.DeviceCount).Count(static device => AirshipStrength.CrewOf(device).Any());
        light.Color = nearLight.Color = glow with { A = LeastLight + LightOfDevice * lit };
    }

    /// <summary>Flashes when a character starts to work.</summary>
    public void Flare() => flare = 1;

    protected override void OnFrame()
    {
        if (flare > 0)
        {
            flare = Math.Max(0, flare - Delta / FlareSeconds);
            nearLight.Node.Scale = new(1 + 0.6f * flare, 1 + 1.2f * flare, 1);
        }
    }

    private Texture? Piece(string name) => Game.Assets.Texture("Airship/Ship/" + name);
}
