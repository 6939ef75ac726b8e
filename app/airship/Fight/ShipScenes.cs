namespace Lanterns.App;

/// <summary>
/// Scenes that pause the fight: the sky turns dark, and a captain or the name of a skill appears. Also shows warnings and total damage.
/// </summary>
public sealed class ShipScenes : Component
{
    /// <summary>How long the sky takes to turn dark, and how long a light takes to fly from its lantern to the ship.</summary>
    private const float DarkSeconds = 0.18f, RiseSeconds = 0.42f;

    private static readonly IReadOnlyList<Color> Tints =
    [
        new(0.25f, 0.25f, 0.25f), new(1, 0.3125f, 0.3125f), new(0.3125f, 0.3125f, 1), new(0.3125f, 1, 0.3125f),
        new(1, 1, 0.3125f), new(1, 0.3125f, 1),
    ];

    [Child("Night")] private readonly Node night = null!;
    [Child("Night/Dark")] private readonly TextureQuad dark = null!;
    [Child("Night/Rays")] private readonly Sprite rays = null!;
    [Child("Night/Glow")] private readonly Sprite glow = null!;
    [Child("Calls")] private readonly ClipPlayer calls = null!;
    [Child("Calls/Strip/Face")] private readonly TextureQuad face = null!;
    [Child("Calls/Words/Name")] private readonly Text ours = null!;
    [Child("Calls/Call/Name")] private readonly Text theirs = null!;
    [Child("Shouts")] private readonly ClipPlayer shouts = null!;
    [Child("Sums")] private readonly ClipPlayer sums = null!;
    [Child("Sums/Total/Number")] private readonly Text total = null!;
    [Child("Rise")] private readonly Node rise = null!;
    [Child("Rise/Light")] private readonly Sprite riseLight = null!;

    private float darkness, risen = 1;
    private Vector3 riseFrom, riseTo;
    private int faceOf;

    public AirshipFight Fight { get; set; } = null!;

    /// <summary>The enemy whose charged skill is announced.</summary>
    public int EnemyID { get; set; }

    /// <param name="lamp">the lantern of the skill that is used</param>
    public void Begin(AirshipScene scene, FightingShip ship, SkillLamp? lamp)
    {
        Color tint = Tints[scene.Skill.element];
        (rays.Color, glow.Color) = (tint with { A = rays.Color.A }, tint with { A = glow.Color.A });
        rays.Node.WorldPosition = glow.Node.WorldPosition = ship.Middle(default) with { Z = night.WorldPosition.Z };
        // The strip comes from the window's left edge, the announcement stays beside the enemy.
        calls.Node.X = scene.Kind == AirshipSceneKind.Announced ? 0 : -ScreenCmd.Outside(0) / Node.WorldScale.X;
        if (scene.Kind == AirshipSceneKind.Announced)
        {
            theirs.Words = ShipFightHead.GreatSkillOf(EnemyID);
            calls.Play("Announced");
            return;
        }
        ours.Words = AirshipSkillTexts.NameOf(scene.Skill);
        ShowFace(Fight.CutinCharID);
        calls.Play(Fight.CutinCharID > 0 ? "CutIn" : "Short");
        if (lamp != null)
        {
            (risen, riseFrom, riseTo) = (0, lamp.Node.WorldPosition, ship.Middle(new(0, -200)));
            riseLight.Color = lamp.Light;
        }
    }

    public void ShowCharge() => shouts.Play("Breath");

    public void ShowTotal(int damage, FightingShip struck)
    {
        total.Write($"{damage:#,0}");
        sums.Node.WorldPosition = struck.Node.WorldPosition with { Z = sums.Node.WorldPosition.Z };
        sums.Play("Total");
    }

    protected override void OnFrame()
    {
        bool isDark = false;
        foreach (AirshipScene scene in Fight.Scenes)
        {
            isDark |= scene.Kind != AirshipSceneKind.Skill;
        }
        foreach (AirshipShot shot in Fight.Shots)
        {
            isDark |= Volley.IsGreat(shot);
        }
        darkness = Math.Clamp(darkness + (Delta / (isDark && !Fight.IsOver ? DarkSeconds : -DarkSeconds)), 0, 1);
        night.Active = darkness > 0;
        if (night.Active)
        {
            dark.Color = dark.Color with { A = 0.8f * darkness };
            rays.Color = rays.Color with { A = 0.44f * darkness };
            glow.Color = glow.Color with { A = 0.38f * darkness };
        }
        risen += Delta / RiseSeconds;
        rise.Active = risen < 1;
        if (rise.Active)
        {
            Vector3 place = Vector3.Lerp(riseFrom, riseTo, Ease.SineIn.Of(risen));
            rise.WorldPosition = place with { Z = rise.WorldPosition.Z };
        }
    }

    private void ShowFace(int who)
    {
        if (who > 0 && who != faceOf)
        {
            faceOf = who;
            var loader = Node.GetOrAdd<KZ_AssetsBundleLoaderClass>();
            loader.CharCutInFace(who);
            face.Texture = loader.texture;
            loader.Reset();
        }
    }
}
