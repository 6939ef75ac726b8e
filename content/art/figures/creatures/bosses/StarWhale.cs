namespace Lanterns.Content.Figures;

/// <summary>It swims through the night with a lighthouse on its back and the stars on its belly.</summary>
public sealed class StarWhale : Creature
{
    private const string Back =
        "-380,-300 -350,-400 -230,-480 -60,-500 110,-460 240,-360 330,-290! 300,-220 180,-150 20,-100 -180,-100 -330,-170";

    private static readonly Tones Night = "#4A4796", Belly = "#C7BDF0", Tower = "#FBF3E4", Stripe = "#D8654E", Rock = "#8A7FA8";
    private static readonly Tones Iris = "#F2C533";
    private static readonly SKColor Star = SKColor.Parse("#FFF0B4"), Lamp = SKColor.Parse("#FFE38A");

    /// <summary>Place and size of the stars that it blows out.</summary>
    private static readonly Vector3[] Spout =
    [
        new(-240, -510, 16), new(-272, -556, 20), new(-206, -560, 18), new(-300, -610, 15), new(-238, -620, 24),
        new(-176, -612, 15),
    ];

    public StarWhale(Ink ink) : base(ink, BodyPlan.FloatingBoss, 300)
    {
        Add(Role.Fixed, "aura", -20, -340, () => Ink.Aura(Element.Dark, -20, -340, 450), Root);
        Add(Role.Tail, "tail", 280, -300, () =>
        {
            Ink.Band("240,-280 320,-320 380,-420", Night, 62, 40, 24);
            Ink.Solid("384,-400! 300,-450 260,-530! 330,-520 386,-466! 430,-540 500,-560! 470,-460 400,-396!", Night);
        });
        Add(
            Role.Wing, "far-fin", -120, -150,
            () => Ink.Solid("-150,-160! -240,-120 -300,-30! -210,-40 -120,-100!", Night.InShade()));
        Add(Role.Loose, "island", 40, -480, Island);
        Add(Role.Body, Body, 0, -300, () => Ink.Patterned(Back, Night, () =>
        {
            Ink.Solid("-420,-260! -330,-240 -200,-236 -40,-220 120,-190 260,-180! 200,-40! -420,-40!", Belly);
            for (int i = 0; i < 6; i++)
            {
                Ink.At(i * 6, i * 20, () => Ink.Crease("-340,-214 -200,-210 -20,-190 110,-176", 6, Belly.Deep));
            }
            Constellation();
        }));
        Add(Role.Wing, "near-fin", 0, -160, () =>
        {
            Ink.Solid("-40,-190! 60,-180 80,-90 40,10! -10,-40 -60,-110", Night);
            Ink.Crease("-10,-160 30,-110 36,-40", 7, Night.Deep);
        });
        AddFace(() =>
        {
            Face.Eye(-302, -300, 20, 28, Iris);
            Face.Eye(-150, -300, 27, 35, Iris);
            Ink.Crease("-372,-250 -300,-222 -200,-216 -110,-232", 9, Night.Line, fromEdge: true);
            Face.Blush(-104, -262, 34);
            Face.Blush(-346, -268, 22);
        }, Body);
        Add(Role.Loose, "spout", -240, -470, () =>
        {
            Ink.Glow(-240, -560, 110, Star, .5f);
            foreach (Vector3 star in Spout)
            {
                Ink.Sign(Motif.Star, star.X, star.Y, star.Z, Materials.Gold, star.X);
            }
        });
    }

    private void Constellation()
    {
        Vector2[] stars = [.. Knot.Parse("-60,-440 10,-410 70,-430 120,-370 60,-330 190,-330 230,-290").Select(knot => knot.At)];
        foreach ((int from, int to) in new[] { (0, 1), (1, 2), (2, 3), (3, 4), (3, 5), (5, 6) })
        {
            Ink.Cord(new Curve(stars[from], stars[to]), 3, Star.Fade(.6f));
        }
        foreach (Vector2 star in stars)
        {
            Ink.Glow(star.X, star.Y, 26, Star, .7f);
            Ink.Print(Motif.Spark, star.X, star.Y, 15, Star);
        }
    }

    private void Island()
    {
        Ink.Glow(60, -740, 130, Lamp, .8f);
        Ink.Inside(Shape.Closed("50,-752! -230,-830! -230,-690! 50,-730!"), () => Ink.Glow(50, -742, 260, Lamp, .8f));
        Ink.Patterned("22,-480! 34,-710! 86,-710! 100,-480!", Tower, () =>
        {
            Ink.Flat("0,-660! 120,-676! 120,-630! 0,-614!", Stripe.Base);
            Ink.Flat("0,-570! 120,-586! 120,-540! 0,-524!", Stripe.Base);
        });
        Ink.Solid("38,-710! 38,-756! 82,-756! 82,-710!", "#FFE9A0");
        Ink.Band("24,-710 96,-710", Rock, 7);
        Ink.Solid("26,-754! 60,-802! 94,-754!", Stripe);
        Ink.Solid("120,-480! 120,-540! 154,-572! 190,-540! 190,-470!", Tower);
        Ink.Solid("106,-536! 154,-584! 204,-536!", Stripe);
        Ink.Flat(Shape.Box(142, -520, 164, -490, 8), Lamp);
        Ink.Solid("-60,-490 -20,-520 40,-512 110,-516 190,-506 230,-450 200,-400 60,-440 -40,-450", Nature.Moss);
        Ink.Leaf(-24, -536, 26, -14);
        Ink.Leaf(6, -544, 30, 12);
    }
}
