using Lanterns.Content.Icons;
using Lanterns.Content.Kit;
using Lanterns.Content.Painting;
using static Lanterns.Content.Painting.Colour;
using static Lanterns.Content.Painting.Shapes;

namespace Lanterns.Content.Fight;

/// <summary>Effects of blows, and the signs around a fighter. White parts are tinted by the game.</summary>
internal sealed class FightArt() : FeatureArt("fight")
{
    /// <summary>The pages that explain fighting are shown before the first download.</summary>
    protected override bool Ships => true;

    public override IEnumerable<Part> Parts =>
    [
        new("fx-star", 240, (p, box) => p.Burst(box, 11, .46f, seed: 3)),
        new("fx-star-small", 240, (p, box) => p.Burst(box, 8, .5f, seed: 8)),
        new("fx-ring", 256, (p, box) => p.Wave(box.MidX, box.MidY, 124)),
        new("fx-arc", 320, (p, box) => p.Sweep(box, 150, 36, (.35f, .75f))),
        new("fx-arc-core", 320, (p, box) => p.Sweep(box, 146, 17, (.4f, .6f))),
        new("fx-streak", 20, 120, default, (p, box) =>
            p.Fill(Shape("M0 -58 Q9 10 7 44 Q4 58 0 58 Q-4 58 -7 44 Q-9 10 0 -58 Z").Moved(box.MidX, box.MidY),
                Gradient.Down(box.Y, box.Bottom, SKColors.White.Fade(.1f), SKColors.White, SKColors.White))),
        new("fx-puff", 100, (p, box) => p.Puff(box.MidX, box.MidY)),
        new("fx-beam", 120, 420, default, (p, box) => p.Beam(box)),
        new("fx-plus", 60, (p, box) => p.Solid(Shape("M-9 -26 H9 V-9 H26 V9 H9 V26 H-9 V9 H-26 V-9 H-9 Z").Softened(7)
            .Moved(box.MidX, box.MidY), Rgb(0x8BE86A), 3.5f, 3)),
        new("fx-flame", 100, (p, box) => p.Spray(box, Emblems.Flame, 0xE8482E, 0xFF8A2E, 0xFFE07A)),
        new("fx-drop", 100, (p, box) => p.Spray(box, Emblems.Drop, 0x2E78DC, 0x5AB4F8, 0xD8F4FF)),
        new("fx-leaf", 100, (p, box) => p.Spray(box, Emblems.LeafShape, 0x2F8A42, 0x6CC850, 0xD8F59A)),
        new("fx-wisp", 100, (p, box) => p.Spray(box, Emblems.Flame, 0x5A2E9C, 0xA05AE0, 0xF0C8FF)),
        new("fx-crack", 240, 120, default, (p, box) => p.GlowingCrack(box.MidX, box.MidY)),

        new("aim-out", 260, (p, box) => p.AimArcs(box)),
        new("aim-in", 260, (p, box) => p.AimTips(box)),
        new("ground-tile", 200, (p, box) =>
        {
            p.Fill(box.Inset(8).Rounded(38), SKColors.White.Fade(.38f));
            p.Stroke(box.Inset(11).Rounded(35), SKColors.White.Fade(.9f), 5);
        }),
        new("chevron", 90, 44, default, (p, box) => p.Solid(Shape("M-40 14 L0 -18 L40 14 L40 20 L0 2 L-40 20 Z").Softened(3)
            .Moved(box.MidX, box.MidY), Rgb(0xFFE27A), 4, 2)),
        PartBook.Wood("battle-panel", 884),
        new("bubble-shout", 560, 250, default, (p, box) => p.ShoutPaper(box)),
        new("stripes", 96, 40, default, (p, box) => p.WarningStripes(box)),
        new("streaks", 1080, 300, default, (p, box) => p.Streaks(box)),
    ];
}
