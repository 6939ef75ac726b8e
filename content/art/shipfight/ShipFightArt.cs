using Lanterns.Content.Icons;
using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.ShipFight;

/// <summary>Everything for fights between ships: enemies, skies, shots and lights.</summary>
internal sealed class ShipFightArt() : FeatureArt("shipfight")
{
    private static readonly Element?[] Elements = [null, .. Element.All];

    public override IEnumerable<PlaceRecipe> Places =>
    [
        new("Airship/SkyClear", "ships meet, clear", FightSkies.Clear), new("Airship/SkyRain", "ships meet, rain", FightSkies.Wet),
        new("Airship/SkySnow", "ships meet, snow", FightSkies.Cold),
    ];

    public override IEnumerable<Part> Parts =>
    [
        Middle("shipfight-gathered", 220, 220, FightLights.GatheredLight), Middle("shipfight-cover", 220, 220, FightLights.Cover),
        .. Enumerable.Range(1, 3).Select(static i => Middle("shipfight-shred" + i, 128, 96, p => FightShots.Shred(p, i))),
        Middle("shipfight-splinter", 136, 48, FightShots.Splinter),
        .. FightShots.Shots.Select(static what => Middle("shipfight-" + what, 200, 200, p => FightShots.Shot(p, what))),
    ];

    public override IEnumerable<FlatPicture> Pictures =>
    [
        .. Foes.Ships.Concat(Foes.Beasts).Select(static foe => Around($"Airship/Enemy{foe.Number:D2}", 960, 760, foe.Draw)),
        .. Foes.Great.Select(static foe => Around($"Airship/WorldBoss{foe.Number}", 1440, 1160, foe.Draw)),
        Face(1, -330, -120, .38f), Face(2, 0, -30, .4f), Face(3, 0, -130, .5f), Face(4, -363, 22, .4f),

        .. from element in Elements
           from lit in new[] { false, true }
           let name = (element?.Name ?? "plain") + (lit ? "Lit" : "")
           from picture in new[]
           {
               Around("Airship/Fight/Lamp-" + name, 300, 380, p => FightLights.Lamp(p, element, lit)),
               Around("Airship/Fight/Glass-" + name, 164, 164, p => FightLights.LampGlass(p, element, lit)),
           }
           select picture,
        Around("Airship/Fight/Barrier", 800, 800, static p => FightLights.Barrier(p, torn: false)),
        Around("Airship/Fight/BarrierTorn", 800, 800, static p => FightLights.Barrier(p, torn: true)),
        Around("Airship/Fight/DarkBelly", 520, 120, FightLights.DarkBelly),
        Around("Airship/Fight/DarkLantern", 110, 110, FightLights.DarkLantern),
        Around("Airship/Fight/Stage", 1100, 1360, PaperTheatre.Stage),
        Around("Airship/Fight/Backdrop", 900, 740, PaperTheatre.Backdrop),
        Around("Airship/Fight/CloudWall", 1700, 2240, FightLights.CloudWall, .5f),
        Around("Airship/Fight/Beam", 900, 200, static p =>
        {
            using SKAutoCanvasRestore placed = p.At(-440, 0);
            FightLights.Beam(p, 880, 190);
        }),
    ];

    /// <summary>The face of a great beast, for lists.</summary>
    private static FlatPicture Face(int beast, float x, float y, float zoom)
    {
        const float Size = 260;
        return new($"QuestIcon/QuestIcon_{110 + beast}", Size, Size, p =>
        {
            p.Fill(Block(0, 0, Size, Size), Gradient.Round(130, 110, 210, Rgb(0x6A70C8), Rgb(0x2C3280)));
            using SKAutoCanvasRestore placed = p.At((Size / 2) - (x * zoom), (Size / 2) - (y * zoom), zoom);
            Foes.Great[beast - 1].Draw(p);
        }, 1.25f);
    }

    private static Part Middle(string name, float width, float height, Action<Painter> draw) => new(name, width, height, default, (p, box) =>
    {
        using SKAutoCanvasRestore placed = p.At(box.MidX, box.MidY);
        draw(p);
    });

    private static FlatPicture Around(string name, float width, float height, Action<Painter> draw, float scale = 1) =>
        FlatPicture.Around(name, width, height, width / 2, height / 2, draw) with { Scale = scale };
}
