/*
 * Puts a star whale together by registering the paintings of a shared Whale object as parts, and
 * adds what belongs to this boss: aura, light beam, face and a spout of stars. The Whale made in
 * the constructor lives on in the delegates, so the parts all use the same one.
 */
namespace Lanterns.Content.Figures;

/// <summary>It swims through the night with a lighthouse on its back and the stars on its belly.</summary>
public sealed class StarWhale : Creature
{
    /// <summary>Place and size of the stars that it blows out.</summary>
    private static readonly Vector3[] Spout =
    [
        new(-240, -510, 16), new(-272, -556, 20), new(-206, -560, 18), new(-300, -610, 15), new(-238, -620, 24),
        new(-176, -612, 15),
    ];

    public StarWhale(Ink ink) : base(ink, BodyPlan.FloatingBoss, 300)
    {
        var whale = new Whale(ink, light: 1);
        Add(Role.Fixed, "aura", -20, -340, () => Ink.Aura(Element.Dark, -20, -340, 450), Root);
        Add(Role.Tail, "tail", 280, -300, whale.Tail);
        Add(Role.Wing, "far-fin", -120, -150, whale.FarFin);
        Add(Role.Loose, "island", 40, -480, () =>
        {
            // The light is a round glow clipped to a beam that widens to the left. Its radius of
            // 260 around x 50 reaches -210, so it fades out before the beam's end at -230. The
            // island comes after it and covers the narrow end.
            Ink.Inside(Shape.Closed("50,-752! -230,-830! -230,-690! 50,-730!"), () => Ink.Glow(50, -742, 260, Whale.Lamp, .8f));
            whale.Island();
        });
        Add(Role.Body, Body, 0, -300, whale.Body);
        Add(Role.Wing, "near-fin", 0, -160, whale.NearFin);
        AddFace(() =>
        {
            Face.Eye(-302, -300, 20, 28, Whale.Iris);
            Face.Eye(-150, -300, 27, 35, Whale.Iris);
            Ink.Crease("-372,-250 -300,-222 -200,-216 -110,-232", 9, Whale.Night.Line, fromEdge: true);
            Face.Blush(-104, -262, 34);
            Face.Blush(-346, -268, 22);
        }, Body);
        Add(Role.Loose, "spout", -240, -470, () =>
        {
            Ink.Glow(-240, -560, 110, Whale.Star, .5f);
            foreach (Vector3 star in Spout)
            {
                // X is passed twice, as the place and as the last argument, which gives the six
                // stars different values without another table.
                Ink.Sign(Motif.Star, star.X, star.Y, star.Z, Materials.Gold, star.X);
            }
        });
    }
}
