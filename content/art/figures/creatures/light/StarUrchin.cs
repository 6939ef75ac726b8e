/*
 * Draws a spiny shell with a star on it. A loop in the constructor registers the spines as
 * separate loose parts, fanned around the shell's middle at (0,-128), and the feet, body and face
 * follow. Spines start inside the shell's outline and the body is added after them, so their roots
 * need no neat ends.
 */
namespace Lanterns.Content.Figures;

/// <summary>A star that fell into the sea and grew spines, so that it won't happen again.</summary>
public sealed class StarUrchin : Creature
{
    private const int Spines = 13;

    private static readonly Tones Spine = "#FFE08A", Night = "#4A4A9C", Shell = "#6F6BC8", Iris = "#F2C533";
    private static readonly SKColor Glow = SKColor.Parse("#FFE9A8");

    public StarUrchin(Ink ink) : base(ink, BodyPlan.Shell, 104)
    {
        for (int i = 0; i < Spines; i++)
        {
            // Steps of 18 degrees run from -198 to 18, and the seventh spine, at -90, is the
            // middle of the fan. These variables are declared inside the loop so that each
            // callback keeps its own values.
            Vector2 way = Angle.Towards(-198 + i * 18), from = new Vector2(0, -128) + way * 60;
            float reach = i % 2 == 0 ? 172 : 136;
            Add(Role.Loose, $"spine-{i + 1}", from.X, from.Y, () =>
            {
                Ink.Band(new Curve(from, new Vector2(0, -128) + way * reach), Spine, 12, .4f);
                // Lengths alternate between 172 and 136, so this picks the long spines and lights
                // their tips.
                if (reach > 150)
                {
                    Ink.Glow(way.X * reach, way.Y * reach - 128, 20, Glow, .9f);
                }
            });
        }
        Add(Role.Leg, "far-foot", -44, -30, () => Ink.Band("-40,-36 -56,-8", Night, 11, 9));
        Add(Role.Leg, "near-foot", 48, -30, () => Ink.Band("44,-36 58,-8", Night, 11, 9));
        Add(Role.Body, Body, 0, -60, () =>
        {
            Ink.Glow(0, -128, 170, Glow, .5f);
            Ink.Patterned("0,-224 68,-204 102,-146 96,-82 52,-36 -50,-36 -96,-82 -102,-146 -66,-204", Shell, () =>
            {
                Ink.Print(Motif.Star, 2, -196, 21, Spine.Base);
                for (int i = 0; i < 5; i++)
                {
                    // The five spots stand at x -76 to 76 and zigzag between y -62 and -50.
                    Ink.Spot(i * 38 - 76, i % 2 * 12 - 62, 5, 5, Spine.Base);
                }
            });
        });
        AddFace(() =>
        {
            Face.AngryEye(-42, -132, 18, 23, Iris, -1, white: true);
            Face.AngryEye(26, -132, 20, 25, Iris, 1, white: true);
            Face.Grin(-8, -90, 18, 16, 3);
            Face.Blush(-68, -102, 15);
            Face.Blush(58, -102, 16);
        }, Body);
    }
}
