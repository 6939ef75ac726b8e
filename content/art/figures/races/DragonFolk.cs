/*
 * Paints horns, a spiked tail, cheek scales and, from rarity 3, leathery wings. Wing and Tail
 * return actions, with null meaning no wing, while OnHead and FaceMarks paint directly.
 * CheekScales is static and takes its ink and tones as arguments because MerFolk calls it too.
 */
namespace Lanterns.Content.Figures;

public sealed class DragonFolk(Subject subject) : Folk(subject)
{
    private static readonly SKColor HornGrey = SKColor.Parse("#3A2C4A");

    public override Action? Wing => Rarity >= 3 ? BatWing : null;

    public override Action? Tail => () =>
    {
        Curve spine = Curve.Through("10,0 70,60 146,84 202,40 196,-24");
        for (int i = 0; i < 7; i++)
        {
            // Seven spikes stand at .22 to .82 of the spine. Their tips shrink from 30 to 18 units
            // out, which stays beyond the roots at 8, and the tail band painted afterwards
            // overlaps those roots.
            float place = .22f + i * .1f;
            Vector2 at = spine.At(place), along = spine.Along(place), outwards = spine.Across(place);
            Vector2 root = at + outwards * 8, tip = at + outwards * (30 - i * 2) + along * 8;
            Ink.Solid(Shape.Polygon([root - along * 11, tip, root + along * 11]), Accent);
        }
        Ink.Band(spine, Scales, 22, 20, 15, 10, 5);
        // The tip is placed at the spine's end, so it follows when the curve is changed.
        Ink.At(spine.End.X, spine.End.Y, () => Ink.Solid("-6,8! -30,-16 -4,-52! 26,-18 8,8!", Accent));
    };

    public override void OnHead()
    {
        Tones horn = Dice.Pick("horn", Element.Mix(HornGrey, .6f), "#4A4058", "#F1E2C8");
        OnBothSides(-56, 66, -88, () =>
        {
            SKPath shape = Curve.Through("-4,16 6,-18 36,-46 66,-58 92,-86").Band([17, 16, 12, 7, .3f]);
            Ink.Patterned(shape, horn, () =>
            {
                for (int i = 0; i < 5; i++)
                {
                    // One end moves 15 units per step and the other 13, so the rings get shorter
                    // towards the tip of the horn.
                    var ring = new Curve(new(-16 + i * 15, -4 - i * 15), new(20 + i * 13, 2 - i * 13));
                    Ink.Cord(ring, 3.6f, i % 2 == 0 ? horn.Deep : horn.Light);
                }
            });
        });
        // Hair comes after the horns so that it can cover their roots.
        HairAround(-52, -78, .84f, -10);
        HairAround(62, -78, .95f, 10);
    }

    public override void FaceMarks() => CheekScales(Ink, Scales, Skin);

    /// <summary>Shared with the people of the sea.</summary>
    public static void CheekScales(Ink ink, Tones scales, Tones skin)
    {
        ReadOnlySpan<Vector3> places =
        [
            new(88, 30, 7), new(83, 41, 7), new(76, 52, 6.4f), new(68, 62, 5.4f), new(87, 54, 4.6f), new(79, 65, 4),
            new(-89, 36, 5.6f), new(-86, 47, 5.4f), new(-80, 57, 4.6f),
        ];
        foreach (Vector3 place in places)
        {
            // X and Y give the place and Z the half width: the outline reaches 8 to each side, so
            // a Z of 7 scales it by .875.
            SKPath scale = Shape.Closed("0,-9! 8,-2 0,8 -8,-2").At(place.X, place.Y, 0, place.Z / 8);
            ink.Flat(scale, scales.Light.Mix(skin.Base, .25f));
            ink.Stroke(scale, 1.7f, scales.Deep.Fade(.75f));
        }
    }

    private void BatWing()
    {
        Tones skin = Element.Mix(Dark.Base, .35f);
        Ink.Solid("0,0! 50,-60 96,-104! 150,-92 204,-44!-0.12 168,0!-0.16 124,22!-0.16 84,44!-0.16 20,40!", skin);
        // The four finger bones fan out from 92,-100 and end close to the corners of the membrane
        // above, so moving a corner means moving its bone as well.
        Ink.Band("92,-100 157,-80 202,-44", Scales, 6, 4.4f, 2.2f);
        Ink.Band("92,-100 140,-59 168,-2", Scales, 6, 4.4f, 2.2f);
        Ink.Band("92,-100 118,-48 124,20", Scales, 6, 4.4f, 2.2f);
        Ink.Band("92,-100 98,-37 84,42", Scales, 6, 4.4f, 2.2f);
        Ink.Band("0,4 40,-62 94,-104", Scales, 10, 8.5f, 7);
        Ink.Band("92,-102 92,-120 104,-134", Materials.Paper, 6, 4.4f, .3f);
    }
}
